/*
 * Shows a banner that leads into step-up onboarding when pressed. The caller tells through
 * resumeOnboarding whether the customer has already begun, which changes the wording but not the
 * destination.
 */
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useNavigateToStepUpOnboarding } from '@qvo/navigation/onboarding/useNavigateToStepUpOnboarding';

const { tokens } = getTheme().colors;

/** Invites a customer who has paid off their move-in loan to sign up for rent splitting. */
export function StepUpToSplitRentSettingsNudge({
  resumeOnboarding = false,
}: {
  resumeOnboarding?: boolean;
}) {
  const { t } = useTranslation('stepUpStepUpToSplitRentSettingsNudge');
  const navigateToStepUp = useNavigateToStepUpOnboarding();
  // Serves as the prefix of both translation keys: with resumeOnboarding set, the banner reads
  // resume.title and resume.subtitle, otherwise start.title and start.subtitle. A new variant
  // needs both keys in the namespace.
  const variant = resumeOnboarding ? 'resume' : 'start';
  return (
    <NudgeBanner
      size="xl"
      backgroundColor="tokens.surface.brand"
      icon={NudgeBannerIcon.MEGAPHONE}
      iconColor={tokens['icon.brand']}
      showCTA={false}
      testID="step-up-to-split-rent-settings-nudge"
      onPress={() => void navigateToStepUp()}
    >
      <Typography type="body.md.bold">{t(`${variant}.title`)}</Typography>
      <Typography type="body.md">{t(`${variant}.subtitle`)}</Typography>
    </NudgeBanner>
  );
}
