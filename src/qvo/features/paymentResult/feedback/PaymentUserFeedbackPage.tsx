/*
 * Shows the outcome of a payment and the ways to leave the page. Route params are parsed first,
 * then combined with the bill, the customer and the default card to choose the texts. The autopay
 * choice is handed to the exit hook, which drives the main button, its busy state and which
 * success modal is open. If the texts have no body and the params name another route, the page
 * refreshes the payments and redirects instead of rendering.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { Redirect } from '@qvo/navigation/Redirect';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useHeldValue } from '@qvo/utils/useHeldValue';

import { getFeedbackContent } from './feedbackContent';
import { payRemainingFees } from './feedbackRouting';
import { CCOAPaymentSuccessModal, OAPaymentSuccessModal } from './OAPaymentSuccessModal';
import {
  readPaymentFeedback,
  type PaymentFeedback,
  type PaymentFeedbackParams,
} from './readPaymentFeedback';
import { RentAutopayCardWithInfo } from './RentAutopayCardWithInfo';
import { UpdateRentCard } from './UpdateRentCard';
import { useAutopayOptIn } from './useAutopayOptIn';
import { useFeedbackExit } from './useFeedbackExit';
import { useFeedbackViewEvents } from './useFeedbackViewEvents';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;

const ICON_SIZE = 64;

/**
 * Details of the card that came with the route win over those of the default card, which may be a
 * different one. `readPaymentFeedback` turns empty params into undefined, so `??` falls through
 * for them as well. What is still missing becomes an empty string, because the texts expect
 * strings.
 */
function useFeedbackContent(params: PaymentFeedback) {
  const { t } = useTranslation('paymentResponses');
  const { customer } = useAccount();
  const { defaultCard: card } = useCards();
  return getFeedbackContent(t, params, {
    cardBrand:
      params.cardBrand ?? getCardBrandDisplayText(card?.brandDisplayText, card?.brand) ?? '',
    cardType: params.cardType ?? card?.cardType ?? '',
    cardMask: params.cardMask ?? card?.cardMask ?? '',
    emailAddress: customer?.email ?? '',
  });
}

/**
 * Reminds the payer of the most recent unpaid membership fee. The page mounts it only after a
 * successful down payment that came from fee enforcement, so the fee hook does not run for other
 * results.
 */
function MembershipFeeNudge() {
  const { t } = useTranslation('paymentResponses');
  const { shouldHandleMmfEncouragement, mostRecentUnpaidMmf: fee } = useMmfEnforcement();
  if (!shouldHandleMmfEncouragement || !fee) return null;
  return (
    <NudgeBanner intent={NudgeBannerIntent.WARNING} testID="nudge-banner-mmf-encouragement">
      {t('success.mmfEncouragementNudge', { mmfAmount: formatDollarAmount(fee.baseAmountCents) })}
    </NudgeBanner>
  );
}

/** How a payment ended: a success, a partial success or a failure with its code. */
export function PaymentUserFeedbackPage(routeParams: PaymentFeedbackParams) {
  const { t } = useTranslation('paymentResponses');
  // Everything below works with these parsed values. The raw params hold flags as text, where even
  // 'false' would count as true.
  const params = readPaymentFeedback(routeParams);
  // `rentAmount` is in cents and goes unformatted to the success modals, which format it
  // themselves.
  const { errorCode, backgroundColor, rentAmount, ccoaPayType } = params;
  const latestBill = useBillStatus();
  // The payment refetches the bill, and the page still speaks of the one that was paid.
  const bill = useHeldValue(latestBill, latestBill.data !== undefined);
  // Taken from the held bill and not from `latestBill`, so a refetch cannot swap the pay type
  // under a success modal that is about to open or already open.
  const { serviceIssueCode, isOrvaVozezare, payType } = bill;
  const content = useFeedbackContent(params);
  // Called before the exit hook, which needs its accept handler.
  const autopay = useAutopayOptIn(params);
  // The opt-in handler is passed in so that leaving the page and accepting autopay run from the
  // same button press.
  const exit = useFeedbackExit(params, bill, autopay.handleAutopayOptIn);
  useFeedbackViewEvents(params);

  // Set only when there is no body to show. `getFeedbackContent` leaves the body undefined just
  // for a failure whose flow variant has no text, so a success does not redirect this way.
  const unsupportedRoute = content.body ? undefined : params.redirectOnUnsupportedSubkey;
  // Taken out of `exit` so the effect can depend on the function alone and not on the whole
  // object.
  const { refreshPayments } = exit;
  useEffect(() => {
    // The main button, which refreshes after a failure, is never shown on this path.
    if (unsupportedRoute) void refreshPayments();
  }, [unsupportedRoute, refreshPayments]);
  // Comes after all the hooks, which must run on each render. The effect above still fires, since
  // React runs effects after this result is committed.
  if (unsupportedRoute) return <Redirect href={unsupportedRoute} />;

  // App links appear only with a failure, and only when the route asked for them.
  const showsAppLinks = Boolean(errorCode) && params.showEmbedAppNudge;
  // Either source is enough: the route param describes the payment just made, while the issue code
  // comes from the held bill.
  const isRentOutOfRange =
    params.isEarlyPayOutOfRange ||
    serviceIssueCode === BillStatusServiceIssueCode.EARLY_PAY_OUT_OF_RANGE;
  // The choice is taken at the press of the main button, so the switch must not change after it.
  const setAutopay = (isOn: boolean) => !exit.isBusy && autopay.setIsOn(isOn);
  // Used only when the content has a primary label, which at present is the partial success with
  // the code `MMF_ONLY`.
  const onPressPrimaryCta = () => payRemainingFees(params);
  // With the app links on screen, both footer buttons are drawn as links.
  const Cta = showsAppLinks ? LinkButton : Button;
  // Shared by both footer buttons, so neither can start a second action while the page is leaving
  // or an autopay agreement is being accepted.
  const ctaState = { loading: exit.isBusy, disabled: autopay.isAccepting };

  // Each success modal needs a success with a rent amount, and a pay type from its own source: the
  // held bill for rent, the route params for a household bill. Both may be mounted together, but
  // `successModal` holds one value, so at most one is visible. When a primary button exists, the
  // usual exit button below it turns secondary.
  return (
    <Page backgroundColor={backgroundColor} testID="payment-user-feedback-page">
      <Page.Content fillHeight>
        <Stack
          sizing="fluid"
          alignY="center"
          space={stacks.spacing_100}
          paddingY={stacks.spacing_150}
        >
          <Box alignX="center">
            <UserFeedbackIcon type={content.type} size={ICON_SIZE} />
          </Box>
          <Typography type="page.title" align="center">
            {content.title}
          </Typography>
          <SessionReplayMaskAll>
            <Typography align="center">{content.body}</Typography>
          </SessionReplayMaskAll>
          {!errorCode && params.isDownPayment && params.fromMmfEnforcement && (
            <MembershipFeeNudge />
          )}
          {showsAppLinks && (
            <AppStoreLinks
              message={t('appDownload')}
              pageName="payment-user-feedback"
              backgroundColor={tokens['surface.callout']}
            />
          )}
        </Stack>
        <Stack space={stacks.spacing_100}>
          {autopay.isOffered && (
            <RentAutopayCardWithInfo toggleStatus={autopay.isOn} setToggle={setAutopay} />
          )}
          {isRentOutOfRange && <UpdateRentCard />}
        </Stack>
        {!errorCode && rentAmount && isOrvaVozezare && payType ? (
          <OAPaymentSuccessModal
            testID="oa-payment-success-modal"
            visible={exit.successModal === 'rent'}
            onClose={exit.closeSuccessModal}
            fullPaymentAmount={rentAmount}
            payType={payType}
          />
        ) : null}
        {!errorCode && rentAmount && ccoaPayType ? (
          <CCOAPaymentSuccessModal
            testID="ccoa-payment-success-modal"
            visible={exit.successModal === 'bill'}
            onClose={exit.closeSuccessModal}
            fullPaymentAmount={rentAmount}
            payType={ccoaPayType}
            billerAccountPublicId={params.ccoaBillerAccountPublicId}
          />
        ) : null}
      </Page.Content>
      <Page.Footer backgroundColor={backgroundColor} gap={stacks.spacing_75}>
        {content.primaryCtaLabel ? (
          <Cta
            {...ctaState}
            label={content.primaryCtaLabel}
            onPress={onPressPrimaryCta}
            testID="payment-user-feedback-page-primary-cta"
          />
        ) : null}
        <Cta
          {...ctaState}
          color={content.primaryCtaLabel ? 'secondary' : undefined}
          label={content.ctaLabel}
          onPress={exit.onPress}
          testID="payment-user-feedback-page-cta"
        />
      </Page.Footer>
    </Page>
  );
}
