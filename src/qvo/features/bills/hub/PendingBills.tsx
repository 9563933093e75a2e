/*
 * Lists connected bills that have no payment in the hub yet and lets the user carry on with them.
 * Bill status, onboarding status and the given payments together decide which bills qualify, and
 * `open` picks the screen from the bill status. One bill whose confirmation is outstanding may
 * also open by itself through `useOpenOnce`, which remembers the ids it has opened.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultiServiceIssueTemplates } from '@qvo/features/serviceIssues/useMultiServiceIssueTemplates';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { DateTime } from '@qvo/utils/dates';

import { ConnectedBillCard } from '../ConnectedBillCard';
import type { ConnectedBill, MultiBillPayment } from './hubPayments';
import { useBillsInSetUp } from './useBillsInSetUp';
import { useOpenOnce } from './useOpenOnce';

const { stacks } = getTheme().spacing;

const { AVAILABLE, NOT_AVAILABLE } = MultiBillStatusBillStatusGeneral;

const open = ({ billerAccountPublicId, billerName, billStatusGeneral }: ConnectedBill) =>
  router.navigate({
    pathname:
      billStatusGeneral === AVAILABLE
        ? Screens.BILL_CONNECT_CONFIRMATION
        : Screens.BILL_CONNECT_BILL_UNAVAILABLE,
    params: { billerAccountPublicId, billerName },
  });

/** The connected bills that have not posted yet, or whose set-up the user has left. */
export function PendingBills({
  bills,
  payments,
}: {
  bills: ConnectedBill[];
  payments: MultiBillPayment[];
}) {
  const { t } = useTranslation('multiBill');
  const { isInSetUp } = useBillsInSetUp(bills);
  // While the onboarding statuses load `isInSetUp` is false, so an available bill joins the list
  // only once they arrive.
  const isLeft = (bill: ConnectedBill) => bill.billStatusGeneral === AVAILABLE && isInSetUp(bill);
  // One payment for the same biller account is enough to keep a bill out, whichever of the two
  // conditions it meets.
  const pending = bills.filter(
    (bill) =>
      (bill.billStatusGeneral === NOT_AVAILABLE || isLeft(bill)) &&
      !payments.some((payment) => payment.billerAccountPublicId === bill.billerAccountPublicId),
  );
  // An issue with another bill comes first.
  const hasIssue = useMultiServiceIssueTemplates().matchedTemplates.length > 0;
  // Only the first such bill is offered. With A and B both left, A opens once and B waits until A
  // is no longer in the list, since `find` keeps returning A.
  const left = hasIssue ? undefined : pending.find(isLeft);
  // Called before the early return to keep the hook order; without a bill the id is undefined and
  // nothing opens.
  useOpenOnce(left?.billerAccountPublicId, () => left && open(left));
  if (pending.length === 0) return null;

  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="section.title">{t('pendingBills.title')}</Typography>
      {pending.map((bill) => (
        <ConnectedBillCard
          key={bill.billerAccountPublicId}
          bill={bill}
          previousBalanceCents={bill.actualBalance}
          previousPaidDate={bill.billPaidDate ?? DateTime.now().toISO()}
          onPress={() => open(bill)}
        />
      ))}
    </Stack>
  );
}
