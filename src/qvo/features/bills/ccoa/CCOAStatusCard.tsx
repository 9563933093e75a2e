/*
 * Turns the card state of a bill into a messaging card and adds what that state does not hold: the
 * biller link, the bold text style and the help button. The shared component stays private to the
 * module. Two thin exports fix its help screen and link style, one for the bank account page and
 * one for the virtual card page, so callers pass only the bill and the card state.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useMemo } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';

import { BillerLink } from '../BillerLink';
import { OAMessagingCard } from '../OAMessagingCard';
import type { OACardState } from './cardState';

const { CcOaHelpCenterModalClickedAnalyticsEvent } = AnalyticsV2.ControlCenterOaBillsInAppEvents;

const { tokens } = getTheme().colors;

// The "copied" toast hangs below the card, over the next section.
const styles = createStyleSheet(() => ({ raised: { zIndex: 1 } }));

interface Props {
  oaBill: MultiBillStatus;
  card: OACardState<unknown>;
  helpScreen: ScreenPath;
  /**
   * Left undefined by the bank account card and set by the virtual card.
   */
  underlinesBillerLink?: boolean;
}

/** The messaging card of a household bill. Renders nothing when no template row matched. */
function CCOAStatusCard({ oaBill, card, helpScreen, underlinesBillerLink }: Props) {
  const { logEvent } = useAnalytics();
  const site = getMultiBillSupportSite(oaBill.billerName);
  // Memoized so that the elements keep their identity until the site or the underline changes. The
  // card receives them by the names `bold` and `billerLink`, so these cannot be renamed here
  // alone.
  const bodyComponents = useMemo(
    () => ({
      bold: <Typography type="body.md.bold" />,
      billerLink: (
        <BillerLink
          billerSiteUrl={site}
          iconColor={tokens['icon.brand']}
          underline={underlinesBillerLink}
        />
      ),
    }),
    [site, underlinesBillerLink],
  );
  // toCardLook leaves the keys undefined when it gets no template, so this one field stands for
  // the whole look. The check follows the hooks because they must run on every render.
  if (!card.translationKeys) return null;

  // Both kinds of card log the same event. Only the destination differs, through helpScreen.
  const openHelp = () => {
    void logEvent(CcOaHelpCenterModalClickedAnalyticsEvent({ object_name: 'help_center' }));
    router.navigate({
      pathname: helpScreen,
      params: { billerAccountPublicId: oaBill.billerAccountPublicId },
    });
  };

  return (
    <OAMessagingCard
      translationKeys={card.translationKeys}
      translationNamespace={card.translationNamespace}
      translationOptions={card.translationOptions}
      showHeader={card.showCardAndHeader}
      Icon={card.icon}
      theme={card.theme}
      paymentMethodData={card.paymentMethodData}
      headerOverride={card.headerOverride}
      bodyComponents={bodyComponents}
      showHelpButtonOverride
      style={styles.raised}
      testID="ccoa-status-card"
      onHelpPress={openHelp}
    />
  );
}

/**
 * Pick keeps helpScreen out of the props that callers can pass, and the fixed value follows the
 * spread, so it would win anyway.
 */
export const CCOAEarlyPayDDA = (props: Pick<Props, 'oaBill' | 'card'>) => (
  <CCOAStatusCard {...props} helpScreen={Screens.CC_OA_NEED_HELP_DDA} />
);

export const CCOAVirtualCard = (props: Pick<Props, 'oaBill' | 'card'>) => (
  <CCOAStatusCard {...props} helpScreen={Screens.CC_OA_NEED_HELP_VC} underlinesBillerLink />
);
