import { useEffect, useEffectEvent, useRef } from 'react';

export const OAUTH_EMAIL_STEP_UP_SESSION_BROADCAST_CHANNEL = 'varno:oauthEmailStepUpSessionReady';

interface SessionReadyMessage {
  type: 'sessionReady';
  sessionUuid: string;
}

/** BroadcastChannel only exists on the web; native has a single window anyway. */
const openChannel = () =>
  typeof BroadcastChannel === 'undefined'
    ? undefined
    : new BroadcastChannel(OAUTH_EMAIL_STEP_UP_SESSION_BROADCAST_CHANNEL);

/** Notifies the window that is waiting on the email step-up. */
export function postOAuthEmailStepUpSessionReady(sessionUuid: string): void {
  try {
    const channel = openChannel();
    channel?.postMessage({ type: 'sessionReady', sessionUuid } satisfies SessionReadyMessage);
    channel?.close();
  } catch {
    // The user can still sign in manually in the other window.
  }
}

interface Options {
  onSessionUuidChange: (sessionUuid: string) => void;
  emitOncePerSessionUuid?: boolean;
}

/** Picks up a session that was created in another window. */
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
