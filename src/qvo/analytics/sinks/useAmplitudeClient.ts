import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { createAmplitudeClient } from '@qvo/services/amplitude/amplitude';
import type { AmplitudeClient } from '@qvo/services/amplitude/contract';

export type AmplitudeInitializedHandler = (client: AmplitudeClient) => void;

/** How long to wait before each check for the device id, in milliseconds. */
const DEVICE_ID_CHECK_DELAYS = [100, 100, 200, 300, 400, 500];

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

async function startWithDeviceId(client: AmplitudeClient): Promise<void> {
  await client.start();
  for (const delay of DEVICE_ID_CHECK_DELAYS) {
    await wait(delay);
    if (client.getDeviceId()) return;
  }
}

/**
 * Returns the client right away; it queues calls until it has started. The handlers run after the
 * start, and again until it has a device ID.
 */
export function useAmplitudeClient(handlers: readonly AmplitudeInitializedHandler[]) {
  const [client] = useState(createAmplitudeClient);
  const [isInitialized, setIsInitialized] = useState(false);
  const hasDeviceId = useRef(false);

  useEffect(() => {
    void startWithDeviceId(client).then(() => setIsInitialized(true));
  }, [client]);

  // Runs after every render on purpose: each is another chance to find a late device id.
  useEffect(() => {
    if (!isInitialized || hasDeviceId.current) return;
    const runHandlers = () => {
      if (hasDeviceId.current) return;
      hasDeviceId.current = Boolean(client.getDeviceId());
      handlers.forEach((handle) => handle(client));
    };
    runHandlers();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') runHandlers();
    });
    return () => subscription.remove();
  });

  return client;
}
