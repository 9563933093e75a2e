/*
 * Shows a labelled number and copies it when its button is pressed. A press is reported first,
 * then the copy is tried, and only a successful copy goes on to the callback and the haptic. The
 * label and the button are there even while the number is missing.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { CopyIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';

const { spacing } = getTheme();

interface Props {
  label: string;
  number?: string;
  /** Called on every press, even without a number. */
  onPress: () => void;
  /** Called once the number is on the clipboard. */
  onCopied?: () => void;
  /**
   * Set on the copy button, not on the block around it, so a test can press it directly.
   */
  testID: string;
}

/** A routing or account number with a copy button, hidden from session replay. */
export function CopyableNumber({ label, number, onPress, onCopied, testID }: Props) {
  const copyToClipboard = async () => {
    onPress();
    // Without a number copyText is not called, so the clipboard keeps what it held. A false result
    // stops here as well, and no success is signalled.
    if (!number || !(await copyText(number))) return;
    onCopied?.();
    // Comes last so that the caller's confirmation does not wait for the haptic.
    await playSuccessHaptic();
  };

  return (
    <Stack>
      <Typography type="body.sm" color="tokens.text.subdued">
        {label}
      </Typography>
      <Columns space={spacing.stacks.spacing_50} alignY="center">
        <SessionReplayMaskAll>
          <Typography type="number">{number}</Typography>
        </SessionReplayMaskAll>
        <IconButton
          Icon={CopyIcon}
          size="sm"
          accessibilityLabel={label}
          hitSlop={spacing.spacing_75}
          onPress={() => void copyToClipboard()}
          testID={testID}
        />
      </Columns>
    </Stack>
  );
}
