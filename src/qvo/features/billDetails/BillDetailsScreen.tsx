/*
 * Lays out the bill page: the balance with its breakdown, the payment tracker, the property and,
 * for some accounts, a help button in the footer. The screen waits for the first load, then hands
 * the status template to RentBalance, which reads a second template for the card and picks one of
 * two bodies. Pulling down refetches the queries and has its own indicator, separate from the
 * loading flags of the bill. HelpButton leads to the card help or the bank account help, depending
 * on how the bill is paid.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useHomeRentStatusCardExperiment } from '@qvo/experimentation/eligibility/useHomeRentStatusCardExperiment';
import { OACardThemes } from '@qvo/features/bills/OACardThemes';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useShouldShowHelpButton } from '@qvo/features/bills/useShouldShowHelpButton';
import { BillStatus } from '@qvo/features/home/BillStatus';
import { BillStatusContent } from '@qvo/features/home/BillStatusContent';
import { useBillStatusTemplate } from '@qvo/features/home/useBillStatusTemplate';
import { useOACardTemplate } from '@qvo/features/home/useOACardTemplate';
import { RentTrackerContainer } from '@qvo/features/rentTracker/RentTrackerContainer';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { hasFailed } from '@qvo/providers/api/reads';
import { BillStatusProvider } from '@qvo/providers/billStatus/BillStatusProvider';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BillBreakdown } from './BillBreakdown';
import { PropertyDetails } from './PropertyDetails';

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const { stacks } = getTheme().spacing;

/** The rent bill of the month selected on home: status, line items, payment steps and property. */
export function BillDetailsScreen() {
  const account = useAccount();
  const bill = useBillStatus();
  // Supplies the texts and balance for RentBalance, and its unread reads decide whether the error
  // page replaces the whole screen.
  const rent = useBillStatusTemplate(Screens.BILL_DETAILS);
  const { refetch, isRefetching } = useRefetchQueries();
  // The account may not have an id yet, and the help button hook below has to be called
  // regardless, hence the default.
  const { billerAccountPublicId = '', billerAddress } = account;
  const { shouldShowHelpButton } = useShouldShowHelpButton({ billerAccountPublicId });
  // Follows isInitialLoading, whereas the small spinner inside the page follows isLoading. The
  // first covers the whole screen, the second leaves the content in place.
  const isReady = useIsReadyOnce(!bill.isInitialLoading);

  // Must stay below the hook calls above, because returning between hooks would change their order
  // from one render to the next.
  if (!isReady) return <FullScreenLoadingSpinner testID="bill-details-loading" />;

  // A month that the user steps to loads below the one that is shown.
  if (hasFailed(rent.unread)) return <PageNotLoaded reads={rent.unread} />;

  // Either part is enough: a city without a street still shows the property, while a state and zip
  // code alone do not. A bill with isOrvaVozezare set leaves the section out even when there is an
  // address.
  const hasAddress = Boolean(billerAddress.streetAddress || billerAddress.city);
  return (
    <Page backgroundColor="lighter" onRefresh={() => void refetch()} refreshing={isRefetching}>
      <Page.Content paddingX={stacks.spacing_150} paddingBottom={stacks.spacing_150}>
        {bill.isLoading ? (
          <Box alignX="center" paddingBottom={stacks.spacing_150} testID="bill-details-loading">
            <LoadingSpinner size="sm" color="light" />
          </Box>
        ) : null}
        <Stack space={stacks.spacing_150} divider={<Divider />}>
          <RentBalance rent={rent} />
          <RentTrackerContainer renderWithoutCard testID="payment-tracker" />
          {!bill.isOrvaVozezare && hasAddress ? (
            <PropertyDetails
              propertyName={account.billerName ?? ''}
              propertyContact={account.billerContactName}
              billerAddress={billerAddress}
              renderWithoutCard
              testID="property-details"
            />
          ) : null}
        </Stack>
      </Page.Content>
      {shouldShowHelpButton ? (
        <Page.Footer backgroundColor="lighter" shadow>
          <HelpButton payType={bill.payType} />
        </Page.Footer>
      ) : null}
    </Page>
  );
}

/**
 * Draws the balance from the rent template and fills it according to isOrvaVozezare. If that is
 * set, the content comes from the card template; if not, the line items appear, followed by the
 * status from the rent template. Both bodies sit in the same BillStatusProvider.
 */
function RentBalance({ rent }: { rent: ReturnType<typeof useBillStatusTemplate> }) {
  const { billTransactionId = '' } = useBillStatus();
  // Read for both kinds of bill, as a hook cannot be skipped. Outside the isOrvaVozezare branch
  // only its pay type is used, and inside it each field that may be missing, apart from the icon,
  // has a fallback.
  const card = useOACardTemplate();
  // The treatment drops the description by passing no key for it. This affects only the branch
  // with the line items.
  const { isTreatment } = useHomeRentStatusCardExperiment();

  const { isOrvaVozezare, translationKeys } = rent;
  // A description meant for this page wins over the general one. If the template has neither, or
  // no keys at all, the result is undefined and no description key is passed on.
  const descriptionKey =
    translationKeys?.statusDescriptionBillDetails ?? translationKeys?.statusDescription;
  return (
    <BillStatusProvider payType={card.context?.payType} billTransactionId={billTransactionId}>
      <BillStatus
        balance={rent.balance}
        translationKeys={translationKeys}
        translationNamespace={rent.translationNamespace}
        translationOptions={rent.translationOptions ?? {}}
        statusTranslationKey={rent.statusTranslationKey}
        inline={isOrvaVozezare}
        renderWithoutCard
        testID="rent-balance"
      >
        {isOrvaVozezare ? (
          <BillStatusContent
            isOrvaVozezare
            translationKeys={card.translationKeys ?? {}}
            translationNamespace={card.translationNamespace ?? 'oaCard'}
            translationOptions={card.translationOptions ?? {}}
            theme={card.theme ?? OACardThemes.DEFAULT}
            Icon={card.icon}
            showHeader={false}
          />
        ) : (
          <>
            <BillBreakdown testID="rent-balance-details" />
            <BillStatusContent
              isOrvaVozezare={false}
              translationKeys={{}}
              statusDescriptionKey={isTreatment ? undefined : descriptionKey}
              translationNamespace={rent.translationNamespace ?? 'bill'}
              translationOptions={rent.translationOptions ?? {}}
              statusColor={rent.statusColor}
            />
          </>
        )}
      </BillStatus>
    </BillStatusProvider>
  );
}

function HelpButton({ payType }: { payType?: string }) {
  const { t } = useTranslation('bill');
  const { logEvent } = useAnalytics();
  // Chooses both the label and the destination, so the two must change together. VIRTUAL_CARD
  // gives needHelpVC and NEED_HELP_VC; another pay type, or none, gives the bank account pair.
  const isCard = payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;

  const openHelp = () => {
    // Not awaited, so that opening the help does not wait for the event to be logged.
    void logEvent(
      DdaHelpMenuClickedAnalyticsEvent({
        object_type: 'need_help_setting_up',
        integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
      }),
    );
    router.navigate(isCard ? Screens.NEED_HELP_VC : Screens.NEED_HELP_DDA);
  };

  return (
    <LinkButton
      label={t(isCard ? 'needHelpVC' : 'needHelpDDA')}
      onPress={openHelp}
      testID="need-help-button"
    />
  );
}
