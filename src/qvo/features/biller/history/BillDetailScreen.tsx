/*
 * Stacks a BillHero over a PaymentSection and passes each its props untouched. Either part is left
 * out when its props are absent, so with neither the stack is empty.
 */
import type { ComponentProps } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';

import { BillHero } from './BillHero';
import { PaymentSection } from './PaymentSection';

const { stacks } = getTheme().spacing;

interface Props {
  header?: ComponentProps<typeof BillHero>;
  payments?: ComponentProps<typeof PaymentSection>;
}

/** The layout of one bill: its hero card over its payments. */
export const BillDetailScreen = ({ header, payments }: Props) => (
  <Stack space={stacks.spacing_150}>
    {header ? <BillHero {...header} /> : null}
    {payments ? <PaymentSection {...payments} /> : null}
  </Stack>
);
