/*
 * Puts the Singular SDK behind `SingularService`, so that an SDK call that throws is only logged.
 * Calls made before `start` wait as closures; `start` initializes the SDK and replays them in
 * order, and later ones run at once. Without both an API key and a secret, the recording service
 * from the web module is used.
 */
import { NativeModules } from 'react-native';
import { Singular, SingularConfig } from 'singular-react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { getLogger } from '@qvo/utils/logger';

import type { SingularService } from './contract';
import { parseSingularLinkParams } from './parseSingularLinkParams';
import { singular as standIn } from './singular.web';

declare module '@qvo/config/buildConfig' {
  interface BuildConfig {
    /** The host of the links in our emails, which resolve to deep links. */
    ITERABLE_WRAPPED_LINK_DOMAIN?: string;
  }
}

type EventArguments = Parameters<typeof Singular.eventWithArgs>[1];

const logger = getLogger('singular');

/**
 * Null once started; an array, even an empty one, means that calls must still wait.
 */
let waiting: (() => void)[] | null = [];

function whenStarted(call: () => void): void {
  if (waiting) waiting.push(call);
  else attempt(call);
}

/**
 * Catches around a single call, so one that fails does not stop the replay of those after it.
 */
function attempt(call: () => void): void {
  try {
    call();
  } catch (error) {
    logger.warn('the attribution service refused a call', undefined, error);
  }
}

function createConfig(apiKey: string, secret: string): SingularConfig {
  const config = new SingularConfig(apiKey, secret);
  const emailDomain = buildConfig.ITERABLE_WRAPPED_LINK_DOMAIN;
  return emailDomain ? config.withEspDomains([emailDomain]) : config;
}

const { apiKey, secret } = buildConfig.SINGULAR ?? {};

export const singular: SingularService =
  apiKey && secret
    ? {
        start: (onLink) => {
          attempt(() => {
            Singular.init(
              createConfig(apiKey, secret).withSingularLink((link) =>
                onLink(parseSingularLinkParams(link)),
              ),
            );
            // In the same attempt as `init`, so it is skipped when `init` throws.
            NativeModules.BrazeDeeplinkModule?.markSingularInitialized?.();
          });
          const calls = waiting ?? [];
          // Cleared before the replay, so a call made meanwhile runs at once, and a second `start`
          // has nothing to replay.
          waiting = null;
          calls.forEach(attempt);
        },
        setCustomUserId: (userId) => whenStarted(() => Singular.setCustomUserId(userId)),
        unsetCustomUserId: () => whenStarted(() => Singular.unsetCustomUserId()),
        event: (name) => whenStarted(() => Singular.event(name)),
        eventWithArgs: (name, args = {}) =>
          whenStarted(() => Singular.eventWithArgs(name, args as EventArguments)),
      }
    : standIn;
