import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** The caller holds the state. */
export interface RentAutopayToggleProps {
  showRentAutopayToggle?: boolean;
  isRentAutopayToggleOn?: boolean;
  onRentAutopayToggleChanged?: (isOn: boolean) => void;
}

export function RentAutopayToggle({
  showRentAutopayToggle = false,
  isRentAutopayToggleOn: isOn = false,
  onRentAutopayToggleChanged,
}: RentAutopayToggleProps) {
  const { t } = useTranslation('confirmSchedule');
  if (!showRentAutopayToggle) return null;
  return (
    <Surface variant="subdued" radius="xxxl" padding={stacks.spacing_100}>
      <Columns space={stacks.spacing_100} alignY="center">
        <Column>
          <Typography type="header.sm">{t('rentAutopayToggle.header')}</Typography>
          <Typography type="body.md">
            {t(isOn ? 'rentAutopayToggle.onSubtext' : 'rentAutopayToggle.offSubtext')}
          </Typography>
        </Column>
        <ToggleSwitch
          testID="rent-autopay-toggle"
          checked={isOn}
          onPress={() => onRentAutopayToggleChanged?.(!isOn)}
        />
      </Columns>
    </Surface>
  );
}
