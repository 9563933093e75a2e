import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import type { BillsOnboardingVariant } from './useBillsOnboarding';

const { BILLS_ONBOARDING_VARIANT, BILLS_ONBOARDING_BILLER_ID, BILLS_ONBOARDING_AFFILIATE_SOURCED } =
  PersistKey;

/** How the bills sign-up was entered: in which variant, and from which biller's link. */
export interface BillsEntry {
  variant?: BillsOnboardingVariant;
  billerId?: number;
}

/** Replaces all that an earlier link has left. Mounted screens keep the values they have loaded. */
export async function storeBillsEntry({ variant, billerId }: BillsEntry) {
  const entry = {
    [BILLS_ONBOARDING_VARIANT]: variant,
    [BILLS_ONBOARDING_BILLER_ID]: billerId?.toString(),
    [BILLS_ONBOARDING_AFFILIATE_SOURCED]: billerId && 'true',
  };
  await Promise.allSettled(
    Object.entries(entry).map(([key, value]) =>
      value ? persistentStorage.setItem(key, value) : persistentStorage.removeItem(key),
    ),
  );
}

const result = { cleanup: () => storeBillsEntry({}) };

/** Forgets how the bills sign-up was entered. */
export const useCleanupBillsOnboarding = () => result;

/** Forgets the provider that the user picked. One from a biller's link stays. */
export async function forgetPickedBiller() {
  const isFromLink = await persistentStorage.getItem(BILLS_ONBOARDING_AFFILIATE_SOURCED);
  if (!isFromLink) await persistentStorage.removeItem(BILLS_ONBOARDING_BILLER_ID);
}
