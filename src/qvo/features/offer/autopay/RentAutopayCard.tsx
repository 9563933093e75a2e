/*
 * Shows whether rent autopay is on, with a link that opens the sheet for changing it. The card
 * changes nothing itself: the parent owns both the status and the sheet.
 */
import { useTranslation } from 'react-i18next';

import { ArrowPathRoundedSquareIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface, type SurfaceProps } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface RentAutopayCardProps extends Pick<SurfaceProps, 'radius' | 'variant'> {
  /**
   * The current setting, which picks the link's label, colour and test ID.
   */
  autopayStatus: boolean;
  openModal: () => void;
}

/**
 * The test IDs follow the current status, not what a press would do: autopay-enable-cta is present
 * while autopay is on. Either way the press just calls openModal.
 */
export function RentAutopayCard({
  autopayStatus,
  openModal,
  radius = 'xxxl',
  variant = 'outlined',
}: RentAutopayCardProps) {
  const { t } = useTranslation('customizeYourSchedule');
  return (
    <Surface
      radius={radius}
      variant={variant}
      direction="row"
      alignX="between"
      alignY="center"
      padding={stacks.spacing_100}
    >
      <Stack horizontal space={stacks.spacing_50} align="center">
        <ArrowPathRoundedSquareIcon width={24} height={24} />
        <Typography>{t('rentAutopayLabel')}</Typography>
      </Stack>
      <LinkButton
        size="smWithoutPadding"
        label={t(autopayStatus ? 'rentAutopayOn' : 'rentAutopayOff')}
        subject={t('rentAutopayLabel')}
        color={autopayStatus ? 'jewelPurple' : 'destructive'}
        testID={autopayStatus ? 'autopay-enable-cta' : 'autopay-disable-cta'}
        onPress={openModal}
      />
    </Surface>
  );
}
