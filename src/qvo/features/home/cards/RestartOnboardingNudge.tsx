/*
 * Fills a MiniCTACard with translated texts and makes a press on it open the onboarding. It does
 * not decide when to appear, so that is up to the parent, and it offers no way to dismiss it.
 */
import { useTranslation } from 'react-i18next';

import { OrvaPaymentIcon } from '@qvo/assets/icons';
import { useNavigateToStepUpOnboarding } from '@qvo/navigation/onboarding/useNavigateToStepUpOnboarding';

import { MiniCTACard } from '../MiniCTACard';

/** Resumes a rent sign-up that the user started after their move-in loan. */
export function RestartOnboardingNudge() {
  const { t } = useTranslation('restartOnboardingNudge');
  const navigateToStepUpOnboarding = useNavigateToStepUpOnboarding();
  // The arrow function keeps any argument of the press callback from reaching the navigation
  // function.
  return (
    <MiniCTACard
      icon={OrvaPaymentIcon}
      title={t('title')}
      subtitle={t('subtitle')}
      onPress={() => navigateToStepUpOnboarding()}
      testID="restart-onboarding-nudge-card"
    />
  );
}
