/*
 * Holds the device id outside React and lets components follow it through useSyncExternalStore.
 */
import { useSyncExternalStore } from 'react';

type Observer = (deviceId: string | undefined) => void;

let current: string | undefined;
const observers = new Set<Observer>();

/** Undefined until the analytics client has started. */
export const analyticsDeviceId = {
  get: () => current,
  set(deviceId: string | undefined): void {
    // Assigned before the observers are told, because React reads the value again when notified.
    current = deviceId;
    observers.forEach((observer) => observer(deviceId));
  },
  // This and the other two members are handed over as bare functions, so they must not use "this".
  observe(observer: Observer): () => void {
    observers.add(observer);
    return () => {
      observers.delete(observer);
    };
  },
};

export const useAnalyticsDeviceId = () => ({
  deviceId: useSyncExternalStore(analyticsDeviceId.observe, analyticsDeviceId.get),
});

export const useAnalyticsDeviceIdSetter = () => analyticsDeviceId.set;
