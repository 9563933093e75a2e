/*
 * Lets the user settle a rent that differs from the estimate, in one of two modes. For an
 * early-pay bill out of range, the main button charges the first payment through
 * useEarlyPayCharge; otherwise it submits the amount through the bill overwrite and moves on to
 * the confirmation page. The hooks of both modes run on each render, and the service issue code
 * selects which reads, panels and buttons are used. The page content waits until the reads of the
 * current mode are in.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ServiceIssueEvent } from '@qvo/analytics/eventValues';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useBillDetails } from '@qvo/features/billDetails/useBillDetails';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { PaymentOverlay } from '@qvo/features/makePayment/PaymentOverlay';
import { RentTrackerContainer } from '@qvo/features/rentTracker/RentTrackerContainer';
import { useBillPayConfiguration } from '@qvo/features/serviceIssues/useBillPayConfiguration';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BottomContainer } from '../shared/BottomContainer';
import { useRentPreview, useTypedRent } from '../shared/rentPreviewParams';
import { useHandleBillOverwrite } from '../shared/useHandleBillOverwrite';
import { EarlyPayTracker } from './EarlyPayTracker';
import { PauseOrvaOption } from './PauseOrvaOption';
import { EarlyPayRentPanel, PostedRentPanel } from './RentPanels';
import { useEarlyPayCharge } from './useEarlyPayCharge';

const { stacks } = getTheme().spacing;
/**
 * Kept outside the component so the help menu receives the same array on each render.
 */
const HELP_OPTIONS = [HelpCenterOption, PauseOrvaOption];

/** Confirms this month's rent when it differs from the estimate. */
export function BalancePage() {
  const { t } = useTranslation('confirmRent');
  const { logEvent } = useAnalytics();
  const typedRent = useTypedRent();
  const bill = useBillStatus();
  const details = useBillDetails();
  const { billPayConfiguration, isBillConfigLoading } = useBillPayConfiguration();
  const payments = useRentPreview();
  // These reads do double duty: the overwrite handler receives them, and in overwrite mode the
  // page waits for them before showing an amount to confirm.
  const overwriteTerms = [bill, payments];
  const overwrite = useHandleBillOverwrite(overwriteTerms);
  const earlyPay = useEarlyPayCharge();
  const { openHelpMenu, helpMenu } = useHelpMenu(HELP_OPTIONS);
  const isEarlyPay = bill.serviceIssueCode === BillStatusServiceIssueCode.EARLY_PAY_OUT_OF_RANGE;
  // Each mode waits for its own reads. A failed card read, for instance, holds back the early-pay
  // page but not an overwrite.
  const unread = getUnread(...(isEarlyPay ? earlyPay.terms : overwriteTerms));
  // The configuration is awaited too, because canOverwrite depends on it and the second button
  // would otherwise change under the user's finger.
  const isReady = useIsReadyOnce(
    unread.length === 0 && !bill.isLoading && !details.isLoading && !isBillConfigLoading,
  );

  // A rent typed on the update page outranks the posted balance: 150000 typed over a balance of
  // 140000 shows and submits 150000. The early-pay button does not use this value but
  // earlyPay.amount.
  const amount = typedRent ?? bill.balanceAmount;
  // Permission in one direction is enough to offer the update button; which amounts are then
  // allowed is not decided here.
  const canOverwrite =
    billPayConfiguration?.canOverwriteToHigherAmount ||
    billPayConfiguration?.canOverwriteToLowerAmount;

  // The promise is dropped on purpose, so navigation and payment do not wait for analytics.
  const log = (objectType: string) =>
    void logEvent(Analytics.Events.CONFIRM_RENT_AMOUNT_CLICKED, { object_type: objectType });
  const logConfirm = () => log(ServiceIssueEvent.CONFIRM_RENT);

  // Submits the same amount that the button label shows. The first payment comes from the rent
  // preview and is undefined if the preview has no down payment.
  const confirmRent = () =>
    void overwrite.handleConfirmBillOverwrite({
      amount,
      firstPayment: payments.downPayment?.totalAmountCents,
      onSubmit: logConfirm,
      onSuccess: () => {
        // Also on top of another page: whoever has left this one may have been charged.
        router.push({
          pathname: Screens.SERVICE_ISSUES_RENT_CONFIRMED,
          params: { rentAmount: String(amount) },
        });
      },
    });

  // The label and the charge read the same earlyPay object, so the amount on the button is the one
  // charged, enforced membership fees included.
  const earlyPayButtons = {
    primaryButton: {
      label: t('confirmRentButtonEarlyPay', { amount: formatDollarAmount(earlyPay.amount) }),
      // The click is logged from inside charge, after it has found an amount to pay; a tap that
      // finds nothing owed is not logged as a confirmation.
      onPress: () => earlyPay.charge(logConfirm),
      testID: 'confirm-rent-early-pay-button',
    },
    secondaryButton: {
      label: t('dontUseOrvaButtonEarlyPay'),
      onPress: () => router.push(Screens.SERVICE_ISSUES_DONT_USE_ORVA),
      testID: 'dont-use-orva-early-pay-button',
    },
  };
  // The second button depends on the configuration: it opens the update page where the rent may be
  // changed, and the help menu where it may not.
  const overwriteButtons = {
    primaryButton: {
      label: t('confirmButton', { amount: formatDollarAmount(amount) }),
      onPress: confirmRent,
      testID: 'confirm-rent-confirm-button',
    },
    secondaryButton: canOverwrite
      ? {
          label: t('updateRentButton'),
          onPress: () => {
            log(ServiceIssueEvent.UPDATE_CTA);
            router.push(Screens.SERVICE_ISSUES_UPDATE_RENT);
          },
          testID: 'confirm-rent-update-button',
        }
      : {
          label: t('somethingLooksWrongButton'),
          onPress: () => {
            log(ServiceIssueEvent.SOMETHING_WRONG);
            openHelpMenu();
          },
          testID: 'something-looks-wrong-button',
        },
  };

  // The help menu and the payment overlay sit outside the readiness check, so they stay mounted
  // even when the page gives way to PageNotLoaded. The footer counts the early-pay loading state
  // just in that mode, since those reads do not matter to an overwrite.
  return (
    <>
      {isReady ? (
        <Page backgroundColor="lighter" stickyFooter>
          <Page.Content testID="confirm-rent-content">
            <Stack space={stacks.spacing_150}>
              <LargeHeading
                title={t('headerTitle')}
                subtitle={typedRent ? undefined : t(isEarlyPay ? 'subtitleEarlyPay' : 'subtitle')}
              />
              {isEarlyPay ? (
                <>
                  <EarlyPayRentPanel />
                  <EarlyPayTracker earlyPay={earlyPay} />
                </>
              ) : (
                <>
                  <PostedRentPanel amount={amount} isEdited={typedRent !== undefined} />
                  <RentTrackerContainer
                    schedule={payments.payments}
                    overrideAmount={amount}
                    showEstimatedAmount
                    testID="confirm-rent-payment-tracker"
                  />
                </>
              )}
            </Stack>
          </Page.Content>
          <Page.Footer>
            <BottomContainer
              {...(isEarlyPay ? earlyPayButtons : overwriteButtons)}
              isLinkButton={isEarlyPay || !canOverwrite}
              isLoading={
                overwrite.isLoading || earlyPay.runner.isBusy || (isEarlyPay && earlyPay.isLoading)
              }
              backgroundColor="tokens.surface.default"
              testID="confirm-rent-bottom-container"
            />
          </Page.Footer>
        </Page>
      ) : (
        <PageNotLoaded reads={unread} />
      )}
      {helpMenu}
      <PaymentOverlay runner={earlyPay.runner} />
    </>
  );
}
