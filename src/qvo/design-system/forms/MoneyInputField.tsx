/*
 * Edits an amount as formatted text while the form keeps a plain string of cents. Each change is
 * read into cents, or rejected, and the text on screen is formatted anew from the form's value.
 * Hover, focus and a typed decimal point are local state, because they affect only the display.
 * Pressing anywhere in the box focuses the input.
 */
import { useRef, useState } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, TextInput, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { noOutline } from '@qvo/design-system/forms/noOutline';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';
import {
  extractNumericValue,
  formatToCurrencyWithCents,
  formatWholeDollarAmount,
  isValidCurrencyFormat,
  normalizeCurrencyString,
  parseCurrencyToCents,
} from '@qvo/utils/money';

/**
 * Groups are listed from weakest to strongest, so their order matters when one is added or moved.
 */
export const stylesheet = createStyleSheet(
  ({ colors: { tokens }, fontFamily, fontSize, letterSpacing, radius, spacing }) => ({
    label: {
      fontFamily: fontFamily.abcDiatype.regular,
      marginBottom: spacing.spacing_37_5,
    },
    box: {
      base: {
        flexDirection: 'row',
        alignItems: 'center',
        overflow: 'hidden',
        borderRadius: radius.mlg,
        borderColor: tokens['border.default'],
        backgroundColor: tokens['surface.default'],
      },
      // A later group wins: error over disabled, disabled over focus and hover.
      variants: {
        hovered: { true: { borderColor: tokens['border.hover'] } },
        focused: { true: { borderColor: tokens['border.pressed'] } },
        disabled: {
          true: {
            borderColor: tokens['border.disabled'],
            backgroundColor: tokens['surface.disabled'],
          },
        },
        error: {
          true: { borderColor: tokens['border.critical'] },
          hovered: { borderColor: tokens['border.critical.hover'] },
        },
        // The margin keeps the outer size while the border is thick.
        thickBorder: { true: { borderWidth: 2, margin: -1 }, false: { borderWidth: 1, margin: 0 } },
      },
    },
    currencySign: { marginLeft: spacing.spacing_100 },
    input: {
      base: {
        flex: 1,
        color: tokens['text.default'],
        fontFamily: fontFamily.sans.regular,
        fontSize: fontSize.fontSize_400,
        letterSpacing: letterSpacing.dense,
        ...noOutline,
        padding: spacing.spacing_100,
      },
      variants: {
        small: { true: { padding: spacing.spacing_75, paddingLeft: spacing.spacing_25 } },
        disabled: {
          true: {
            backgroundColor: tokens['surface.disabled'],
            color: tokens['text.disabled'],
          },
        },
      },
    },
    error: { marginTop: spacing.spacing_50 },
  }),
);

/** The cents of a typed amount as a string; undefined rejects the change. */
const readTypedAmount = (text: string, disallowCents: boolean, maxLength = Infinity) => {
  // With cents allowed, the digits are the cents themselves and the position of the point in the
  // text plays no part. `maxLength` then counts the cent digits too.
  if (!disallowCents) {
    const digits = extractNumericValue(text);
    return digits.length > maxLength ? undefined : digits;
  }
  // Whole-dollar mode cuts at the first point before reading and drops the thousands separators:
  // `1,250.00` becomes `1250`. Here `maxLength` counts dollar digits only, four in this case.
  const dollars = normalizeCurrencyString((text.split('.')[0] ?? '').replaceAll(',', ''));
  if (!isValidCurrencyFormat(dollars) || dollars.length > maxLength) return undefined;
  // Without a parsed amount the result is an empty string, which clears the field, unlike
  // undefined, which refuses the change.
  return String(parseCurrencyToCents(dollars) ?? '');
};

/**
 * Takes the form's cents back to text. In whole-dollar mode only the part before the point is kept
 * and formatted again.
 */
const toShownAmount = (cents: string, disallowCents: boolean) => {
  // An empty value stays empty, so the placeholder can show instead of a zero amount.
  if (cents === '') return '';
  const amount = formatToCurrencyWithCents(cents);
  return disallowCents ? formatWholeDollarAmount(amount.split('.')[0]) : amount;
};

/**
 * The omitted props are those the field controls itself. A caller's `onBlur` or `value`, for
 * instance, would otherwise compete with the form's.
 */
interface MoneyInputFieldProps extends Omit<
  TextInputProps,
  'defaultValue' | 'keyboardType' | 'onBlur' | 'onChangeText' | 'onFocus' | 'style' | 'value'
> {
  name: string;
  /** Whole dollars only. */
  disallowCents?: boolean;
  /** The most digits taken. */
  maxLength?: number;
  /**
   * Also names the input for screen readers; without it the name is "Money input field".
   */
  label?: string;
  required?: boolean;
  disabled?: boolean;
  /**
   * Tightens the padding, keeps the border thin in every state and enlarges the error text.
   */
  smallMoneyField?: boolean;
}

/** An inline amount field; the form holds it as a string of digits, in cents. */
export const MoneyInputField = ({
  name,
  disallowCents = false,
  maxLength,
  label,
  required = false,
  disabled = false,
  smallMoneyField = false,
  testID,
  ...inputProps
}: MoneyInputFieldProps) => {
  const { field, fieldState } = useController({ name, rules: { required } });
  // The box needs its own handle on the input to focus it when pressed.
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isHovered, setIsHovered] = useState(false);
  // Kept on screen after whole dollars, or the zeros of "25.00" would make it 2500.
  const [typedPoint, setTypedPoint] = useState('');

  // Either the prop or the form can disable the field; both the press area and the input follow
  // this one flag.
  const isDisabled = disabled || Boolean(field.disabled);
  // Drives the border and the message below, which is read from the same field state.
  const hasError = fieldState.invalid;

  return (
    <View>
      {label ? <Typography style={stylesheet.label}>{label}</Typography> : null}
      <Pressable
        // The input inside is what a screen reader has to find.
        accessible={false}
        focusable={false}
        accessibilityRole="button"
        disabled={isDisabled}
        onPress={() => input.current?.focus()}
        onHoverIn={() => setIsHovered(true)}
        onHoverOut={() => setIsHovered(false)}
        style={stylesheet.resolve('box', {
          hovered: isHovered,
          focused: isFocused,
          disabled: isDisabled,
          error: hasError && isHovered ? 'hovered' : hasError,
          thickBorder: !smallMoneyField && (isFocused || isHovered || hasError),
        })}
      >
        <Typography
          type="body.input"
          style={stylesheet.currencySign}
          aria-hidden
          importantForAccessibility="no"
        >
          $
        </Typography>
        <TextInput
          {...inputProps}
          testID={testID}
          value={toShownAmount(field.value ?? '', disallowCents) + typedPoint}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            // The kept point is only useful while typing, so an amount left as `25.` is shown as
            // `25` again.
            setTypedPoint('');
            // Tells the form that the field was left, which marks it as touched.
            field.onBlur();
          }}
          onChangeText={(text) => {
            const cents = readTypedAmount(text, disallowCents, maxLength);
            // A rejected change touches neither the form nor the point, so the controlled input
            // keeps its former text. The check is for undefined because an empty string is a
            // valid, cleared amount.
            if (cents === undefined) return;
            // Typing `25.00` in whole-dollar mode goes through `25.`, `25.0` and `25.00`. Each is
            // cut to 25 dollars, and with the point kept on screen the next zero again lands
            // behind it and is cut off. Deleting the point clears it here.
            setTypedPoint(disallowCents && text.includes('.') ? '.' : '');
            field.onChange(cents);
          }}
          ref={(element) => {
            // One element serves two owners: the box focuses it on a press, and the form needs it
            // to move focus to a field with an error. Dropping either assignment breaks that path.
            input.current = element;
            field.ref(element);
          }}
          style={stylesheet.resolve('input', { small: smallMoneyField, disabled: isDisabled })}
          editable={!isDisabled}
          accessibilityLabel={`${label || 'Money'} input field`}
          aria-disabled={isDisabled}
          keyboardType={disallowCents ? 'number-pad' : 'decimal-pad'}
          inputMode={disallowCents ? 'numeric' : 'decimal'}
        />
      </Pressable>
      {hasError ? (
        <Typography
          type={smallMoneyField ? 'body.md' : 'body.sm'}
          color="tokens.text.critical"
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={stylesheet.error}
        >
          {fieldState.error?.message}
        </Typography>
      ) : null}
    </View>
  );
};
