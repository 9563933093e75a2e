/*
 * Lets the renter pick a rent portal from a fixed list, search for another one, or put the choice
 * off. The list and the search end in the same function, which opens the portal screen with the
 * chosen URL as a route parameter. Putting it off opens a confirmation sheet first, and only
 * confirming there navigates. The two hooks at the end hold the navigation, and both pick their
 * destination by whether the user is onboarding.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { OAPortalSkipVerificationModal } from './OAPortalSkipVerificationModal';
import { PortalSearch } from './PortalSearch';
import { rentPortals } from './portals';

const {
  CancelSelectPortalScreenSheetAnalyticsEvent,
  ConfirmSkipSelectPortalScreenSheetAnalyticsEvent,
  RentPortalCtaTappedAnalyticsEvent,
  SkipCtaTappedSelectPortalScreenAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;
const { stacks } = getTheme().spacing;

export function WhereDoYouPayRentPage() {
  const { t } = useTranslation('whereDoYouPayRent');
  const { logEvent } = useAnalytics();
  const openPortal = useOpenPortal();
  const { modalRef, openModal, confirm, cancel } = useSkip();

  // Logs the name for list entries only. PortalSearch logs its own event before it calls
  // openPortal, so openPortal itself logs nothing and no choice is counted twice.
  const choosePortal = ({ name, url }: (typeof rentPortals)[number]) => {
    void logEvent(RentPortalCtaTappedAnalyticsEvent({ portal_name: name }));
    openPortal(url);
  };

  return (
    <Page includeToolbar testID="where-do-you-pay-rent-page">
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="hero.md" align="center">
            {t('title')}
          </Typography>
          <Typography align="center">{t('subtitle')}</Typography>
        </Stack>
        <Stack space={stacks.spacing_75}>
          <Typography type="header.sm">{t('portalSectionLabel')}</Typography>
          {rentPortals.map((portal) => (
            <AnimatedPressable
              key={portal.id}
              accessibilityRole="button"
              onPress={() => choosePortal(portal)}
              testID={`portal-item-${portal.id}`}
            >
              <Surface variant="subdued" radius="lg" padding={stacks.spacing_100}>
                <Columns space={stacks.spacing_75} alignY="center">
                  <portal.Logo width={24} height={24} />
                  <Column>
                    <Typography>{portal.name}</Typography>
                  </Column>
                  <ChevronRightIcon width={24} height={24} />
                </Columns>
              </Surface>
            </AnimatedPressable>
          ))}
        </Stack>
        <Divider />
        <PortalSearch onSearch={openPortal} />
        <LinkButton label={t('doThisLater')} onPress={openModal} testID="do-this-later-button" />
      </Page.Content>
      <OAPortalSkipVerificationModal ref={modalRef} onSkip={confirm} onCancel={cancel} />
    </Page>
  );
}

/**
 * Pushes instead of replacing, so this page stays in the history and going back from the portal
 * returns to the list.
 */
function useOpenPortal() {
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_ORVA_VOZEZARE_DDA_PORTAL } = useOnboardingScreens();
  // The portal screen has one route inside onboarding and another in the main app. Picking by flow
  // keeps the renter in the stack they came from.
  const pathname = isOnboarding
    ? ONBOARDING_ORVA_VOZEZARE_DDA_PORTAL
    : Screens.ORVA_VOZEZARE_DDA_PORTAL;
  // OADDAPortalPage reads the parameter under this exact name, so a rename has to happen in both
  // places.
  return (portalUrl: string) => router.push({ pathname, params: { portalUrl } });
}

/**
 * Adds analytics to opening and closing the sheet, and navigation to confirming. The returned
 * modalRef has to be attached to the sheet that these functions control.
 */
function useSkip() {
  const { logEvent } = useAnalytics();
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const { modalRef, openModal, closeModal } = useModalRef();

  return {
    modalRef,
    openModal: () => {
      void logEvent(SkipCtaTappedSelectPortalScreenAnalyticsEvent());
      // This is the function from useModalRef, not the property being defined, so it doesn't call
      // itself.
      openModal();
    },
    confirm: () => {
      void logEvent(ConfirmSkipSelectPortalScreenSheetAnalyticsEvent());
      // Closes the sheet before navigating: the push below keeps this page mounted, and the sheet
      // would otherwise still be open when the renter comes back.
      closeModal();
      // Onboarding moves on to its next question and keeps this page in the history. Outside
      // onboarding, HOME takes the place of this page, so going back doesn't lead here again.
      if (isOnboarding) router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
      else router.replace(Screens.HOME);
    },
    // Cancelling only closes the sheet, so the list and any typed search text stay as they were.
    cancel: () => {
      void logEvent(CancelSelectPortalScreenSheetAnalyticsEvent());
      closeModal();
    },
  };
}
