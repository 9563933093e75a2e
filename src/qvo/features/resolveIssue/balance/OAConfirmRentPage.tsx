/*
 * Shows how the actual rent compares with the estimate and what that does to the month's payments.
 * The balances come from the bill status and go straight to the breakdown, while the tracker below
 * is given no schedule or override amount. Nothing is submitted here: one button leads to the page
 * for changing the estimated rent, the other opens the help menu, and both log the tap first.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OAConfirmRentType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { RentDifferenceBreakdown } from '@qvo/features/rentTracker/RentDifferenceBreakdown';
import { RentTrackerContainer } from '@qvo/features/rentTracker/RentTrackerContainer';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

const { stacks } = getTheme().spacing;
/**
 * Holds the help center alone; the option that cancels the bill is not offered from this page.
 * Defined once so the array keeps its identity between renders.
 */
const HELP_OPTIONS = [HelpCenterOption];

/** Explains how this month's payments changed after the property charged another rent than estimated. */
export function OAConfirmRentPage() {
  const { t } = useTranslation('oaConfirmRent');
  const { logEvent } = useAnalytics();
  const { offerId } = useAccount();
  // The page has no loading state of its own and passes these balances on as they arrive.
  const { actualBalance, estimatedBalance } = useBillStatus();
  const { openHelpMenu, helpMenu } = useHelpMenu(HELP_OPTIONS);

  // Fire and forget: the handlers below go on without waiting for the event to be sent.
  const log = (objectName: string) =>
    void logEvent(Analytics.Events.OA_CONFIRM_RENT_CLICKED, { object_name: objectName });
  // The update page needs the offer id to know which offer to change. It is also told to go home
  // after a successful change, so the user does not land back on this explanation.
  const changeEstimate = () => {
    log(OAConfirmRentType.CHANGE_ESTIMATED_RENT);
    router.push({
      pathname: Screens.UPDATE_OFFER_RENT_AMOUNT,
      params: { offerId, redirectOnSuccessRoute: Screens.HOME },
    });
  };
  const askForHelp = () => {
    log(OAConfirmRentType.AMOUNT_NOT_RECOGNIZED);
    openHelpMenu();
  };

  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <LargeHeading title={t('header')} subtitle={t('body')} />
          <RentDifferenceBreakdown
            actualBalance={actualBalance}
            estimatedBalance={estimatedBalance}
            estimatedLabel={t('estimatedRentLabel')}
          />
          <RentTrackerContainer
            header={t('rentTrackerHeader')}
            useCompletedCopy
            showEstimatedAmount
            testID="oa-confirm-rent-payment-tracker"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_50}>
          <Button
            label={t('cta')}
            color="secondary"
            onPress={changeEstimate}
            testID="oa-confirm-rent-cta"
          />
          <LinkButton
            label={t('secondaryCta')}
            onPress={askForHelp}
            testID="oa-confirm-rent-secondary-cta"
          />
        </Stack>
      </Page.Footer>
      {helpMenu}
    </Page>
  );
}
