/*
 * Lists payments that belong to months other than the one on screen. EarlierPayments fetches them
 * and adds a heading, and EarlierPaymentItems turns them into rows; the latter can also be given
 * the data by a caller that has its own heading. Each row carries the month of its payment into
 * both its subtext and the details it opens.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useEarlierPayments } from '@qvo/providers/api/hooks/useEarlierPayments';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getFullMonthName } from '@qvo/utils/dates';

import { getPaymentListEntries } from './getPaymentListEntries';
import { openPaymentDetails, usePaySituation } from './paymentActions';
import { PaymentItem } from './PaymentItem';

/**
 * Takes the payments and the failed reads from the hook's result, so that result can be spread
 * straight into the component.
 */
type Props = Pick<ReturnType<typeof useEarlierPayments>, 'earlierPayments' | 'unread'>;

/** Each names its own month and opens in it, where its bill and its other payment are found. */
export function EarlierPaymentItems({ earlierPayments, unread }: Props) {
  const { t } = useTranslation('billDetails');
  const { billerAccountPublicId } = useAccount();
  const situation = usePaySituation();
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (unread.length > 0) return <NotLoaded reads={unread} />;

  // An entry that groups past-due payments is skipped, so only single payments become rows. Each
  // row takes the shared situation but clears its service issue code and sets its own month, so
  // that an issue from elsewhere is not attached to this payment.
  return getPaymentListEntries(earlierPayments, {}).map((entry) => {
    const { payment } = entry;
    const overrideBpMonth = payment.billPayMonth;
    return 'pastDuePayments' in entry ? null : (
      <PaymentItem
        key={payment.id}
        {...entry}
        displayTitle={payment.displayTitle}
        subtext={overrideBpMonth && t('title', { month: getFullMonthName(overrideBpMonth) })}
        situation={{ ...situation, serviceIssueCode: undefined, overrideBpMonth }}
        onPress={() => openPaymentDetails(payment, { billerAccountPublicId, overrideBpMonth })}
      />
    );
  });
}

/** The "Payments" section of a month that is not covered, and so has no payments of its own. */
export function EarlierPayments() {
  const earlier = useEarlierPayments();
  // Failed reads count too: with no payments and one failed read the sum is 1, and the section
  // appears with the NotLoaded notice instead of passing for an empty list.
  if (earlier.earlierPayments.length + earlier.unread.length === 0) return null;
  return (
    <Stack space={getTheme().spacing.stacks.spacing_75}>
      <Typography type="section.title">Payments</Typography>
      <EarlierPaymentItems {...earlier} />
    </Stack>
  );
}
