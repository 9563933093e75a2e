/*
 * Shows one page without a carousel to a referred user: header, banner, headline, a drawing, one
 * button and the terms. The referral's amount travels from the props to the banner, which has a
 * general text for when there is none. The screen's context goes along with the events of the
 * header and the button. Pressing the button stores that the referral is accepted, logs the click
 * and moves on to the phone sign-in.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ScissorsImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PressableToDevMenu } from '@qvo/features/dev/PressableToDevMenu';
import type { ReferralInformation } from '@qvo/features/referrals/referralParams';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { formatDollarAmount } from '@qvo/utils/money';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { REFERRALS_TERMS_AND_CONDITIONS } from './links';
import { useWelcomeSizes } from './sizes';
import { TrustBadgesRow } from './TrustBadgesRow';
import { WelcomeHeader } from './WelcomeHeader';
import { WelcomeHeadline } from './WelcomeHeadline';

const {
  RefereeTermsAndConditionsClickedAnalyticsEvent,
  WelcomeCreateAccountClickedAnalyticsEvent,
} = AnalyticsV2.WelcomeScreensEvents;

/** Of the drawing's height to its width. */
const SCISSORS_RATIO = 98 / 185;

/**
 * The referral may be missing altogether; the page then still works, with the banner's general
 * text.
 */
interface WelcomeSingleScreenProps {
  referralInformation?: ReferralInformation;
  screenContext: string;
}

/** Greets somebody whom a friend has sent. */
export function WelcomeSingleScreen({
  referralInformation,
  screenContext,
}: WelcomeSingleScreenProps) {
  const { t } = useTranslation('welcome');
  const { logEvent } = useAnalytics();
  // The drawing's height follows from its width: 230 on xs gives about 122, and 350 on md about
  // 185.
  const { scissorsWidth, hasTrustBadges } = useWelcomeSizes();
  // Only the setter is needed, as nothing on this page depends on the stored value. The state
  // holds strings, hence 'true' and 'false' instead of booleans.
  const [, setIsReferralAccepted] = usePersistentState({
    key: PersistKey.IS_REFERRAL_ACCEPTED,
    defaultValue: 'false',
  });

  // The acceptance is recorded on the press and not on showing the page, so somebody who only
  // looks at it has accepted nothing.
  const getStarted = () => {
    // Started before the navigation but not awaited, so the next screen may open before the value
    // is written.
    void setIsReferralAccepted('true');
    void logEvent(WelcomeCreateAccountClickedAnalyticsEvent({ screen_context: screenContext }));
    router.push(Screens.AUTH_PHONE);
  };

  return (
    <Page background="tokens.surface.brand">
      <Page.Content fillHeight gap={4}>
        <WelcomeHeader screenContext={screenContext} faqTestID="welcome-single-faq" />
        <ReferralBanner amount={referralInformation?.referralAmount} />
        <PressableToDevMenu>
          <Stack space={4}>
            <WelcomeHeadline />
            <Typography type="header.sm" align="center">
              {t('singleScreenDescriptionText', { context: 'referral' })}
            </Typography>
          </Stack>
        </PressableToDevMenu>
        {hasTrustBadges && <TrustBadgesRow />}
        <Box alignX="center" alignY="center" style={{ flexGrow: 1 }}>
          <ScissorsImage width={scissorsWidth} height={SCISSORS_RATIO * scissorsWidth} />
        </Box>
        <Button
          label={t('getStarted')}
          testID="welcome-single-create-account"
          color="secondary"
          type="outline"
          onPress={getStarted}
        />
        <Disclaimer />
      </Page.Content>
    </Page>
  );
}

/**
 * The check is for truthiness, so an amount of 0 gets the general text just like null or
 * undefined, and the banner never promises a reward of nothing. With an amount, the context makes
 * i18next look for the variant of the key that ends in _incentive, which needs the placeholder
 * incentiveAmount.
 */
function ReferralBanner({ amount }: { amount?: number | null }) {
  const { t } = useTranslation('welcome');
  return (
    <NudgeBanner intent={NudgeBannerIntent.BRAND_WHITE} testID="welcome-single-referee-banner">
      {amount
        ? t('referralBanner', {
            context: 'incentive',
            incentiveAmount: formatDollarAmount(amount, { showCents: false }),
          })
        : t('referralBanner')}
    </NudgeBanner>
  );
}

/**
 * The translation decides where the link stands and what it says: the element below is put in
 * place of the referralLink tag. A translation without that tag would show no link, so the name
 * has to match in every language.
 */
function Disclaimer() {
  const { t } = useTranslation('welcome');
  const { logEvent } = useAnalytics();

  const openTerms = () => {
    // This event carries no screen context, unlike those of the header and the button.
    void logEvent(RefereeTermsAndConditionsClickedAnalyticsEvent());
    void openLink(REFERRALS_TERMS_AND_CONDITIONS);
  };

  return (
    <Typography type="body.md" align="center">
      <Trans
        t={t}
        i18nKey="referralDisclaimer"
        components={{
          referralLink: (
            <Typography
              type="body.md"
              color="tokens.text.link.inline"
              accessibilityRole="link"
              onPress={openTerms}
              testID="referee-welcome-agreement-link"
            />
          ),
        }}
      />
    </Typography>
  );
}
