import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import type { useTimeRemaining } from './useTimeRemaining';

export const SHOT_CLOCK_HEIGHT = 58;

const { stacks } = getTheme().spacing;

const markup = { bold: <Typography type="body.md.bold" color="tokens.text.onDark" /> };

interface Props extends ReturnType<typeof useTimeRemaining> {
  downPaymentAmount: string;
}

/** The band along the bottom of the card that says how long it can still be used. */
export function ShotClock({ hours, minutes, seconds, isExpiring, downPaymentAmount }: Props) {
  const underAnHour = minutes === 0 ? 'expiring' : 'hour';
  return (
    <FloatBox
      bottom={0}
      fullWidth
      height={SHOT_CLOCK_HEIGHT}
      alignY="center"
      paddingX={stacks.spacing_100}
      background={isExpiring ? 'tokens.surface.critical.dark' : 'tokens.surface.brand.dark'}
      testID="shot-clock"
    >
      <Typography type="body.md" color="tokens.text.onDark">
        <Trans
          ns="oaCard"
          i18nKey="shotClock"
          context={hours === 0 ? underAnHour : undefined}
          values={{ hours, minutes, seconds, downPaymentAmount }}
          components={markup}
        />
      </Typography>
    </FloatBox>
  );
}
