import { useState } from 'react';
import { useController } from 'react-hook-form';
import { TextInput } from 'react-native';
import type { BlurEvent, FocusEvent, TextInputProps, TextStyle } from 'react-native';

import {
  isEditTextCurrent,
  readAmount,
  toPlainDollars,
} from '@qvo/design-system/forms/currencyInput';
import { noOutline } from '@qvo/design-system/forms/noOutline';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { stylesheet as textStylesheet, Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing,
} = getTheme();

/**
 * Browsers give an input an intrinsic width and its placeholder a taller line; phones do neither.
 */
const asLargeAsText = { fieldSizing: 'content', maxBlockSize: '1lh' } as TextStyle;

const styles = createStyleSheet(({ radius }) => ({
  box: {
    base: {
      width: '100%',
      paddingHorizontal: spacing.spacing_50,
      paddingVertical: spacing.spacing_100,
      borderWidth: 1,
      borderColor: tokens['border.default'],
      borderRadius: radius.xxl,
      overflow: 'hidden',
    },
    variants: {
      focused: { true: { borderColor: tokens['border.pressed'] } },
      hasError: { true: { borderColor: tokens['border.critical'] } },
    },
  },
  input: {
    ...textStylesheet.resolve('text', {
      type: 'hero.lg.number',
      align: 'center',
      withoutLineHeight: false,
    }),
    color: tokens['text.default'],
    borderWidth: 0,
    paddingVertical: 0,
    ...noOutline,
    ...asLargeAsText,
  },
  error: { marginTop: spacing.spacing_100 },
}));

interface LargeCurrencyInputProps extends Omit<TextInputProps, 'defaultValue' | 'value'> {
  name: string;
  /** Dollars and cents; without it whole dollars only. */
  allowCents?: boolean;
  /** The most digits of the dollar part. */
  maxIntegerLength?: number;
  /** With `allowCents`: leaving the field rounds cents up to the next whole dollar. */
  roundUpOnBlur?: boolean;
  helperText?: string;
  errorText?: string;
  /** When given, it alone decides whether the field shows an error. */
  hasError?: boolean;
  containerTestID?: string;
}

/** The one amount that a page is about; the form holds it as a number of cents. */
export const LargeCurrencyInput = ({
  name,
  allowCents = false,
  maxIntegerLength = 5,
  roundUpOnBlur = true,
  helperText,
  errorText,
  hasError,
  autoFocus = false,
  onChangeText,
  onFocus,
  onBlur,
  testID,
  containerTestID,
  placeholder: _placeholder,
  ...inputProps
}: LargeCurrencyInputProps) => {
  const {
    field: { ref, ...field },
    fieldState,
  } = useController({ name });
  const [isFocused, setIsFocused] = useState(false);
  const [editText, setEditText] = useState('');

  const isInvalid = hasError ?? fieldState.invalid;
  // A point or a zero at the end is lost in the value, so the text being typed is kept beside it.
  const shownText = isEditTextCurrent(editText, field.value)
    ? editText
    : toPlainDollars(field.value);

  const handleChangeText = (text: string) => {
    onChangeText?.(text);
    const edit = readAmount(text, { allowCents, maxIntegerLength });
    if (!edit) return;
    setEditText(edit.editText);
    field.onChange(edit.value);
  };

  const handleFocus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };

  const handleBlur = (event: BlurEvent) => {
    setIsFocused(false);
    setEditText('');
    if (allowCents && roundUpOnBlur && typeof field.value === 'number') {
      const wholeDollars = Math.ceil(field.value / 100) * 100;
      if (wholeDollars !== field.value) field.onChange(wholeDollars);
    }
    field.onBlur();
    onBlur?.(event);
  };

  return (
    <Box
      style={styles.resolve('box', { focused: isFocused, hasError: isInvalid })}
      testID={containerTestID}
    >
      <Stack space={spacing.stacks.spacing_50} align="center">
        <Box direction="row" alignX="center" alignY="center">
          <Typography type="hero.lg.number">$</Typography>
          <TextInput
            value={shownText}
            onChangeText={handleChangeText}
            onFocus={handleFocus}
            onBlur={handleBlur}
            ref={ref}
            autoCorrect={false}
            autoFocus={autoFocus}
            placeholder="0"
            placeholderTextColor={tokens['text.subdued']}
            keyboardType={allowCents ? 'decimal-pad' : 'number-pad'}
            inputMode={allowCents ? 'decimal' : 'numeric'}
            accessibilityLabel={helperText}
            style={styles.input}
            testID={testID}
            {...inputProps}
          />
        </Box>
        {helperText ? <Typography type="body.md">{helperText}</Typography> : null}
      </Stack>
      {isInvalid && errorText ? (
        <Typography
          type="body.md"
          color="tokens.text.critical"
          align="center"
          accessibilityLiveRegion="polite"
          style={styles.error}
        >
          {errorText}
        </Typography>
      ) : null}
    </Box>
  );
};
