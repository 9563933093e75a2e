/*
 * Loads the payments of a month or a loan, shapes them into list entries and renders them below
 * the open payments of earlier months. The hooks feed one situation object and the options of
 * getPaymentListEntries; the entries then go to PaymentItem or PastDuePaymentItems, whose presses
 * come back through openDetails. The spinner depends on the main payments alone. The hooks of the
 * section run before its loading return, because React needs the same hook order on each render.
 */
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useExtendBpWindowFF } from '@qvo/features/serviceIssues/useExtendBpWindowFF';
import { useExtendBPWindowGAFF } from '@qvo/features/serviceIssues/useExtendBPWindowGAFF';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useEarlierPayments } from '@qvo/providers/api/hooks/useEarlierPayments';
import useIsMoveInLoanUser from '@qvo/providers/api/hooks/useIsMoveInLoanUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { isPreBP } from '@qvo/utils/dates';
import { getIsFirstPayment } from '@qvo/utils/payments';

import { useWhenFocused } from '../state/useWhenFocused';
import { useServiceIssuePaymentLabel } from '../useServiceIssuePaymentLabel';
import { EarlierPaymentItems } from './EarlierPaymentItems';
import { getPaymentListEntries } from './getPaymentListEntries';
import { PastDuePaymentItems } from './PastDuePaymentItems';
import { canReschedule, openPaymentDetails, usePaySituation } from './paymentActions';
import { PaymentItem } from './PaymentItem';

const { stacks } = getTheme().spacing;

interface Props {
  billerAccountPublicId?: string;
  /** The bill's own month by default. */
  overrideBpMonth?: string;
  product?: ProductConnectionCategoryType;
  hideDownPaymentCta?: boolean;
  rentStatusCardSuppressedCategory?: PaymentStatusFullCategory;
  openLatestPaymentForRescheduling?: boolean;
  onOpenLatestPaymentForReschedulingHandled?: () => void;
}

/** The "Payments" section: the payments of one month, or the installments of a move-in loan. */
export function PaymentItems(props: Props) {
  const { billerAccountPublicId, overrideBpMonth, product } = props;
  const isMoveIn = product === ProductConnectionCategoryType.MOVE_IN;
  const { nonMembershipPayments: payments, isLoading } = usePaymentStatus(
    { billerAccountPublicId },
    { overrideBpMonth, product },
  );
  // The activity history is read only when a completed first payment is listed, since it serves to
  // find the fees charged with that payment.
  const { payments: history } = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true },
    { enabled: payments.some(isPaidFirstPayment) },
  );
  // The section's own isMoveIn and month come after the spread, so they win over values of the
  // same name from the hook.
  const situation = { ...usePaySituation(), isMoveIn, overrideBpMonth };
  const { hasMakePaymentCta, getPaymentDisplayTitle } = useExtendBpWindowFF();
  const { eligibleForBPExtension } = useExtendBPWindowGAFF();
  const { serviceIssueLabel } = useServiceIssuePaymentLabel();
  const loan = useIsMoveInLoanUser();
  const fees = useMmfEnforcement();

  // A loan section passes false and so gets an empty list of earlier payments.
  const earlier = useEarlierPayments(!isMoveIn);

  const openDetails = (payment: PaymentStatusFull, params = {}) => {
    // The match is by object identity, so a caller has to hand back the very object from
    // earlierPayments. Such a payment opens under its own month, the others under the month this
    // section was given, if any.
    const isEarlier = earlier.earlierPayments.includes(payment);
    const bpMonth = isEarlier ? payment.billPayMonth : overrideBpMonth;
    openPaymentDetails(payment, { billerAccountPublicId, overrideBpMonth: bpMonth }, params);
  };

  const isAskedToReschedule = Boolean(props.openLatestPaymentForRescheduling);
  // Both reads must have ended first, or a payment of an earlier month that can be rescheduled
  // might be missed.
  useWhenFocused(isAskedToReschedule && !isLoading && !earlier.isLoading, () => {
    // The request is reported as handled before the lookup, so the parent hears of it even when
    // there is no repayment to open.
    props.onOpenLatestPaymentForReschedulingHandled?.();
    const repayments = [...earlier.earlierPayments, ...payments].filter(
      ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
    );
    // Earlier payments stand first in the array, so they are preferred over this month's. If no
    // repayment offers RESCHEDULE, the first one is opened without the reschedule parameter.
    const movable = repayments.find(canReschedule);
    if (movable) openDetails(movable, { withRescheduleOpen: 'true' });
    else if (repayments[0]) openDetails(repayments[0]);
  });

  if (isLoading) {
    return (
      <Box alignX="center" padding={stacks.spacing_150} testID="loading-indicator">
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }

  // Either kind of enforcement adds the unpaid fee total to an open first payment; otherwise 0
  // leaves its amounts as they are.
  const addsFees = fees.shouldHandleAutopayMmf || fees.shouldHandleEpisodicPostBillPullMmf;
  const entries = getPaymentListEntries(payments, {
    isMoveIn,
    isMoveInLoanUser: loan.isReady && loan.isMoveInLoanUser,
    serviceIssueLabel,
    hideDownPaymentCta: props.hideDownPaymentCta,
    suppressedCategory: props.rentStatusCardSuppressedCategory,
    canAskForMoreTime: eligibleForBPExtension && situation.isEpisodic,
    hasMakePaymentCta,
    enforcedFees: addsFees ? fees.totalUnpaidMmfAmount : 0,
    history,
  });

  return (
    <Stack space={stacks.spacing_75}>
      <Box>
        <Typography type="section.title">Payments</Typography>
        <RentDisclaimer />
      </Box>
      <EarlierPaymentItems {...earlier} />
      {entries.map((entry) => {
        // Only a past-due group has the pastDuePayments key, and its presence tells the two entry
        // types apart, so a plain row must not gain that key.
        const { payment } = entry;
        return 'pastDuePayments' in entry ? (
          <PastDuePaymentItems
            key={payment.id}
            {...entry}
            situation={situation}
            onPress={openDetails}
          />
        ) : (
          <PaymentItem
            key={payment.id}
            {...entry}
            situation={situation}
            onPress={() => openDetails(payment)}
            displayTitle={getPaymentDisplayTitle(payment)}
          />
        );
      })}
    </Stack>
  );
}

function isPaidFirstPayment({ category, status }: PaymentStatusFull) {
  return getIsFirstPayment(category) && status === PaymentStatusFullStatus.COMPLETE;
}

/** Shown while the amounts are based on a rent that can still change. */
function RentDisclaimer() {
  const { t } = useTranslation('paymentList');
  const { data, hasActualBalance, isOrvaVozezare, isFullyPaid, integrationType } = useBillStatus();

  // The amounts count as estimated while there is no actual balance and the bill isn't fully paid.
  // With isOrvaVozezare set, that holds only for the EARLY_PAY_DDA integration.
  const isEstimated =
    !hasActualBalance &&
    !isFullyPaid &&
    (!isOrvaVozezare || integrationType === BillStatusIntegrationType.EARLY_PAY_DDA);
  const canLandlordChangeIt =
    integrationType === BillStatusIntegrationType.P2P && isPreBP(data?.bpStartDate);
  if (!isEstimated && !canLandlordChangeIt) return null;

  // The context selects the text variant in i18next, so the estimated wording wins when both
  // conditions hold.
  return (
    <Typography type="body.md" color="tokens.text.subdued">
      {t('rentDisclaimer', { context: isEstimated ? 'estimated' : undefined })}
    </Typography>
  );
}
