import { useTranslation } from 'react-i18next';

import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import type { useTimeRemaining } from './useTimeRemaining';

const { stacks } = getTheme().spacing;

const markup = { bold: <Typography type="body.md.bold" color="tokens.text.onDark" /> };

interface Props extends ReturnType<typeof useTimeRemaining> {
  /** Missing in a plan without a first payment, which refunds nothing. */
  downPaymentAmount?: string;
  minHeight: number;
  /** The text takes more lines on a narrow screen or in a large font. */
  onHeight: (height: number) => void;
}

/** The band along the bottom of the card that says how long it can still be used. */
export function ShotClock({
  hours,
  minutes,
  seconds,
  isExpiring,
  downPaymentAmount,
  minHeight,
  onHeight,
}: Props) {
  const { t } = useTranslation('oaCard');
  const underAnHour = minutes === 0 ? 'expiring' : 'hour';
  const timeLeft = t('shotClock', {
    context: hours === 0 ? underAnHour : undefined,
    hours,
    minutes,
    seconds,
  });
  return (
    <FloatBox
      bottom={0}
      fullWidth
      style={{ minHeight }}
      onLayout={({ nativeEvent }) => onHeight(Math.round(nativeEvent.layout.height))}
      alignY="center"
      paddingX={stacks.spacing_100}
      paddingY={stacks.spacing_50}
      background={isExpiring ? 'tokens.surface.critical.dark' : 'tokens.surface.brand.dark'}
      testID="shot-clock"
    >
      <Typography type="body.md" color="tokens.text.onDark">
        <Trans components={markup}>{timeLeft}</Trans>
        {downPaymentAmount && `\n${t('shotClockRefund', { downPaymentAmount })}`}
      </Typography>
    </FloatBox>
  );
}
