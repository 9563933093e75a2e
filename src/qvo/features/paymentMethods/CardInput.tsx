/*
 * Wraps the card processor's own field and passes it a look computed from error, focus and hover.
 * Focus and hover are state of this component, while the error comes from the parent as a message.
 * Events go the other way: changes carry the completeness of the entry, and presses and blurs
 * carry one fixed element name.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import { cardProcessor } from '@qvo/services/cardProcessor/cardProcessor';

const { colors, fontFamily, fontSize, radius, spacing } = getTheme();

/**
 * One name for the whole control: number, expiry date and security code are not told apart in any
 * event.
 */
export const CARD_ELEMENT = 'card';

export interface CardChangeEvent {
  element: typeof CARD_ELEMENT;
  complete: boolean;
  /**
   * CardInput does not fill this in; the events it sends hold `element` and `complete`.
   */
  error?: { message: string };
}

interface FieldState {
  hasError?: boolean;
  isFocused?: boolean;
  isHovered?: boolean;
}

/**
 * The first match wins, in the order error, focus, hover. A focused field with an error keeps the
 * critical colour, and a field that is both focused and hovered gets the pressed colour at width
 * 1, not the hover width of 2.
 */
function getBorder({ hasError, isFocused, isHovered }: FieldState) {
  if (hasError) return { borderColor: colors.tokens['border.critical'], borderWidth: 1 };
  if (isFocused) return { borderColor: colors.tokens['border.pressed'], borderWidth: 1 };
  if (isHovered) return { borderColor: colors.tokens['border.disabled'], borderWidth: 2 };
  return { borderColor: colors.tokens['border.default'], borderWidth: 1 };
}

/** The control draws itself, so it is told its look instead of getting a style. */
const getFieldInputStyle = (state: FieldState) => ({
  ...getBorder(state),
  borderRadius: radius.md,
  height: spacing.spacing_325,
  fontFamily: fontFamily.abcDiatype.regular,
  fontSize: fontSize.sm,
  backgroundColor: colors.tokens['background.lighter'],
  textColor: colors.tokens['text.default'],
  textErrorColor: colors.tokens['text.critical'],
  placeholderColor: colors.tokens['text.subdued'],
});

interface CardInputProps {
  onCardChange: (event: CardChangeEvent) => void;
  onPress?: (element: string) => void;
  onBlur?: (element: string) => void;
  /**
   * Only whether it is empty matters here, since it switches the critical border on. The text
   * itself is drawn by CardDetailsInputField.
   */
  errorMessage?: string;
  disabled?: boolean;
  testID?: string;
}

/** Number, expiry date and security code. All that the app learns is whether they are complete. */
export function CardInput({
  onCardChange,
  onPress,
  onBlur,
  errorMessage,
  disabled,
  testID,
}: CardInputProps) {
  const { t } = useTranslation('addCard');
  // Focus is reported by the control and hover by the Pressable around it. Both are kept as state
  // because the look has to be computed again and handed down when either changes.
  const [isFocused, setIsFocused] = useState(false);
  const [isHovered, setIsHovered] = useState(false);

  return (
    <Pressable
      accessibilityRole="button"
      // As one accessible element it would hide the control from the screen reader.
      accessible={false}
      onPress={() => onPress?.(CARD_ELEMENT)}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
    >
      <cardProcessor.CardField
        testID={testID}
        disabled={disabled}
        placeholders={{
          number: t('cardInputCardNumberPlaceholder'),
          expiration: t('cardInputCardExpMonthPlaceholder'),
          cvc: t('cardInputCardCVCPlaceholder'),
        }}
        look={getFieldInputStyle({ hasError: Boolean(errorMessage), isFocused, isHovered })}
        onCardChange={({ complete }) => onCardChange({ element: CARD_ELEMENT, complete })}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          // When CardDetailsInputField is the parent, this is react-hook-form's blur handler,
          // which marks the field as touched.
          onBlur?.(CARD_ELEMENT);
        }}
      />
    </Pressable>
  );
}
