/*
 * Lets the customer check the bill found at the provider and turns it into an offer. The name,
 * balance and due date shown come from the route, while the bill that is read for the account only
 * supplies the logo. The hook below finds the account for the current category and does the work
 * behind the button: it checks the balance, starts the offer, refreshes the account and completes
 * the step. When one of these fails, the customer stays here with an error modal.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  BuildingIcon,
  CalendarIcon,
  CurrencyDollarIcon,
  SpotBillFullCheckImage,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { BillerImage } from '@qvo/features/bills/BillerImage';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useInitiateOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { formatLocalDate } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';

import { DetailRow } from '../shared/DetailRow';
import { StepHeading } from '../shared/StepHeading';

const { CcBillPullBillConfirmationClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

const logger = getLogger('BillConfirmationPage');

/** Shows the bill that was found at the provider, and starts the offer for it. */
export function BillConfirmationPage() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'confirmation' });
  const { billerName = '', balance, dueDate } = useTextParams();
  // The balance is handed over as the route's raw text; the hook does its own check before it is
  // used as an amount.
  const { billerAccountPublicId, confirm, isBusy } = useConfirmBill(balance);
  const { bill } = useMultiBillStatus(billerAccountPublicId, { alone: true });
  // Both IDs are undefined until the bill is there, so the logo may come after the rest of the
  // page.
  const { iconRound40 } = useBillerImageUrls(bill?.billerId, bill?.aggregateId);

  // A missing balance or date gets a text of its own instead of an empty tile. The balance is
  // still a string here, so '0' counts as present and is formatted. Each testID also serves as the
  // React key and must stay unique.
  const rows = [
    { testID: 'provider-tile', Icon: BuildingIcon, label: t('provider'), value: billerName },
    {
      testID: 'current-balance-tile',
      Icon: CurrencyDollarIcon,
      label: t('currentBalance'),
      value: balance ? formatDollarAmount(balance) : t('currentBalanceNotAvailable'),
    },
    {
      testID: 'due-date-tile',
      Icon: CalendarIcon,
      label: t('dueDate'),
      value: formatLocalDate(dueDate, false) || t('dueDateNotAvailable'),
    },
  ];

  return (
    <Page>
      <Page.Content gap={6}>
        <StepHeading
          image={
            <Box direction="row" alignY="center">
              <Box marginRight={-4} style={styles.logo}>
                <BillerImage imageUrl={iconRound40} size={72} testID="provider-badge-icon" />
              </Box>
              <SpotBillFullCheckImage />
            </Box>
          }
          title={t('header')}
          subtitle={t('subheader', { providerName: billerName })}
        />
        <StackCard testID="confirmation-stack-card">
          {rows.map(({ value, ...row }) => (
            <StackCard.Tile key={row.testID}>
              <DetailRow {...row}>{value}</DetailRow>
            </StackCard.Tile>
          ))}
        </StackCard>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('continueCta')}
          loading={isBusy}
          onPress={confirm}
          testID="continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

/**
 * Returns the account along with the action, so that the page reads the bill of the same account
 * the offer is started for.
 */
function useConfirmBill(balance: string | undefined) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { completeStep } = useOnboardingNavigation();
  const { categoryType } = useProduct();
  const { multiBillProductConnections, refetch: refetchAccount } = useMultiBillAccount();
  const { mutateAsync: initiateOffer } = useInitiateOffer();
  const { isBusy, run } = useBusyUntilAway();

  // Takes the first connection of the current category. It is undefined when there is none, or
  // when the connection has no biller account yet; confirm then stops with the error modal.
  const billerAccountPublicId = Object.values(multiBillProductConnections).find(
    (connection) => connection?.categoryType === categoryType,
  )?.billerConnection?.billerAccountPublicId;

  // The callback returns true once the step is completed and false after each failure, which tells
  // run how the attempt ended.
  const confirm = () =>
    run(async () => {
      // Logged before the checks, so a press that ends in an error counts as a click too. It is
      // not awaited and does not delay the offer.
      void logEvent(CcBillPullBillConfirmationClickedAnalyticsEvent({ object_name: 'continue' }));
      // The balance comes from the route, and so possibly from an outside link.
      const estimatedBillAmountCent = /^\d+$/.test(balance ?? '')
        ? readNumberParam(balance)
        : undefined;
      // Only plain digits get this far as an amount in cents: '12050' passes, while '-5', '120.50'
      // and a missing balance are undefined. An amount of 0 is falsy and stops here as well,
      // before any request is made.
      if (!billerAccountPublicId || !estimatedBillAmountCent) {
        openErrorModal();
        return false;
      }
      // The order matters: the offer must exist before the account is refetched, and the account
      // must be fresh before the step is completed and the sign-up moves on.
      try {
        await initiateOffer({
          data: { estimatedBillAmountCent, categoryType, billerAccountPublicId },
        });
        // By default a refetch resolves even when it failed. With throwOnError a failure reaches
        // the catch, instead of the sign-up going on with the account as it was before the offer.
        await refetchAccount({ throwOnError: true });
        await completeStep(OnboardingStepStep.ESTIMATE_RENT);
        return true;
      } catch (error) {
        logger.error('Failed to initiate offer:', undefined, error);
        openErrorModal();
        return false;
      }
    });

  return { billerAccountPublicId, confirm, isBusy };
}

/**
 * The negative margin pulls the next image over the logo's edge, and later siblings are drawn on
 * top. The zIndex keeps the logo in front.
 */
const styles = StyleSheet.create({ logo: { zIndex: 1 } });
