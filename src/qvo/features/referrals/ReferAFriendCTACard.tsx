/*
 * Draws a pressable card that advertises the referral reward and passes the press on to its
 * parent, which decides where it leads. The amount in the text comes from useIncentives, and the
 * text is held back while that hook is fetching. The icons and the press target stay in place
 * meanwhile, so the card can be pressed before its text shows.
 */
import { useTranslation } from 'react-i18next';

import { ChevronRightIcon, HeartIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { RichText } from '@qvo/design-system/theme/RichText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

import { useIncentives } from './useIncentives';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

export function ReferAFriendCTACard({ onPressCta }: { onPressCta: () => void }) {
  const { t } = useTranslation('referralsCtaCard');
  const { amountPerReferral, isFetching } = useIncentives();
  // Worked out on every render, even during a fetch, but shown only when isFetching is false. A
  // later refetch hides the text again.
  const creditAmount = formatDollarAmount(amountPerReferral, { showCents: false });

  return (
    <AnimatedPressable onPress={onPressCta} accessibilityRole="button" testID="referral-cta-card">
      <Surface variant="brand" radius="md" padding={stacks.spacing_100}>
        <Columns space={stacks.spacing_100} alignY="center">
          <HeartIcon />
          <Column>
            {!isFetching && (
              <>
                <Typography type="body.bold">{t('ctaCardHeader')}</Typography>
                <RichText
                  ns="referralsCtaCard"
                  i18nKey="ctaCardDescription"
                  values={{ creditAmount }}
                  type="body.md"
                />
              </>
            )}
          </Column>
          <ChevronRightIcon color={colors.tokens['icon.primary']} testID="right-icon" />
        </Columns>
      </Surface>
    </AnimatedPressable>
  );
}
