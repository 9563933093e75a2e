import type { Agreement } from '@qvo/providers/api/codegen/models';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const noAgreements = {
  pendingAgreements: [] as readonly Agreement[],
  accountIsActive: false,
  isReady: true,
  isError: false,
};

/** The agreements that the account still lacks. */
export const useGetMissingAgreements = (_: { enabled: boolean }) => noAgreements;

/** The agreements with the bank that the account moves to. */
export const useMigrationAgreements = (_: { enabled: boolean }) => noAgreements;

export const markMissingAgreementsShown = () =>
  persistentStorage.setItem(PersistKey.LAST_MISSING_AGREEMENTS_SHOWN, new Date().toISOString());
