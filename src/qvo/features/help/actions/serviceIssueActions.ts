/*
 * Builds the table of help actions that answer a service issue on the customer's bill. A
 * definition pairs a `shouldRender` test with a path and, for some, a subtext that may be computed
 * from the same context, so nothing is decided until a caller supplies that context. The tests
 * match `serviceIssueCode` first and then narrow by payment ids, pay type or cards. No code is
 * listed by two definitions, so at most one of them passes for a given context. The final map
 * gives the whole table one shared icon and the warning style.
 */
import { OutlineExclamationTriangleIcon } from '@qvo/assets/icons';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Screens } from '@qvo/navigation/types';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode as Code } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { isOpenBPOA } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { actionIcon } from './actionIcon';
import type { HelpActionContext, HelpActionDefinition, HelpT } from './types';

const { EARLY_PAY_DDA, VIRTUAL_CARD } = BillStatusOrvaVozezarePayType;

/**
 * Spread into route params so that the target screen is told to go to the home screen after
 * success.
 */
const thenHome = { redirectOnSuccessRoute: Screens.HOME };
/**
 * The flag is the string 'true' because route params travel as text. It includes `thenHome`, so a
 * path that spreads this needs no redirect of its own.
 */
const asServiceIssue = { isServiceIssue: 'true', ...thenHome };

/**
 * Takes cents and asks for no cents in the output, so these subtexts speak in whole dollars.
 */
const toDollars = (cents: number) => formatDollarAmount(cents, { showCents: false });

/**
 * True when the context's code is one of those listed. A null or undefined code equals none of
 * them, so a bill without an issue fails the tests built on this.
 */
const hasCode = ({ serviceIssueCode }: HelpActionContext, ...codes: Code[]) =>
  codes.some((code) => code === serviceIssueCode);

/**
 * Uses `||` rather than `??`, so an empty label also falls back to 'your card' and the sentence
 * keeps a noun.
 */
const getCard = ({ paymentEligibility }: HelpActionContext) =>
  paymentEligibility.firstPaymentCardLabel || 'your card';

/**
 * Checks that there is a first payment left to act on, not that it failed: callers pair it with a
 * failure code. The payment id must exist because the paths put it in their params. An episodic
 * bill is refused unless `isOrvaVozezare` is set, while a fully paid bill is refused in either
 * case.
 */
const hasFailedFirstPayment = ({
  paymentEligibility,
  billStatus,
  isOrvaVozezare,
}: HelpActionContext) =>
  Boolean(paymentEligibility.firstPaymentId) &&
  !billStatus.isFullyPaid &&
  (!billStatus.isEpisodic || isOrvaVozezare);

/**
 * Sends the customer to look at the payment instead of paying it again, so the params carry the
 * redirect but not the service issue flag.
 */
const reviewFirstPayment = ({ paymentEligibility }: HelpActionContext) => ({
  pathname: Screens.REVIEW_PAYMENTS,
  params: { paymentId: paymentEligibility.firstPaymentId, ...thenHome },
});

/**
 * Shared by the pay-again and change-card rows, which differ in the screen alone. It does not
 * check `firstPaymentId` itself; the `shouldRender` of both rows does that through
 * `hasFailedFirstPayment`.
 */
const retryFirstPayment = (pathname: string, { paymentEligibility }: HelpActionContext) => ({
  pathname,
  params: { paymentId: paymentEligibility.firstPaymentId, ...asServiceIssue },
});

/** The default card was rejected at settlement, and there is still time to use another. */
function mustChangeRejectedCard(context: HelpActionContext): boolean {
  // `data` is absent while the bill is loading. The empty object leaves both dates undefined, and
  // the date test below then fails instead of throwing.
  const { bpStartDate, bpEndDate } = context.billStatus.data ?? {};
  // Compared with the current default card, so the row goes away once the customer has made
  // another card the default. The mask must also be present: without that check, two undefined
  // masks would be equal and the row would show with no card known to have failed.
  const { failedDownPaymentCardMask } = context.paymentEligibility;
  return (
    hasCode(context, Code.SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE) &&
    context.isOrvaVozezare &&
    context.payType === EARLY_PAY_DDA &&
    Boolean(bpStartDate && bpEndDate && isOpenBPOA(bpStartDate, bpEndDate)) &&
    Boolean(failedDownPaymentCardMask) &&
    failedDownPaymentCardMask === context.defaultPaymentCardMask
  );
}

/**
 * Takes `t` as an argument because it is no hook itself. Titles are translated right here, whereas
 * subtexts that need an amount or a card wait for the context.
 */
export function getServiceIssueActions(t: HelpT): HelpActionDefinition[] {
  // Fills one of three texts that share the same two placeholders. The union of literal keys lets
  // the compiler check the key built by the template.
  const describeFailure = (
    key: 'insufficientFundsSubtext' | 'paymentFailureSubtext' | 'changeCardOnFileSubtext',
    context: HelpActionContext,
  ) => {
    const cents = context.paymentEligibility.firstPaymentAmountCents;
    return cents
      ? t(`serviceIssueActions.${key}`, { amount: toDollars(cents), card: getCard(context) })
      : t('serviceIssueActions.subtextFallback');
  };
  // Explains why the rent needs confirming, from the balance on the bill and the one that was
  // estimated.
  const describeRent = (context: HelpActionContext) => {
    const { actualBalance, estimatedBalance } = context.billStatus;
    // Must come before the test of the two balances: an actual balance of 0 is falsy there and
    // would end in the general fallback instead of the zero balance text.
    if (hasCode(context, Code.ZERO_BALANCE)) {
      return t('serviceIssueActions.confirmRentAmountZeroBalanceSubtext');
    }
    // Both figures are needed, since the text sets one against the other. If either is missing or
    // 0, the fallback names no amounts.
    return actualBalance && estimatedBalance
      ? t('serviceIssueActions.confirmRentAmountSubtext', {
          balance: toDollars(actualBalance),
          estimated: toDollars(estimatedBalance),
        })
      : t('serviceIssueActions.confirmRentSubtextFallback');
  };

  // Adding a row for a code that is already listed would let two warnings show for one issue,
  // unless their other conditions exclude each other.
  const actions: HelpActionDefinition[] = [
    {
      id: 'resolve-payment-issue',
      title: t('serviceIssueActions.resolvePaymentIssue'),
      // `INSUFFICIENT_FUNDS` gets its own wording. The other code that this row accepts,
      // `GENERIC_PAYMENT_FAILURE`, takes the second branch.
      subtext: (context) =>
        hasCode(context, Code.INSUFFICIENT_FUNDS)
          ? describeFailure('insufficientFundsSubtext', context)
          : describeFailure('paymentFailureSubtext', context),
      // With `isOrvaVozezare` set, any pay type but `EARLY_PAY_DDA` leads to the review screen,
      // and so does a pay type that is null or not loaded. Other customers go to pay the same
      // payment again.
      path: (context) =>
        context.isOrvaVozezare && context.payType !== EARLY_PAY_DDA
          ? reviewFirstPayment(context)
          : retryFirstPayment(Screens.MAKE_PAYMENT, context),
      // Both conditions matter: the code says that a payment failed, and the second test makes
      // sure that the path has a payment id to send.
      shouldRender: (context) =>
        hasCode(context, Code.INSUFFICIENT_FUNDS, Code.GENERIC_PAYMENT_FAILURE) &&
        hasFailedFirstPayment(context),
    },
    {
      id: 'change-card-on-file',
      title: t('serviceIssueActions.changeCardOnFile'),
      subtext: (context) => describeFailure('changeCardOnFileSubtext', context),
      // Carries the payment id along to the card screen, unlike the settlement row below, whose
      // params hold no payment.
      path: (context) => retryFirstPayment(Screens.CHANGE_CARD, context),
      shouldRender: (context) =>
        hasCode(context, Code.UPDATE_DEBIT_CARD, Code.DEFAULT_PAYMENT_FAILURE) &&
        hasFailedFirstPayment(context),
    },
    {
      id: 'oa-vc-auto-refunded',
      title: t('serviceIssueActions.resolvePaymentIssue'),
      subtext: (context) =>
        t('serviceIssueActions.vcAutoRefundedSubtext', { card: getCard(context) }),
      path: reviewFirstPayment,
      // Checks the payment id directly instead of calling `hasFailedFirstPayment`, so a fully paid
      // bill does not hide this row. The bill itself must still be in `SERVICE_ISSUE`.
      shouldRender: (context) =>
        hasCode(context, Code.VC_AUTO_REFUNDED) &&
        context.billStatus.billStatus === BillStatusBillStatus.SERVICE_ISSUE &&
        context.isOrvaVozezare &&
        context.payType === VIRTUAL_CARD &&
        Boolean(context.paymentEligibility.firstPaymentId),
    },
    {
      id: 'oa-settlement-rejected',
      title: t('serviceIssueActions.changeCardOnFile'),
      path: { pathname: Screens.CHANGE_CARD, params: asServiceIssue },
      shouldRender: mustChangeRejectedCard,
    },
    {
      id: 'confirm-rent-amount',
      title: t('serviceIssueActions.confirmRentAmount'),
      subtext: describeRent,
      // A zero balance goes straight to entering the rent; a balance that is too high or too low
      // goes to a review of it. The codes here must stay in step with those in `shouldRender`, as
      // an added code would take the review route.
      path: (context) =>
        hasCode(context, Code.ZERO_BALANCE)
          ? Screens.GUIDED_SERVICE_ISSUES_UPDATE_RENT
          : Screens.GUIDED_SERVICE_ISSUES_REVIEW_RENT,
      shouldRender: (context) =>
        hasCode(context, Code.BALANCE_TOO_HIGH, Code.BALANCE_TOO_LOW, Code.ZERO_BALANCE),
    },
    {
      id: 'relink-property',
      title: t('serviceIssueActions.relinkProperty'),
      subtext: t('serviceIssueActions.relinkPropertySubtext'),
      path: { pathname: Screens.RELINK_PROPERTY_SEARCH, params: { isServiceIssueFlow: 'true' } },
      // The code alone decides, and the path needs no data from the context, so this row can show
      // while payments are still loading.
      shouldRender: (context) => hasCode(context, Code.RELINK_PROPERTY),
    },
    {
      id: 'pay-membership-fee',
      title: t('serviceIssueActions.payMembershipFee'),
      subtext: t('serviceIssueActions.payMembershipFeeSubtext'),
      // Pays the membership fee's own payment, `mmfPaymentId`, and not the first payment used by
      // the rows above. The params also name the issue, since the same screen serves the failed
      // payment row.
      path: ({ paymentEligibility }) => ({
        pathname: Screens.MAKE_PAYMENT,
        params: {
          paymentId: paymentEligibility.mmfPaymentId,
          serviceIssueCode: 'MMF_FAILED',
          ...asServiceIssue,
        },
      }),
      shouldRender: (context) =>
        hasCode(context, Code.MMF_REQUIRED) && Boolean(context.paymentEligibility.mmfPaymentId),
    },
  ];

  // Read at call time, within the function, so a rebuilt table picks up the theme's current color.
  const color = getTheme().colors.tokens['base.onSurface'];
  const icon = actionIcon(OutlineExclamationTriangleIcon, { color });
  // The spread comes first, so the shared icon and style win over anything a single definition
  // might set.
  return actions.map((action) => ({ ...action, icon, style: 'warning' }));
}
