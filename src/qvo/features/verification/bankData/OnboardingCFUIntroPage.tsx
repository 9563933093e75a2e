/*
 * Presents the rent split as a title with the user's amount, three numbered steps and one button.
 * The offer supplies the amount, while the experiment hook supplies the arm name for analytics and
 * the flags that choose the next route. A press logs the arm and then pushes the matching
 * onboarding screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotControlFinancesImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { formatDollarAmount } from '@qvo/utils/money';

import { useApplication } from '../useApplication';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const { SplitRentEducationContinueClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingOaCfuExperimentEvents;

export function OnboardingCFUIntroPage() {
  const { t } = useTranslation('onboardingCFUIntro');
  const { logEvent } = useAnalytics();
  const { offer } = useApplication();
  const { ONBOARDING_CFU_CHOICE, ONBOARDING_CFU_UNLOCK } = useOnboardingScreens();
  const { variant, shouldPushToCFU, presentChoiceOfCFU } = useOnboardingOrvaVozezareCFUExperiment();

  const goOn = () => {
    void logEvent(SplitRentEducationContinueClickedAnalyticsEvent({ variant }));
    // The unlock page wins if both flags are set. With neither set, as the tests expect for the
    // arm "no-path-to-cfu", the press is still logged but the user stays on this page.
    if (shouldPushToCFU) router.push(ONBOARDING_CFU_UNLOCK);
    else if (presentChoiceOfCFU) router.push(ONBOARDING_CFU_CHOICE);
  };
  // The offer states its amount in cents, and it can still be undefined when this line runs.
  const rentAmount = formatDollarAmount(offer?.estimatedBillAmountCent, { showCents: false });

  // The gradient is absolutely positioned, so it takes no room in the layout. It comes first so
  // that the content and footer are drawn over it.
  return (
    <Page removeScrollView>
      <LinearGradient
        colors={[tokens['background.brand'], tokens['surface.default']]}
        style={StyleSheet.absoluteFill}
      />
      <Page.Content sizing="fluid" gap={stacks.spacing_150}>
        <SpotControlFinancesImage style={{ alignSelf: 'center' }} />
        <Typography type="hero.md" align="center">
          {t('title', { rentAmount })}
        </Typography>
        <Typography align="center">{t('subtitle')}</Typography>
        <NumberedList testID="cfu-intro-steps">
          <Typography>{t('step1')}</Typography>
          <Typography>{t('step2')}</Typography>
          <Typography>{t('step3')}</Typography>
        </NumberedList>
      </Page.Content>
      <Page.Footer>
        <Button label={t('continueButton')} onPress={goOn} testID="cfu-intro-continue-button" />
      </Page.Footer>
    </Page>
  );
}
