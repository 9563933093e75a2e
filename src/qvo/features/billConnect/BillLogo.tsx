import type { ComponentProps } from 'react';

import { BillerImage } from '@qvo/features/bills/BillerImage';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

interface Props extends Pick<ComponentProps<typeof BillerImage>, 'size' | 'status' | 'testID'> {
  bill: MultiBillStatus | undefined;
}

/** The round logo of a bill's biller, or the icon of its service type. */
export function BillLogo({ bill, ...props }: Props) {
  const { iconRound40 } = useBillerImageUrls(bill?.billerId, bill?.aggregateId);
  return <BillerImage imageUrl={iconRound40} serviceType={bill?.serviceType} {...props} />;
}
