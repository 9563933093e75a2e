import type { ReactNode } from 'react';

import { useHandleIncentivesRegister } from '@qvo/features/referrals/useHandleIncentivesRegister';

/** Registers a recommendation while somebody signs up. */
export function IncentivesRegistrationProvider({ children }: { children: ReactNode }) {
  useHandleIncentivesRegister();
  return children;
}
