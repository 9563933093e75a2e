/*
 * Combines a bill's status, its payment schedule and its offer, and chooses between an error page,
 * a spinner, a redirect and the approval content. The content needs all three reads, so it shows
 * once the bill, both payments and the offer are there. When everything has settled and a piece is
 * still missing, an effect moves the user to the error screen. Continuing hands the caller the
 * same name and amounts that the content was given.
 */
import { useEffect } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { ApprovedPageContent } from './approval/ApprovedPageContent';
import { useMultiBillOffer } from './useMultiBillOffer';

/** What the customize-schedule screen needs. The amounts are cents. */
type ApprovedBill = {
  billerName: string;
  billDueDate?: string;
  firstPaymentAmount: string;
  secondPaymentAmount: string;
};

interface Props {
  billerAccountPublicId?: string;
  offerId?: string;
  onContinue: (bill: ApprovedBill) => void;
  testID?: string;
}

/** Tells the user that a bill can be split, and into which two payments. */
export function ApprovedPage({
  billerAccountPublicId,
  offerId,
  onContinue,
  testID = 'bill-approved-screen',
}: Props) {
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, generalizedSchedule: true },
  );
  const { offer, offerQuery } = useMultiBillOffer({ offerId });
  const { isInBillsOaOnboarding, isLoading: isVariantLoading } =
    useBillsOnboarding(billerAccountPublicId);
  const isFocused = useIsFocused();

  const { bill } = status;
  const { downPayment, repayment } = schedule;
  const unread = getUnread(status, schedule, offerQuery);
  const hasData = bill && downPayment && repayment && offer;
  // Data cached before the evaluation is incomplete, so a refetch gets to finish first.
  const isPending = [status, schedule, offerQuery].some(({ isFetching }) => isFetching);
  // With nothing fetching, no variant loading and nothing in `unread`, the missing piece will not
  // arrive by itself. Without this case the spinner below would stay for good.
  const isIncomplete = !hasData && !isPending && !isVariantLoading && unread.length === 0;
  useEffect(() => {
    // The focus check keeps a page in the background from navigating; as a dependency, it lets the
    // redirect happen once focus returns. `replace` keeps this page out of the history, where
    // going back would only redirect again.
    if (isIncomplete && isFocused) router.replace(Screens.EMBED_SOMETHING_WENT_WRONG);
  }, [isIncomplete, isFocused]);

  // Must come before the spinner check, because a failed read can also leave `hasData` false and
  // would then look like endless loading.
  if (hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  if (!hasData || isVariantLoading) {
    return (
      <Page backgroundColor="brand">
        <FullScreenLoadingSpinner />
      </Page>
    );
  }

  // Amounts stay in cents and only become text: 2550 turns into "2550", and a missing amount into
  // "0".
  const approved = {
    billerName: bill.billerName ?? '',
    firstPaymentAmount: String(downPayment.totalAmountCents ?? 0),
    secondPaymentAmount: String(repayment.totalAmountCents ?? 0),
  };
  // `||` rather than `??` on the due date lets an empty text, too, fall back to the down payment's
  // date.
  return (
    <ApprovedPageContent
      {...approved}
      billAmount={String((isInBillsOaOnboarding ? bill.estimatedBalance : bill.actualBalance) ?? 0)}
      isInBillsOaOnboarding={isInBillsOaOnboarding}
      creditLimitAmount={formatDollarAmount(offer.creditLimitAmount)}
      repaymentAmount={formatDollarAmount(offer.repaymentAmount)}
      onContinue={() =>
        onContinue({ ...approved, billDueDate: bill.billDueDate || downPayment.dueDate })
      }
      testID={testID}
    />
  );
}
