/*
 * Decides whether an account status card takes over home and assembles the props for that card.
 * The matched template supplies the texts, the icon and the action, and a note about the last rent
 * is derived from it. A press is logged before the template's action runs, and whether the card
 * takes over depends on the template, the screens it applies to and the product status.
 */
import { Analytics } from '@varno/analytics';

import { HomeEvent, ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useAccountStatusTemplate } from '@qvo/features/accountStatus/useAccountStatusTemplate';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { useLastRentNote } from './useLastRentNote';

/** Whether the state of the account replaces home, and the card that then shows. */
export function useAccountStatusPage() {
  const { logEvent } = useAnalytics();
  const { productStatus } = useAccount();
  const accountStatus = useAccountStatusTemplate({ screen: 'home' });
  const { analytics, cta, isNotCoveredState } = accountStatus;
  const note = useLastRentNote(accountStatus);

  // The cta_type property is left out altogether when there is none, and is not sent as undefined.
  const logClick = (cta_type?: string) =>
    void logEvent(Analytics.Events.HOME_ACCOUNT_STATE_CARD_CLICKED, {
      object_type: ObjectType.CTA,
      ...(cta_type && { cta_type }),
    });
  // One press can log two events: one with the template's own type and one for the next month when
  // the month is not covered.
  const logAccountStatusCTAClick = () => {
    if (analytics) logClick(analytics.cta_type);
    if (isNotCoveredState) logClick(HomeEvent.SEE_NEXT_MONTH);
  };
  const onCtaPress = () => {
    logAccountStatusCTAClick();
    cta?.();
  };

  // A month that is not covered takes over home only if the product is not active: with ACTIVE the
  // flag is false, with CANCELED it is true. Other matched templates for home pass whatever the
  // product status. The press handler is undefined when the template has no action.
  return {
    accountStatus,
    isNotCoveredState,
    // An active account's month that is not covered has a card of its own on the normal page.
    shouldShowAccountStatus:
      accountStatus.matchedTemplate &&
      accountStatus.applyForScreens.includes(Screens.HOME) &&
      (!isNotCoveredState || productStatus !== ProductConnectionStatus.ACTIVE),
    accountStateCardProps: {
      translationKeys: accountStatus.translationKeys,
      translationNamespace: accountStatus.translationNamespace,
      translationOptions: accountStatus.translationOptions,
      note,
      icon: accountStatus.icon,
      iconAlignment: accountStatus.iconAlignment,
      buttonProps: accountStatus.buttonProps,
      ctaLoading: accountStatus.ctaLoading,
      onCtaPress: cta && onCtaPress,
    },
  };
}
