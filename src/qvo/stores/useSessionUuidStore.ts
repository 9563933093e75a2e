import { isHeaderText } from '@qvo/utils/isHeaderText';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { createAuthenticatedStore } from './createAuthenticatedStore';
import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from './createPersistedStore';

interface SessionUuidState extends PersistedState {
  /** The server's session id, sent with every request. */
  sessionUuid?: string;
  /** Whether the server requires a validated session; null until the flag has been read. */
  isValidateSessionEnabled: boolean | null;
  /** The masked email that a pending step-up code was sent to. */
  emailStepUp?: string;
  setSessionUuid: (sessionUuid: string | undefined) => void;
  setIsValidateSessionEnabled: (isValidateSessionEnabled: boolean | null) => void;
  setEmailStepUp: (emailStepUp: string | undefined) => void;
  clearSessionUuid: () => void;
  clear: () => void;
}

export const useSessionUuidStore = createAuthenticatedStore<SessionUuidState>()(
  createPersistedStore(PersistKey.SESSION_UUID, (set) => ({
    sessionUuid: undefined,
    isValidateSessionEnabled: null,
    emailStepUp: undefined,
    setSessionUuid: (sessionUuid) => set({ sessionUuid }),
    setIsValidateSessionEnabled: (isValidateSessionEnabled) => set({ isValidateSessionEnabled }),
    setEmailStepUp: (emailStepUp) => set({ emailStepUp }),
    clearSessionUuid: () => set({ sessionUuid: undefined }),
    clear: () =>
      set({ sessionUuid: undefined, isValidateSessionEnabled: null, emailStepUp: undefined }),
  })),
);

// A corrupt stored id is dropped, so that a new session is requested.
useSessionUuidStore.subscribe(({ sessionUuid, clearSessionUuid }) => {
  if (sessionUuid && !isHeaderText(sessionUuid)) clearSessionUuid();
});

export function getSessionUuid(): Promise<string | undefined> {
  return getPersistedValue(useSessionUuidStore, PersistKey.SESSION_UUID, ({ sessionUuid }) =>
    isHeaderText(sessionUuid) ? sessionUuid : undefined,
  );
}
