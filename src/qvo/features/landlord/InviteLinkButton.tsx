/*
 * Gives the invite link button a working press even before the link exists. With a link it renders
 * the copy button itself. Without one it wraps an inert copy button in a pressable, so the look
 * stays the same.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import {
  CopyLinkButton,
  type CopyLinkButtonProps,
} from '@qvo/design-system/buttons/CopyLinkButton';

interface Props extends Pick<CopyLinkButtonProps, 'link' | 'backgroundColor'> {
  /** Asks for the link again. */
  onRetry: () => void;
  /**
   * Not called while the link is missing, since the wrapped button gets no handler.
   */
  onCopy: () => void;
}

/** Copies the invite link. While there is none, a press only asks for it. */
export const InviteLinkButton = ({ onRetry, onCopy, ...look }: Props) => {
  const { t } = useTranslation();
  // An empty link counts as missing too. Both branches share one testID.
  if (look.link) return <CopyLinkButton {...look} onCopy={onCopy} testID="copy-button" />;
  return (
    <AnimatedPressable
      accessibilityRole="button"
      accessibilityLabel={t('copyInviteLinkButtonLabel')}
      onPress={onRetry}
      testID="copy-button"
    >
      <View pointerEvents="none" importantForAccessibility="no-hide-descendants">
        <CopyLinkButton {...look} />
      </View>
    </AnimatedPressable>
  );
};
