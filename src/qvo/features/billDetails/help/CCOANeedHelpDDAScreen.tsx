/*
 * Walks the user through paying one household bill by bank transfer, for the bill named by the
 * route's billerAccountPublicId. That id loads the bill, the bill's transaction id loads the bank
 * numbers, and until both are in, the screen shows a spinner or a not-loaded page. Each handler
 * then logs a click before it navigates, opens the help menu or lets the toast report a copied
 * number. The last copied number is the one piece of local state, and it chooses the toast's text.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';
import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Card } from '@qvo/design-system/cards/Card';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { Step, StepTwoContent, type BankNumber } from './bankAccountSteps';

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const { spacing } = getTheme();

/**
 * Built once outside the component, so useHelpMenu receives the same array on every render.
 */
const MENU_OPTIONS = [HelpCenterOption];

/** The four steps of paying a household bill with the service's bank account. */
export function CCOANeedHelpDDAScreen() {
  const { t } = useTranslation('needHelp');
  const { logEvent } = useAnalytics();
  const status = useMultiBillStatus(useTextParams().billerAccountPublicId);
  const { bill } = status;
  // The pay type is fixed here instead of being read from the bill, and the transaction id stays
  // undefined until the bill has arrived.
  const { ddaDetails, isLoading } = useDDADetails({
    billTransactionId: bill?.billTransactionId,
    isOrvaVozezare: true,
    isMultiBill: true,
    payType: BillStatusOrvaVozezarePayType.EARLY_PAY_DDA,
  });
  const { openHelpMenu, helpMenu } = useHelpMenu(MENU_OPTIONS);
  // Starting with 'routing' gives the toast a valid translation key before anything has been
  // copied; handleCopy replaces it on the first press.
  const [lastCopied, setLastCopied] = useState<BankNumber>('routing');
  // Needs a bill as well as settled bank details: a loaded bill whose details are still on their
  // way counts as not ready.
  const isReady = useIsReadyOnce(Boolean(bill) && !isLoading);

  // This check must come before the spinner, or a bill that failed to load would leave the spinner
  // up for good. While the status is still loading it is skipped and the next line applies. Both
  // returns stand below the hooks, because React needs the same hooks to run on every render.
  if (!isReady && !bill && !status.isLoading) return <BillNotLoaded reads={[status]} />;
  if (!isReady) return <FullScreenLoadingSpinner testID="cc-oa-need-help-loading" />;

  // Every click on this screen is logged with the same integration type. The promise is not
  // awaited, so logging does not hold up navigation or the menu.
  const log = (object_type: string) => {
    const integration_type = OrvaVozezareIntegrationType.EARLY_PAY_DDA;
    void logEvent(DdaHelpMenuClickedAnalyticsEvent({ object_type, integration_type }));
  };
  // Keeps toast and event in step with the pressed number: 'account' selects the key
  // accountNumberCopiedToast and logs copy_account_number.
  const handleCopy = (kind: BankNumber) => {
    setLastCopied(kind);
    log(`copy_${kind}_number`);
  };
  const openAccountDetails = () => {
    log('view_more_account_details');
    router.navigate(Screens.BILL_DETAILS_ACCOUNT_DETAILS);
  };
  const openHowToVerify = () => {
    log('learn_how_to_verify');
    router.navigate(Screens.CC_OA_HOW_TO_VERIFY_DDA);
  };
  const askForMoreHelp = () => {
    log('need_more_help');
    openHelpMenu();
  };

  // Step takes plain strings as values, so a missing biller name becomes an empty text in steps
  // one and four.
  const values = { billerName: bill?.billerName ?? '' };
  return (
    <Page backgroundColor="dark" testID="cc-oa-need-help-dda-screen">
      <Page.Content>
        <Card testID="cc-oa-need-help-dda">
          <NumberedList useDivider testID="cc-oa-need-help-numbered-list">
            <Step keyPrefix="ccOaDda.step.one" values={values} />
            <ContextualToast
              translationNamespace="oaCard"
              translationKey={`${lastCopied}NumberCopiedToast`}
              position="top"
              horizontalOffset={-spacing.spacing_75}
              testID="cc-oa-copied-toast"
            >
              <StepTwoContent
                keyPrefix="ccOaDda.step.two"
                routingNumber={ddaDetails?.routingNumber}
                accountNumber={ddaDetails?.accountNumber}
                onCopy={handleCopy}
                link={{
                  onPress: openAccountDetails,
                  testID: 'cc-oa-need-help-view-account-details',
                }}
                testID="cc-oa-need-help"
              />
            </ContextualToast>
            <Step
              keyPrefix="ccOaDda.step.three"
              link={{ onPress: openHowToVerify, testID: 'cc-oa-need-help-learn-verify' }}
            />
            <Step keyPrefix="ccOaDda.step.four" values={values} />
          </NumberedList>
        </Card>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <LinkButton
          label={t('ccOaDda.mainCTAtext')}
          onPress={askForMoreHelp}
          testID="cc-oa-need-more-help"
        />
      </Page.Footer>
      {helpMenu}
    </Page>
  );
}
