/*
 * Draws a translated status as a rounded pill that holds a dot and a text. Color and size are
 * looked up in two tables whose keys also define the allowed prop values, so a new entry in a
 * table extends the prop type by itself.
 */
import { StatusDotIcon } from '@qvo/assets/icons';
import { Columns } from '@qvo/design-system/layout/Columns';
import { RichText } from '@qvo/design-system/theme/RichText';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

const dotColors = {
  green: colors.tokens['text.success'],
  yellow: colors.tokens['text.warning'],
  red: colors.tokens['text.critical'],
};
const paddings = {
  lg: { paddingX: stacks.spacing_75, paddingY: stacks.spacing_50 },
  sm: { paddingX: stacks.spacing_50, paddingY: stacks.spacing_25 },
};
/**
 * The pill is as wide as its content, up to the full width of its parent. With a long text, the
 * text gives way and the dot keeps its size.
 */
const styles = createStyleSheet(() => ({
  pill: { alignSelf: 'flex-start', maxWidth: '100%' },
  dot: { flexShrink: 0 },
  text: { flexShrink: 1 },
}));

export interface StatusDescriptionProps {
  statusDescriptionKey?: string;
  translationNamespace?: string;
  /**
   * Values for the placeholders in the translated text.
   */
  translationOptions?: Record<string, unknown>;
  statusColor?: keyof typeof dotColors;
  /**
   * Sets more than the padding: 'lg' also uses the 'body' text type and 'sm' uses 'label.sm'.
   */
  size?: keyof typeof paddings;
  testID?: string;
}

/** A status in a pill, after a colored dot. */
export function StatusDescription({
  statusDescriptionKey,
  translationNamespace,
  translationOptions,
  statusColor = 'yellow',
  size = 'lg',
  testID,
}: StatusDescriptionProps) {
  // An empty key counts as missing too, so a caller can pass an optional key on without a check of
  // its own.
  if (!statusDescriptionKey) return null;
  return (
    <Columns
      {...paddings[size]}
      alignY="center"
      space={stacks.spacing_50}
      background="tokens.background.dark"
      radius="lg"
      style={styles.pill}
      testID={testID}
    >
      <StatusDotIcon
        width={5}
        height={5}
        color={dotColors[statusColor]}
        style={styles.dot}
        testID={`${testID}-status-dot-${statusColor}-icon`}
      />
      <RichText
        ns={translationNamespace}
        i18nKey={statusDescriptionKey}
        values={translationOptions}
        type={size === 'lg' ? 'body' : 'label.sm'}
        style={styles.text}
      />
    </Columns>
  );
}
