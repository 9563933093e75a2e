/*
 * Walks the user through paying rent in a portal by bank transfer, both during onboarding and
 * later from the bill. The bill status supplies the transaction id and pay type, which select the
 * bank details and label the click events. Onboarding changes the rest of the flow: the links lead
 * to onboarding's own screens, and neither the footer link nor the help menu is rendered. Content
 * stays behind a spinner until both the bill and the bank details have loaded.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Card } from '@qvo/design-system/cards/Card';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { useSwitchPaymentHelpMenu } from '../useSwitchPaymentHelpMenu';
import { Step, StepTwoContent } from './bankAccountSteps';

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;

/** The four steps of paying rent in a portal with the service's bank account. */
export function DDANeedHelpPage() {
  const { t } = useTranslation('needHelp');
  const { logEvent } = useAnalytics();
  const { isOnboarding } = useUserOnboardingFlow();
  // The onboarding screens come from a hook, unlike the fixed Screens, so the two link handlers
  // have to choose their target inside the component.
  const onboardingScreens = useOnboardingScreens();
  // During onboarding the previous page has already loaded the bill.
  const { billTransactionId, payType, isOrvaVozezare, isInitialLoading } =
    useBillStatus(!isOnboarding);
  // Depends on the bill status above: its transaction id, integration flag and pay type decide
  // which details are requested.
  const { ddaDetails, isLoading } = useDDADetails({ billTransactionId, isOrvaVozezare, payType });
  const { openHelpMenu, helpMenu } = useSwitchPaymentHelpMenu();

  // The event's integration type is worked out from the pay type together with a fallback, which
  // is STANDARD_DDA unless the caller passes DIRECT_INTEGRATION.
  const log = (object_type: string, fallback?: 'DIRECT_INTEGRATION') => {
    const integration_type = toIntegrationType(payType, fallback ?? 'STANDARD_DDA');
    void logEvent(DdaHelpMenuClickedAnalyticsEvent({ object_type, integration_type }));
  };
  // Leads to a different screen during onboarding, so that the user stays within that flow's own
  // screens. The verification link below makes the same choice.
  const openAccountDetails = () => {
    log('view_more_account_details');
    router.navigate(
      isOnboarding
        ? onboardingScreens.ONBOARDING_ORVA_VOZEZARE_DDA_ACCOUNT_DETAILS
        : Screens.BILL_DETAILS_ACCOUNT_DETAILS,
    );
  };
  const openHowToVerify = () => {
    log('learn_how_to_verify');
    router.navigate(
      isOnboarding
        ? onboardingScreens.ONBOARDING_ORVA_VOZEZARE_DDA_HOW_TO_VERIFY
        : Screens.HOW_TO_VERIFY_DDA,
    );
  };
  // The one click logged with the DIRECT_INTEGRATION fallback. It is reached from the footer link,
  // so it cannot happen during onboarding.
  const handleNeedMoreHelpPress = () => {
    log('need_more_help', 'DIRECT_INTEGRATION');
    openHelpMenu();
  };

  // The help menu is a sibling of BehindSpinner and not its child, so it is not part of what the
  // spinner covers. The footer link and the menu share the same onboarding condition and should
  // change together: a link without the menu would open nothing.
  return (
    <>
      <BehindSpinner isLoading={isInitialLoading || isLoading}>
        <Page>
          <Page.Content>
            <Card testID="dda-need-help">
              <NumberedList useDivider testID="dda-need-help-numbered-list">
                <Step keyPrefix="dda.step.one" />
                <StepTwoContent
                  keyPrefix="dda.step.two"
                  routingNumber={ddaDetails?.routingNumber}
                  accountNumber={ddaDetails?.accountNumber}
                  onCopy={(kind) => log(`copy_${kind}_number`)}
                  link={{ onPress: openAccountDetails, testID: 'dda-need-help-step-2-cta' }}
                  testID="dda-need-help-step-2"
                />
                <Step
                  keyPrefix="dda.step.three"
                  link={{ onPress: openHowToVerify, testID: 'dda-need-help-step-3-cta' }}
                />
                <Step keyPrefix="dda.step.four" />
              </NumberedList>
            </Card>
          </Page.Content>
          {isOnboarding ? null : (
            <Page.Footer backgroundColor="lighter">
              <LinkButton
                label={t('ddaToVC.mainCTAtext')}
                onPress={handleNeedMoreHelpPress}
                testID="oa-dda-vc-switch"
              />
            </Page.Footer>
          )}
        </Page>
      </BehindSpinner>
      {isOnboarding ? null : helpMenu}
    </>
  );
}
