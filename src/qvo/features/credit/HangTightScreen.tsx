/*
 * Renders a waiting message: an animation above a title and two subtitles, centred on the brand
 * background. The caller picks the words through a translation namespace and the picture through a
 * key of the animations map. The screen keeps no state and starts no work, so whoever renders it
 * decides when it goes away.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';

import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import HourglassLoadingAnimation from '@qvo/assets/animations/HourglassLoadingAnimation';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/**
 * The keys are also the allowed values of the animation prop, so an entry added here can be chosen
 * at once.
 */
const animations = {
  'document-scanning': DocumentScanningAnimation,
  hourglass: HourglassLoadingAnimation,
} satisfies Record<string, ComponentType>;

export interface HangTightScreenProps {
  /**
   * All three texts are rendered unconditionally, so each namespace needs every key used below.
   */
  translationNamespace:
    'onboardingHangTight' | 'incomeVerificationHangTight' | 'onboardingHangTightPaymentCheck';
  animation?: keyof typeof animations;
}

export function HangTightScreen({
  translationNamespace,
  animation = 'document-scanning',
}: HangTightScreenProps) {
  const { t } = useTranslation(translationNamespace);
  const Animation = animations[animation];
  return (
    <Stack
      sizing="fluid"
      space={stacks.spacing_150}
      align="center"
      alignY="center"
      padding={stacks.spacing_150}
      background="tokens.background.brand"
    >
      <Animation />
      <Typography type="hero.lg" align="center" testID="hang-tight-title">
        {t('hangTightTitle')}
      </Typography>
      <Typography align="center" testID="hang-tight-subtitle">
        {t('hangTightSubtitle')}
      </Typography>
      <Typography type="body.bold" align="center" testID="hang-tight-subtitle2">
        {t('hangTightSubtitle2')}
      </Typography>
    </Stack>
  );
}
