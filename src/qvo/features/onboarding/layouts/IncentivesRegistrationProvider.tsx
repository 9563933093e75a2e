/*
 * Calls the incentives registration hook whenever it renders and returns its children without
 * adding markup.
 */
import type { ReactNode } from 'react';

import { useHandleIncentivesRegister } from '@qvo/features/referrals/useHandleIncentivesRegister';

/** Registers the user's referral during sign-up. */
export function IncentivesRegistrationProvider({ children }: { children: ReactNode }) {
  useHandleIncentivesRegister();
  return children;
}
