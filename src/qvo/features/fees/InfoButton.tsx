/*
 * Draws the info icon as a button with a hit slop of 12, so that presses just outside the icon
 * still count.
 */
import { InfoCircleIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';

interface InfoButtonProps {
  /** What the button explains, for screen readers. */
  subject?: string;
  onPress: () => void;
  testID: string;
}

export const InfoButton = ({ subject, onPress, testID }: InfoButtonProps) => (
  <IconButton
    Icon={InfoCircleIcon}
    hitSlop={12}
    accessibilityLabel={subject}
    onPress={onPress}
    testID={testID}
  />
);
