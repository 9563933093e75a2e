/*
 * Offers the step up from the move-in loan to splitting the rent, with an animation, a short text
 * and two ways on. The link opens an explanation of how it works, and the button starts the
 * step-up onboarding through the navigation hook. The card holds no state and takes no props;
 * MoveInCard decides when it appears.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useNavigateToStepUpOnboarding } from '@qvo/navigation/onboarding/useNavigateToStepUpOnboarding';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { CalendarAnimation } from '../cards/CalendarAnimation';
import { MoveInSurface } from './parts';

const { stacks } = getTheme().spacing;

export function StepUpToSplitRentCard() {
  const { t } = useTranslation('stepUpToSplitRent');
  const navigateToStepUpOnboarding = useNavigateToStepUpOnboarding();

  // MoveInCard renders either this card or MoveInFullyPaidCard, so the testID their buttons share
  // matches one button there.
  return (
    <MoveInSurface>
      <Box alignX="center">
        <CalendarAnimation />
      </Box>
      <Stack space={stacks.spacing_50} align="left">
        <Typography type="hero.md">{t('title')}</Typography>
        <Typography>{t('body')}</Typography>
        <LinkText onPress={() => openUrl(OrvaLink.HOW_RENT_WORKS)}>{t('linkText')}</LinkText>
      </Stack>
      <Button
        label={t('cta')}
        onPress={() => navigateToStepUpOnboarding()}
        testID="add-to-waitlist-button"
      />
    </MoveInSurface>
  );
}
