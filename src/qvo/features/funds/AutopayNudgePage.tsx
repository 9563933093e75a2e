/*
 * Offers to turn on rent autopay right after a deposit. Accepting calls `turnOnAutopay` and leaves
 * only if that succeeds; an exception opens an error modal and keeps the page open. Closing, going
 * back and declining all end in the same `leave`, which returns to the payment methods.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Stack as RouteStack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CalendarSpotImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { useTurnOnAutopay } from './addFunds/useTurnOnAutopay';
import { getPaymentMethodsRoute } from './getPaymentMethodsRoute';

const { AutopayNudgeNotNowClickedAnalyticsEvent, AutopayNudgeTurnOnClickedAnalyticsEvent } =
  AnalyticsV2.RentAutopayEvents;

const { stacks } = getTheme().spacing;

/** After a deposit, asks a user who pays by hand to turn rent autopay on. */
function AutopayNudgePage() {
  const { t } = useTranslation('autopayNudge');
  const { logEvent } = useAnalytics();
  const { fromSettings } = useTextParams();
  // The agreement may be undefined, in which case pressing its link in the disclaimer does
  // nothing.
  const { autopayAgreement, canTurnOn, turnOnAutopay } = useTurnOnAutopay();
  const { modalRef, openModal, closeModal } = useModalRef();
  const { isBusy, run } = useBusyUntilAway();
  const navigateWhenFocused = useNavigateWhenFocused();

  // `dismissTo` goes back to the payment methods if they are already in the stack, instead of
  // putting a second copy on top.
  const leave = () => router.dismissTo(getPaymentMethodsRoute(fromSettings));
  useHardwareBack(leave);

  // Returns true only when the page is about to be left. Each false means that the user stays and
  // can press the button again.
  const handleTurnOnAutopay = () =>
    run(async () => {
      // Logging is not awaited, so a slow or failing event does not hold up the request.
      void logEvent(AutopayNudgeTurnOnClickedAnalyticsEvent());
      try {
        // There are two ways of not succeeding. A falsy result just stays on the page without a
        // message, while a thrown error goes to the catch below and opens the modal.
        if (!(await turnOnAutopay())) return false;
      } catch {
        openModal();
        return false;
      }
      // Another screen may have come to the front while the request was running, so leaving is
      // handed to `navigateWhenFocused` and not called directly.
      navigateWhenFocused(leave);
      return true;
    });

  // Unlike turning on, this needs no request and leaves at once. Its button is disabled while a
  // turn-on is running, so the two cannot overlap through the buttons.
  const handleNotNow = () => {
    void logEvent(AutopayNudgeNotNowClickedAnalyticsEvent());
    leave();
  };

  // The header's close button is given `leave` as well; a plain back step could end on a different
  // screen from the other exits. Turning on stays disabled until `canTurnOn`, whereas declining is
  // possible from the start. Closing the error modal does not navigate, which leaves room for
  // another try.
  return (
    <Page backgroundColor="lighter" testID="autopay-nudge">
      <RouteStack.Screen
        options={{ headerLeft: () => renderCloseHeader({ canGoBack: true, onClose: leave }) }}
      />
      <Page.Content fillHeight alignY="center">
        <Surface radius="lg" padding={stacks.spacing_100} gap={stacks.spacing_100} alignX="center">
          <CalendarSpotImage width={100} height={100} />
          <Typography type="hero.md" align="center">
            {t('afterAddFunds.headline')}
          </Typography>
          <Typography align="center">
            <Trans
              t={t}
              i18nKey="afterAddFunds.body"
              components={{ bold: <Typography type="body.bold" /> }}
            />
          </Typography>
        </Surface>
      </Page.Content>
      <Page.Footer gap={stacks.spacing_75}>
        <Typography type="body.sm" color="tokens.text.subdued">
          <Trans
            t={t}
            i18nKey="afterAddFunds.disclaimer"
            components={{
              styledLink: (
                <LinkText inline type="body.sm" onPress={() => autopayAgreement?.onPress()} />
              ),
            }}
          />
        </Typography>
        <Button
          label={t('afterAddFunds.turnOnCta')}
          loading={isBusy}
          disabled={!canTurnOn}
          testID="turn-on-autopay"
          onPress={handleTurnOnAutopay}
        />
        <Button
          color="secondary"
          label={t('afterAddFunds.notNowCta')}
          disabled={isBusy}
          onPress={handleNotNow}
        />
      </Page.Footer>
      <UserFeedbackModal
        ref={modalRef}
        type="warning"
        title={t('modal.unknownErrorTitle')}
        message={t('modal.unknownErrorMessage')}
        messageAlign="center"
        ctaText={t('errorModalButton')}
        closeModal={closeModal}
      />
    </Page>
  );
}

export const AutopayNudge = () => <AutopayNudgePage />;
