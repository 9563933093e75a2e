/*
 * Draws a card with a header, a line of text for the current state and a switch, or nothing unless
 * it is told to show. It holds no state of its own: the switch reports the opposite of the current
 * value, and the card changes once the parent passes the new value back in.
 */
import { Surface } from '@qvo/design-system/cards/Surface';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

export interface RentAutopayToggleProps {
  showRentAutopayToggle?: boolean;
  rentAutopayToggleHeader: string;
  rentAutopayToggleOnText: string;
  rentAutopayToggleOffText: string;
  isRentAutopayToggleOn?: boolean;
  /**
   * Gets the new value, not the current one: a press while the toggle is on calls it with false.
   * If it is omitted, a press has no effect.
   */
  onRentAutopayToggleChanged?: (isOn: boolean) => void;
}

export function RentAutopayToggle({
  showRentAutopayToggle = false,
  rentAutopayToggleHeader,
  rentAutopayToggleOnText,
  rentAutopayToggleOffText,
  isRentAutopayToggleOn: isOn = false,
  onRentAutopayToggleChanged,
}: RentAutopayToggleProps) {
  if (!showRentAutopayToggle) return null;
  return (
    <Surface variant="subdued" radius="xxxl" padding={stacks.spacing_100}>
      <Columns space={stacks.spacing_100} alignY="center">
        <Column>
          <Typography type="header.sm">{rentAutopayToggleHeader}</Typography>
          <Typography type="body.md">
            {isOn ? rentAutopayToggleOnText : rentAutopayToggleOffText}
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
