/*
 * Sends analytics calls to Firebase without letting a refusal reach the caller. Each operation
 * goes through `dropWhenRefused`, and the two that take parameters cut them to the limit first.
 */
import { getAnalytics, logEvent, logScreenView, setUserId } from '@react-native-firebase/analytics';

import { getLogger } from '@qvo/utils/logger';

import type { FirebaseAnalytics } from './contract';

const MAX_PARAMETERS = 25;

const logger = getLogger('firebaseAnalytics');

/**
 * Keeps the first entries in the object's key order: of 30 parameters, the last 5 are left out.
 */
const firstParameters = (parameters: object = {}) =>
  Object.fromEntries(Object.entries(parameters).slice(0, MAX_PARAMETERS));

/** The SDK throws for names that are too long or reserved, and in a build without a project. */
async function dropWhenRefused(name: unknown, send: () => unknown): Promise<void> {
  try {
    // Calling `send` inside the try catches a synchronous throw, including one from
    // `getAnalytics`, as well as a rejected promise.
    await send();
  } catch (error) {
    logger.debug(`dropped ${String(name)}`, undefined, error);
  }
}

export const firebaseAnalytics: FirebaseAnalytics = {
  setUserId: (userId) => dropWhenRefused('the user id', () => setUserId(getAnalytics(), userId)),
  logEvent: (name, parameters) =>
    dropWhenRefused(name, () => logEvent(getAnalytics(), name, firstParameters(parameters))),
  logScreenView: (parameters) =>
    dropWhenRefused(parameters.screen_name, () =>
      logScreenView(getAnalytics(), firstParameters(parameters)),
    ),
};
