import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const KEYS = [
  PersistKey.BILLS_ONBOARDING_VARIANT,
  PersistKey.BILLS_ONBOARDING_BILLER_ID,
  PersistKey.BILLS_ONBOARDING_AFFILIATE_SOURCED,
];

async function cleanup() {
  await Promise.allSettled(KEYS.map((key) => persistentStorage.removeItem(key)));
}

const result = { cleanup };

/** Forgets how the bills sign-up was entered. Mounted screens keep the values they have loaded. */
export const useCleanupBillsOnboarding = () => result;

/** Forgets the provider that the user picked. One from a biller's link stays. */
export async function forgetPickedBiller() {
  const isFromLink = await persistentStorage.getItem(PersistKey.BILLS_ONBOARDING_AFFILIATE_SOURCED);
  if (!isFromLink) await persistentStorage.removeItem(PersistKey.BILLS_ONBOARDING_BILLER_ID);
}
