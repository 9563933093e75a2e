import { identity } from '@qvo/services/identity/identity';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { queueSignIn } from './firebase';

interface LinkSignIn {
  token: string;
  /** The server's session for this sign-in, where the link brought one. */
  sessionId?: string;
}

let delivered: { userId: string; sessionUuid: string } | undefined;

const storeSession = (sessionUuid: string) =>
  useSessionUuidStore.getState().setSessionUuid(sessionUuid);

/**
 * Signs in with the credentials a sign-in link was exchanged for. The session is stored only after
 * a successful sign-in, so no other user can get it.
 */
export const signInWithLink = ({ token, sessionId }: LinkSignIn) =>
  queueSignIn(async () => {
    const formerId = identity.getCurrentUser()?.uid;
    const result = await identity.signInWithCustomToken(token);
    const userId = result.user.uid;
    if (sessionId) {
      storeSession(sessionId);
      if (userId !== formerId) delivered = { userId, sessionUuid: sessionId };
    }
    return result;
  });

/** Stores the link's session again, after the previous user's data has been cleared. */
export function restoreDeliveredSession(userId: string): void {
  if (delivered?.userId !== userId) return;
  storeSession(delivered.sessionUuid);
  delivered = undefined;
}
