import { useEffect, useEffectEvent, useRef } from 'react';

export const OAUTH_EMAIL_STEP_UP_SESSION_BROADCAST_CHANNEL = 'varno:oauthEmailStepUpSessionReady';

interface SessionReadyMessage {
  type: 'sessionReady';
  sessionUuid: string;
}

/** Browsers let the windows of one site talk to each other. A phone has one window and no channel. */
const openChannel = () =>
  typeof BroadcastChannel === 'undefined'
    ? undefined
    : new BroadcastChannel(OAUTH_EMAIL_STEP_UP_SESSION_BROADCAST_CHANNEL);

/** Tells the window that waits for the e-mail step-up that another one has passed it. */
export function postOAuthEmailStepUpSessionReady(sessionUuid: string): void {
  try {
    const channel = openChannel();
    channel?.postMessage({ type: 'sessionReady', sessionUuid } satisfies SessionReadyMessage);
    channel?.close();
  } catch {
    // The other window can still be signed in by hand.
  }
}

interface Options {
  onSessionUuidChange: (sessionUuid: string) => void;
  emitOncePerSessionUuid?: boolean;
}

/** Hears of the session that another window has got ready. */
export function useOAuthSessionBroadcastSessionSync({
  onSessionUuidChange,
  emitOncePerSessionUuid = true,
}: Options): void {
  const lastSessionUuid = useRef<string>(undefined);

  const receive = useEffectEvent(({ data }: { data?: Partial<SessionReadyMessage> }) => {
    const sessionUuid = data?.type === 'sessionReady' ? data.sessionUuid : undefined;
    if (!sessionUuid) return;
    if (emitOncePerSessionUuid && sessionUuid === lastSessionUuid.current) return;
    lastSessionUuid.current = sessionUuid;
    onSessionUuidChange(sessionUuid);
  });

  useEffect(() => {
    const channel = openChannel();
    if (!channel) return;
    channel.onmessage = (message) => receive(message);
    return () => channel.close();
  }, []);
}
