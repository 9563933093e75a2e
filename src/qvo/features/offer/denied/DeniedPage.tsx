/*
 * Shows the end of onboarding for a user who was denied. The container picks a page by product
 * category: the move-in page is static text, while the other page reads the account, the offer,
 * the PIF state and earlier products before it chooses its wording. isPifOnlyDenial decides
 * between the PIF and the generic header and whether the declined screen view is logged. A
 * completed earlier product adds a link that opens DeniedHelpModal through the shared modal ref.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { BellWithWarning, SpotWarningImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { DeniedHelpModal } from './DeniedHelpModal';

const { stacks } = getTheme().spacing;
const { ScreenOnboardingPifDeclinedAnalyticsEvent } = AnalyticsV2.OnboardingEvents;

/** Both amounts must be present and null. A missing field or 0 doesn't count. */
export const isPifOnlyDenial = (offer: RiskOffer | undefined): boolean =>
  offer?.isPifOffer === true &&
  offer.creditLimitAmount === null &&
  offer.creditUtilizationAmount === null;

/**
 * Needs neither the account nor the offer, so it has no loading state and logs no screen view of
 * its own.
 */
function MoveInDeniedPage() {
  const { t } = useTranslation('denied');
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100} align="center">
          <SpotWarningImage />
          <Typography type="hero.lg" align="center">
            {t('moveIn.deniedHeader')}
          </Typography>
          <Typography align="center">{t('moveIn.deniedSubheader')}</Typography>
        </Stack>
      </Page.Content>
    </Page>
  );
}

function DeniedPage() {
  const { t } = useTranslation('denied');
  const { isStepUp } = useUserOnboardingFlow();
  const { offerId, isLoading: isAccountLoading } = useAccount();
  // Without an offerId the query stays disabled, so nothing is requested until the account has
  // supplied one. Until then offer is undefined, which isPifOnlyDenial treats as false.
  const { data: offer } = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const pif = useIsPifUser();
  // Only whether such a connection exists matters here. It shrinks the header and puts the help
  // link in place of the generic subheader.
  const hasPreviousProduct = Boolean(usePreviousCompleteProductConnection());
  const { modalRef, openModal, closeModal } = useModalRef();

  const isLoading = isAccountLoading || !pif.isReady;
  const isPifOnly = isPifOnlyDenial(offer);
  // The screen view belongs to PIF-only denials, and undefined holds it back for the rest and
  // during loading. It is tied to focus, so coming back from another screen logs it again: opening
  // the page, visiting help and returning gives two events.
  useFocusedScreenView(isLoading || !isPifOnly ? undefined : '', ({ path }) =>
    ScreenOnboardingPifDeclinedAnalyticsEvent({ path }),
  );

  // This return has to stay below the hooks, which must run in the same order on every render. The
  // PIF reads are handed over only while they are the ones not ready; if just the account is
  // loading, the list is empty.
  if (isLoading) return <PageNotLoaded reads={pif.isReady ? [] : pif.reads} />;
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100} align="center">
          <BellWithWarning testID="denied-bell-with-warning" />
          <Typography type={hasPreviousProduct ? 'hero.md' : 'hero.lg'} align="center">
            {t(isPifOnly ? 'pif.deniedHeader' : 'generic.deniedHeader')}
          </Typography>
          {hasPreviousProduct && (
            <LinkButton testID="denied-help-cta" label={t('generic.helpCta')} onPress={openModal} />
          )}
          {!hasPreviousProduct && !isPifOnly && (
            <Typography align="center">{t('generic.deniedSubheader')}</Typography>
          )}
        </Stack>
        <DeniedHelpModal ref={modalRef} closeModal={closeModal} />
      </Page.Content>
      {isStepUp && hasPreviousProduct && (
        <Page.Footer>
          <Button
            testID="denied-done-button"
            label={t('generic.doneCta')}
            onPress={() => router.dismissTo(Screens.HOME)}
          />
        </Page.Footer>
      )}
    </Page>
  );
}

export function DeniedPageContainer() {
  const { categoryType } = useProduct();
  // The pages before would offer another credit check.
  useHardwareBack(() => {}, router.canGoBack());
  // Choosing between two components, not branching inside one, lets DeniedPage call its hooks
  // unconditionally and keeps its requests from starting for a move-in.
  return categoryType === ProductConnectionCategoryType.MOVE_IN ? (
    <MoveInDeniedPage />
  ) : (
    <DeniedPage />
  );
}
