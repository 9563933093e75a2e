import { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const KEY = PersistKey.OAUTH_CONSENT_REDIRECT_INITIATED;
const SET = '1';

/** Remembers, beyond a restart, that the user has been sent back to the app that asked for access. */
export const setOAuthConsentRedirectInitiatedPersist = () =>
  persistentStorage.setItem(KEY, SET, PersistStorageType.LOCAL);

export const clearOAuthConsentRedirectFlagPersist = () =>
  persistentStorage.removeItem(KEY, PersistStorageType.LOCAL);

export const readOAuthConsentRedirectInitiatedPersist = async () =>
  (await persistentStorage.getItem(KEY, PersistStorageType.LOCAL)) === SET;
