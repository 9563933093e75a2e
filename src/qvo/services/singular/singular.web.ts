/*
 * Hands calls to `recordCall` in place of the SDK. `start` also puts `orvaOpenSingularLink` on the
 * global object; a link given to it goes through the same parser as on phones before `onLink` gets
 * it.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { SingularService } from './contract';
import { parseSingularLinkParams } from './parseSingularLinkParams';

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('singular', call, ...args);

export const singular: SingularService = {
  start: (onLink) => {
    recordCall('singular', 'start');
    // Lets a local run open a marketing link.
    Object.assign(globalThis, {
      orvaOpenSingularLink: (deeplink: string, urlParameters?: Record<string, string>) =>
        onLink(parseSingularLinkParams({ deeplink, urlParameters })),
    });
  },
  setCustomUserId: record('setCustomUserId'),
  unsetCustomUserId: record('unsetCustomUserId'),
  event: record('event'),
  eventWithArgs: record('eventWithArgs'),
};
