/*
 * Lets the customer choose between linking a bank and a soft credit check. Both cards get their
 * handler from choose, which logs the choice and then opens the matching screen. The page keeps no
 * record of what was picked; the choice lives on only in the event and in the route.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BuildingLibraryIconOutline, ShieldCheckOutlineIcon } from '@qvo/assets/icons';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { Pill } from '@qvo/design-system/cards/Pill';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const { UwMethodChoiceClickedAnalyticsEvent } = AnalyticsV2.OnboardingOaCfuExperimentEvents;

export function OnboardingCFUChoicePage() {
  const { t } = useTranslation('onboardingCFUChoice');
  const { logEvent } = useAnalytics();
  // The routes come from the hook and not from constants, so they have to be read during render
  // and passed to choose.
  const { ONBOARDING_CFU_UNLOCK, ONBOARDING_SOFT_CREDIT_CHECK } = useOnboardingScreens();

  // Called during render, once for each card, and returns the handler for a later press. The bank
  // card passes 'CFU' with the unlock route, so pressing it logs { choice: 'CFU' } and then pushes
  // that route.
  const choose = (choice: string, screen: string) => () => {
    // The choice strings are values for analytics, separate from the translated labels, so
    // rewording a card does not change what is logged.
    void logEvent(UwMethodChoiceClickedAnalyticsEvent({ choice }));
    // A push leaves this page in the history, so the customer can come back and take the other
    // way.
    router.push(screen);
  };
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading
          title={t('title')}
          subtitle={t('subtitle')}
          testID="cfu-verification-choice-heading"
        />
        <SelectorCard
          indicator="chevron"
          leading={
            <CircleIcon
              icon={BuildingLibraryIconOutline}
              backgroundColor={tokens['surface.brand']}
            />
          }
          label={t('bankLabel')}
          badge={<Pill label={t('bankBadge')} testID="cfu-verification-choice-bank-badge" />}
          subtext={t('bankSubtext')}
          caption={t('bankCaption')}
          onPress={choose('CFU', ONBOARDING_CFU_UNLOCK)}
          testID="cfu-verification-choice-bank"
        />
        <SelectorCard
          indicator="chevron"
          leading={
            <CircleIcon icon={ShieldCheckOutlineIcon} backgroundColor={tokens['surface.brand']} />
          }
          label={t('creditLabel')}
          subtext={
            <Trans
              t={t}
              i18nKey="creditSubtext"
              components={{ bold: <Typography type="body.md.bold" /> }}
            />
          }
          onPress={choose('SoftCreditCheck', ONBOARDING_SOFT_CREDIT_CHECK)}
          testID="cfu-verification-choice-credit"
        />
      </Page.Content>
    </Page>
  );
}
