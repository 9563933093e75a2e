/*
 * Tells the user that the rent was updated and, on the way out, can store that rent as the offer's
 * estimated bill amount. The toggle changes only local state and logs; the write happens when the
 * footer button runs finish. The boolean that finish returns tells useBusyUntilAway whether the
 * page is leaving. A failed save therefore keeps the user here with an error modal, and the button
 * can be pressed again.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ArrowPathRoundedSquareIcon, RentBillRippedImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { ToggleCard } from '@qvo/design-system/cards/ToggleCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useUpdateOffer } from '@qvo/features/offer/useUpdateOffer';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useTypedRent } from '../shared/rentPreviewParams';
import { useGuidedEvents } from './useGuidedEvents';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;
const {
  RentUpdatedSuccessContinueCtaClickedAnalyticsEvent,
  RentUpdatedSuccessUpdateToggleClickedAnalyticsEvent,
  RentUpdatedUpdateOfferFailureAnalyticsEvent,
  RentUpdatedUpdateOfferSuccessAnalyticsEvent,
} = AnalyticsV2.GuidedServiceIssueEvents;
const IMAGE_SIZE = { width: 71, height: 89 };

/** Ends the guided flow, and offers to keep the new rent as the estimate for future months. */
export function GuidedServiceIssueRentUpdatedSuccessPage() {
  const { t } = useTranslation('guidedServiceIssue');
  const { openErrorModal } = useCommonModal();
  // This is the amount that the confirm page passes as a route param. That page sends none when no
  // rent was typed, and saveEstimate then uses the bill's balance.
  const rentAmount = useTypedRent();
  const { offerId } = useAccount();
  // The query is held back until the account supplies an offerId, so no request goes out without
  // one.
  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const bill = useBillStatus();
  const { log, isLoading } = useGuidedEvents();
  const { updateOffer } = useUpdateOffer();
  const { isBusy, run } = useBusyUntilAway();
  // Starts off, so a user who never touches the toggle leaves the estimate as it was.
  const [keepsEstimate, setKeepsEstimate] = useState(false);
  const isReady = useIsReadyOnce(!bill.isLoading && !offer.isLoading && !isLoading);
  // Going back would offer the confirmed rent again.
  useHardwareBack(() => {});
  // The hooks all have to run before this return, since React needs the same hooks in the same
  // order on every render.
  if (!isReady) return <FullScreenLoadingSpinner testID="loading-indicator" />;

  // A missing limit and a limit of 0 are both falsy, and both pick the description that does not
  // mention the credit line.
  const creditLimit = offer.data?.creditLimitAmount;
  // The event takes its value from isOn, because keepsEstimate still holds the old value during
  // this call.
  const toggle = (isOn: boolean) => {
    setKeepsEstimate(isOn);
    log(RentUpdatedSuccessUpdateToggleClickedAnalyticsEvent, { set_to: isOn });
  };
  // Returns the result of updateOffer so that finish can await it before navigating. The amount is
  // in cents: a typed rent of 150000 is stored as an estimate of 1,500 dollars.
  const saveEstimate = () =>
    updateOffer({
      offerId,
      data: { estimatedBillAmountCent: rentAmount ?? bill.balanceAmount },
      onSuccess: () => log(RentUpdatedUpdateOfferSuccessAnalyticsEvent),
      // An error that is not an OrvaError has no known code, so the event carries an empty one.
      // The user is told about the failure here, which leaves nothing to show in the catch of
      // finish.
      onError: (error) => {
        log(RentUpdatedUpdateOfferFailureAnalyticsEvent, {
          error_code: error instanceof OrvaError ? error.code : '',
        });
        openErrorModal();
      },
    });
  // With the toggle off this goes straight home and returns true. With it on, the save is awaited
  // first; a rejection returns false before the replace, so the page stays.
  const finish = async () => {
    log(RentUpdatedSuccessContinueCtaClickedAnalyticsEvent);
    try {
      if (keepsEstimate) await saveEstimate();
    } catch {
      return false;
    }
    // Replacing, not pushing, keeps this finished step from lying under home.
    router.replace(Screens.HOME);
    return true;
  };

  // The handler goes through run so that isBusy covers both the save and the navigation; calling
  // finish directly would leave the button without its loading state.
  return (
    <Page backgroundColor="brand" stickyFooter>
      <Page.Content fillHeight>
        <Stack
          sizing="fluid"
          space={stacks.spacing_100}
          align="center"
          alignY="center"
          padding={stacks.spacing_50}
        >
          <RentBillRippedImage {...IMAGE_SIZE} />
          <Typography type="hero.lg" align="center">
            {t('rentUpdatedSuccessHeader')}
          </Typography>
          <Typography align="center">{t('rentUpdatedSuccessDescription')}</Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Stack space={stacks.spacing_100}>
          <ToggleCard
            status={keepsEstimate}
            setToggle={toggle}
            Icon={ArrowPathRoundedSquareIcon}
            iconProps={{ color: tokens['text.subdued'] }}
            header={t('rentUpdatedSuccessToggleHeader')}
            description={
              creditLimit
                ? t('rentUpdatedSuccessToggleDescriptionWithCreditLine', {
                    creditLine: formatDollarAmount(creditLimit, { showCents: false }),
                  })
                : t('rentUpdatedSuccessToggleDescription')
            }
            testID="rent-updated-toggle"
          />
          <Button
            label={t('rentUpdatedSuccessCta')}
            loading={isBusy}
            onPress={() => void run(finish)}
            testID="rent-updated-success-cta"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
