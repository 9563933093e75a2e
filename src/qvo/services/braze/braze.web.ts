/*
 * Stands in for the Braze SDK: calls other than getDeeplinkModule go to the recorder, and push
 * listeners are kept in a set shared by the module. After initialize, brazeStandIn is reachable as
 * the global orvaBraze, where its launch URL can be set and events emitted.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { BrazeDeeplinkModule, BrazeService, PushEvent } from './contract';

/** Lets a test or a local run simulate the device. */
export const brazeStandIn = {
  launchUrl: undefined as string | undefined,
  deeplinkModule: undefined as BrazeDeeplinkModule | undefined,
  emit: (event: PushEvent) => listeners.forEach((listener) => listener(event)),
};

const listeners = new Set<(event: PushEvent) => void>();

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('braze', call, ...args);

export const braze: BrazeService = {
  initialize: () => {
    recordCall('braze', 'initialize');
    Object.assign(globalThis, { orvaBraze: brazeStandIn });
  },
  requestPushPermission: record('requestPushPermission'),
  enableSDK: record('enableSDK'),
  disableSDK: record('disableSDK'),
  changeUser: record('changeUser'),
  setEmail: record('setEmail'),
  // Calls back before it returns, with an undefined url unless launchUrl was set.
  getInitialPushPayload: (callback) => {
    recordCall('braze', 'getInitialPushPayload');
    callback({ url: brazeStandIn.launchUrl });
  },
  addListener: (event, listener) => {
    recordCall('braze', 'addListener', event);
    // The same function added twice is held once, so the first remove ends both subscriptions.
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  },
  getDeeplinkModule: () => brazeStandIn.deeplinkModule,
};
