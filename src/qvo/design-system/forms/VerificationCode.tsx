import { useEffect, useRef, useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { TextInput, View } from 'react-native';

import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { noOutline } from '@qvo/design-system/forms/noOutline';
import { applyCellChange } from '@qvo/design-system/forms/verificationCodeText';
import { Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

/** The largest digit that a cell has room for. */
const LARGEST_FONT_SCALE = 1.5;

const styles = createStyleSheet(
  ({ colors: { tokens }, fontFamily, fontSize, radius, spacing }) => ({
    // Lets the cells shrink on a narrow phone instead of overflowing the page.
    group: { maxWidth: '100%' },
    cell: {
      base: {
        width: 40,
        minWidth: 0,
        flexShrink: 1,
        height: 48,
        padding: spacing.spacing_50,
        fontFamily: fontFamily.abcDiatype.regular,
        fontSize: fontSize.md,
        textAlign: 'center',
        color: tokens['text.default'],
        backgroundColor: tokens['surface.default'],
        borderWidth: 1,
        borderColor: tokens['border.default'],
        borderRadius: radius.mlg,
        ...noOutline,
      },
      variants: {
        disabled: { true: { backgroundColor: tokens['surface.disabled'] } },
        highlighted: { true: { borderWidth: 2, borderColor: tokens['border.pressed'] } },
      },
    },
  }),
);

interface VerificationCodeProps {
  name: string;
  /** The number of digits in a complete code. */
  length: number;
  /** Called each time the code has become complete. */
  onCompleted?: () => void;
  disabled?: boolean;
  label?: string;
  required?: boolean;
  testID?: string;
}

/** One cell for each digit of a one-time code, bound to a field of the enclosing form. */
export const VerificationCode = ({
  name,
  length,
  onCompleted,
  disabled = false,
  label,
  required = false,
  testID,
}: VerificationCodeProps) => {
  const { getValues } = useFormContext();
  const { field } = useController({ name, rules: { required } });
  const cells = useRef<(TextInput | null)[]>([]);
  const [highlighted, setHighlighted] = useState<number>();

  useEffect(() => cells.current[0]?.focus(), []);

  // Focus and key events may arrive before the last change has rendered.
  const readCode = (): string => getValues(name) ?? '';

  const handleFocus = (cell: number) => {
    setHighlighted(cell);
    const next = cells.current[Math.min(readCode().length, length - 1)];
    if (next !== cells.current[cell] && !next?.isFocused()) next?.focus();
  };

  const handleChange = (cell: number, text: string) => {
    const code = applyCellChange({ code: readCode(), cell, text, length });
    if (code === undefined) return;

    field.onChange(code);
    if (cell === length - 1 || code.length === length) setHighlighted(undefined);
    cells.current[cell + 1]?.focus();
    if (code.length === length) onCompleted?.();
  };

  const handleKeyPress = (cell: number, key: string) => {
    const code = readCode();
    // A cell that shows a digit reports its deletion as a change.
    if (key !== 'Backspace' || cell === 0 || cell < code.length) return;
    field.onChange(code.slice(0, -1));
    cells.current[cell - 1]?.focus();
  };

  const code: string = field.value ?? '';

  return (
    <View testID={testID} style={styles.group}>
      {label ? <FormLabel label={label} /> : null}
      <Columns space={stacks.spacing_100}>
        {Array.from({ length }, (_, cell) => (
          <TextInput
            key={cell}
            ref={(input) => {
              cells.current[cell] = input;
            }}
            value={code.charAt(cell)}
            onChangeText={(text) => handleChange(cell, text)}
            onKeyPress={({ nativeEvent }) => handleKeyPress(cell, nativeEvent.key)}
            onFocus={() => handleFocus(cell)}
            onBlur={() => setHighlighted((current) => (current === cell ? undefined : current))}
            // The others take a whole code, pasted or filled in by the system.
            maxLength={cell === length - 1 ? 1 : undefined}
            maxFontSizeMultiplier={LARGEST_FONT_SCALE}
            editable={!disabled && !field.disabled}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            accessibilityLabel="Verification code"
            accessibilityHint="Enter the 6-digit code sent to your phone"
            style={styles.resolve('cell', { disabled, highlighted: cell === highlighted })}
            testID={testID && `${testID}-${cell}`}
          />
        ))}
      </Columns>
    </View>
  );
};
