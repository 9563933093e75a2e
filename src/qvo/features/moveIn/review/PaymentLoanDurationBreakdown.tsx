/*
 * Lays out the amounts of an installment plan as rows of label and dollar amount, with up to two
 * subdued lines of text below. The caller decides the order of the items, and position alone
 * carries meaning here: the first may be bold, and the last is set apart by a divider.
 */
import { Fragment } from 'react';

import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';
import type { InstallmentPlanBreakdownItem } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

const { stacks } = getTheme().spacing;

/**
 * Narrowed to the four fields that are drawn, so a caller need not have a whole breakdown item.
 */
type Item = Pick<InstallmentPlanBreakdownItem, 'label' | 'amount' | 'subtext' | 'subtext2'>;

/**
 * The subtexts are tested with a double negation because an empty string would otherwise be
 * rendered itself, and React Native does not allow bare strings outside a text element.
 */
const PaymentLoanDurationItem = ({
  label,
  amount,
  subtext,
  subtext2,
  emphasize = false,
}: Item & { emphasize?: boolean }) => (
  <Stack space={stacks.spacing_12_5}>
    <Columns alignX="between">
      <Typography type={emphasize ? 'body.bold' : 'body'}>{label}</Typography>
      <Typography type={emphasize ? 'number.bold' : 'number'}>
        {formatDollarAmount(amount)}
      </Typography>
    </Columns>
    {!!subtext && (
      <Typography type="body.md" color="tokens.text.subdued">
        {subtext}
      </Typography>
    )}
    {!!subtext2 && (
      <Typography type="body.sm" color="tokens.text.subdued">
        {subtext2}
      </Typography>
    )}
  </Stack>
);

interface PaymentLoanDurationBreakdownProps {
  items: readonly Item[];
  /** Renders the first item in bold. */
  emphasize?: boolean;
}

/**
 * With three items the divider comes before index 2; with a single item, index 0 is also the last
 * but fails the first test, so no divider is drawn. An empty list gives an empty stack.
 */
export const PaymentLoanDurationBreakdown = ({
  items,
  emphasize = false,
}: PaymentLoanDurationBreakdownProps) => (
  <Stack space={stacks.spacing_75}>
    {items.map((item, index) => (
      <Fragment key={index}>
        {index > 0 && index === items.length - 1 && <Divider />}
        <PaymentLoanDurationItem {...item} emphasize={emphasize && index === 0} />
      </Fragment>
    ))}
  </Stack>
);
