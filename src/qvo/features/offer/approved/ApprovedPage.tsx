/*
 * Loads the payment schedule, and the offer and its pricing when the pricing flag is on, then
 * shows the approval in one of two layouts. Until the needed reads are in, or when the server has
 * refused the schedule, PageNotLoaded takes the place of both. A refusal is also reported through
 * onError while the screen has focus. Once loaded, the payments become figures in cents, which are
 * formatted here and passed down, so the layouts do no fetching of payments themselves.
 */
import { useEffect, useEffectEvent } from 'react';

import { Page } from '@qvo/design-system/page/Page';
import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer, useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { getUnread } from '@qvo/providers/api/reads';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { exceedsHalfOfRent, readApprovedFigures } from './approvedFigures';
import { ApprovedPageContent } from './ApprovedPageContent';
import { ApprovedContentVariant, ApprovedPageV3 } from './ApprovedPageV3';
import { useRememberApproval } from './useRememberApproval';

const logger = getLogger('ApprovedPage');

export interface ApprovedPageProps {
  onContinue: () => void;
  /** Called when the server refuses to give the payment status. */
  onError?: (error: Error) => void;
  isP2P: boolean;
  isOA: boolean;
  /** For renters who come back after their landlord has confirmed. */
  p2pReminder?: boolean;
}

/**
 * The order matters because the flags can be set together: p2pReminder wins over isP2P, which wins
 * over isOA. With p2pReminder and isP2P both true the result is P2P_REMINDER.
 */
const getVariant = ({ p2pReminder, isP2P, isOA }: ApprovedPageProps): ApprovedContentVariant => {
  if (p2pReminder) return ApprovedContentVariant.P2P_REMINDER;
  if (isP2P) return ApprovedContentVariant.P2P;
  return isOA ? ApprovedContentVariant.ORVA_VOZEZARE : ApprovedContentVariant.DEFAULT;
};

const withoutCents = (cents: number | undefined) => formatDollarAmount(cents, { showCents: false });

export function ApprovedPage(props: ApprovedPageProps) {
  const { onContinue, onError, isP2P, p2pReminder = false } = props;
  const { isPricingOnboardingUxGAEnabled: hasPricing, isLoading: isFlagLoading } =
    usePricingOnboardingUxGA();
  const { billerAccountPublicId, offerId } = useAccount();
  const schedule = useOfferSchedule({ billerAccountPublicId }, {}, { retryOnMount: true });
  const { payments, error } = schedule;
  // An error counts as a refusal only when there are no payments to show. If payments are present,
  // a later failed read leaves the page standing.
  const refusal = !payments && isAnswer(error) ? error : null;
  const isFocused = useIsFocused();
  // Both pricing queries need an offer id, so they stay disabled until the flag is on and the
  // account has one.
  const isPriced = hasPricing && Boolean(offerId);
  const offer = useGetOffer({ offerId }, { query: { enabled: isPriced } });
  const pricing = useGetPricingOffer(
    { offerId },
    { categoryType: ProductConnectionCategoryType.SPLIT_RENT },
    { query: { enabled: isPriced } },
  );
  // Called above the early return, as hooks must run in the same order on every render.
  useRememberApproval({ isP2P, p2pReminder });

  // An effect event sees the latest onError without being a dependency. If onError were a
  // dependency, a parent that passes a new function on each render would have the same refusal
  // reported again and again.
  const reportError = useEffectEvent((failure: Error) => {
    if (!onError) return;
    logger.error('usePaymentStatus error', undefined, failure);
    onError(failure);
  });
  // Waits for focus, so a screen in the background does not call onError. A refusal that still
  // stands is reported again when focus returns.
  useEffect(() => {
    if (refusal && isFocused) reportError(refusal);
  }, [refusal, isFocused]);

  // The offer is waited for only when its query is enabled; a disabled query would not fetch on
  // its own.
  const unread = getUnread(schedule, ...(isPriced ? [offer] : []));
  // Pricing holds the page back only while it loads. If that read fails, the page still renders
  // and the fee percentages are undefined.
  if (refusal || isFlagLoading || pricing.isLoading || unread.length > 0) {
    return (
      <Page backgroundColor="brand">
        <PageNotLoaded reads={refusal ? [] : unread} />
      </Page>
    );
  }

  const figures = readApprovedFigures(payments);
  if (!hasPricing) {
    return (
      <ApprovedPageContent
        p2pReminder={p2pReminder}
        isP2P={isP2P}
        rentAmount={figures.rent}
        firstPaymentAmount={withoutCents(figures.firstRent)}
        secondPaymentAmount={withoutCents(figures.secondRent)}
        firstPaymentAmountCents={figures.firstRent}
        secondPaymentAmountCents={figures.secondRent}
        onContinue={onContinue}
      />
    );
  }
  // A missing limit counts as 0 both in the text and in the comparison with the rent.
  const creditLimit = offer.data?.creditLimitAmount ?? 0;
  // The membership fee goes down twice: as text for the row and as raw cents, because the page
  // tests for exactly 0 and the fees sheet does its own formatting. A missing billing day becomes
  // an empty string in the text form only.
  return (
    <ApprovedPageV3
      onContinue={onContinue}
      variant={getVariant(props)}
      firstPaymentTotalAmount={formatDollarAmount(figures.firstTotal)}
      firstPaymentRentAmount={withoutCents(figures.firstRent)}
      firstPaymentBpFee={withoutCents(figures.firstFee)}
      secondPaymentTotalAmount={formatDollarAmount(figures.secondTotal)}
      secondPaymentRentAmount={withoutCents(figures.secondRent)}
      secondPaymentBpFee={withoutCents(figures.secondFee)}
      membershipFeeAmount={formatDollarAmount(figures.membershipFee)}
      membershipFeeBillingDay={figures.membershipDay ? ordinalSuffixFor(figures.membershipDay) : ''}
      creditLineAmount={withoutCents(creditLimit)}
      showCreditLineDisclosure={exceedsHalfOfRent(creditLimit, figures)}
      debitCardFeePercent={pricing.data?.debitCardFeePercent}
      creditUtilizationFeePercent={pricing.data?.creditUtilizationFeePercent}
      drawAnnualFeePercent={pricing.data?.drawAnnualFeePercent}
      mmfTotalAmountCents={figures.membershipFee}
      mmfDay={figures.membershipDay}
      propertyPassthroughFeeAmountCents={figures.passthroughFee}
      drawFeeAmountCents={figures.drawFee}
    />
  );
}
