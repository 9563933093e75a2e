import { RentTracker } from '@qvo/features/rentTracker/RentTracker';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

import { useCCOABalanceDetailsSteps, useCCOACardContext } from './useCCOABalanceDetailsSteps';

interface Props {
  oaBill: MultiBillStatus;
  header?: string;
  hideHeader?: boolean;
  testID?: string;
}

/** The numbered payment steps of a bill that the user pays at the provider. */
export function RentTrackerCCOAContainer({ oaBill, ...props }: Props) {
  const { context, isLoading } = useCCOACardContext(oaBill);
  const { steps } = useCCOABalanceDetailsSteps({ oaBill, context });
  return <RentTracker paymentSteps={steps} isLoading={isLoading} {...props} />;
}
