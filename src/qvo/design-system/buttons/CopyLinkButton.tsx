/*
 * Shows a link in a pill that copies it when pressed and confirms this with a toast. The outer
 * component supplies the `ContextualToast`, which hands `showToast` to the inner button. The inner
 * button calls it once the clipboard reports success, then plays the haptic and notifies the
 * caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { LinkIconDark } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';
import type { ToastTriggerProps } from '@qvo/design-system/buttons/ContextualToast';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { getColor } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';

export interface CopyLinkButtonProps {
  link: string;
  testID?: string;
  /** Called after a copy. */
  onCopy?: () => void;
  /** Called instead of copying while there is no link. */
  onMissingLink?: () => void;
  /** Default true. */
  hapticFeedback?: boolean;
  /** Default `tokens.surface.default`. */
  backgroundColor?: ColorPath;
}

/**
 * `fade` covers the last 35% of the link's width. Its gradient is opaque from 0.7 of that strip
 * on, so the text is fully hidden from 65% + 0.7 × 35% = 89.5% of the width.
 */
const styles = createStyleSheet(({ radius, spacing }) => ({
  pill: {
    minHeight: spacing.spacing_275,
    paddingHorizontal: spacing.spacing_100,
    borderRadius: radius.full,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  link: { flex: 1, marginRight: spacing.spacing_50 },
  fade: { position: 'absolute', left: '65%', right: 0, top: 0, bottom: 0 },
}));

/**
 * `showToast` arrives through cloning, which reaches only the direct children of
 * `ContextualToast`. An element placed between the two would have to pass it on.
 */
const CopyLinkBaseButton = ({
  link,
  testID,
  onCopy,
  onMissingLink,
  hapticFeedback = true,
  backgroundColor = 'tokens.surface.default',
  showToast,
}: CopyLinkButtonProps & ToastTriggerProps) => {
  const { t } = useTranslation();
  // The pill and the end of the gradient share this color, so that the text seems to fade into the
  // background. The gradient needs a real color, hence its fallback when this is undefined.
  const color = getColor(backgroundColor);

  // An empty link reports `onMissingLink` and leaves the clipboard alone. A copy that yields false
  // ends here without a toast or a callback. The toast comes before the awaited haptic so that it
  // is not held up, while `onCopy` runs after it.
  const copy = async () => {
    if (!link) return onMissingLink?.();
    if (!(await copyText(link))) return;
    showToast?.();
    if (hapticFeedback) await playSuccessHaptic();
    onCopy?.();
  };

  return (
    <Box width="100%">
      <AnimatedPressable testID={testID} accessibilityRole="button" onPress={copy}>
        <View style={[styles.pill, { backgroundColor: color }]}>
          <View style={styles.link}>
            <Typography color="tokens.text.subdued" numberOfLines={1}>
              {link}
            </Typography>
            <LinearGradient
              colors={['#FFFFFF00', color ?? getTheme().colors.tokens['surface.default']]}
              locations={[0, 0.7]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.fade}
            />
          </View>
          <Box direction="row" alignY="center" gap={1}>
            <LinkIconDark width={16} height={16} stroke="none" />
            <Typography type="button" color="tokens.text.action" numberOfLines={1}>
              {t('copyInviteLinkButtonLabel')}
            </Typography>
          </Box>
        </View>
      </AnimatedPressable>
    </Box>
  );
};

/** Shows a link and copies it with one press. */
export const CopyLinkButton = (props: CopyLinkButtonProps) => (
  <ContextualToast
    testID={props.testID && `${props.testID}-toast`}
    translationNamespace="common"
    translationKey="copiedToastLabel"
    variant="dark"
  >
    <CopyLinkBaseButton {...props} />
  </ContextualToast>
);
