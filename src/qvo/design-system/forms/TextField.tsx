/*
 * Renders a text input whose value lives in a form field, with an optional label, mask, hiding of
 * the text, icons, helper text and error. Typed text passes through `applyMask` into the form, and
 * the form's value comes back as the text shown. Local state covers just two things: whether the
 * input has the focus and whether its text is hidden. The form's `setFocus` serves both the focus
 * on entering the screen and the move to the next field, so the component has to stand inside a
 * form provider.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { TextInput, View } from 'react-native';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { EyeIcon, EyeSlashIcon, LockClosedFilledIcon } from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import type { FormLabelProps } from '@qvo/design-system/forms/FormLabel';
import {
  ContentTypeToTextFieldProps,
  NextFieldToTextFieldProps,
} from '@qvo/design-system/forms/textFieldProps';
import type { TextFieldContentType } from '@qvo/design-system/forms/textFieldProps';
import { TextFieldStylesheet } from '@qvo/design-system/forms/textFieldStylesheet';
import { useScreenEntered } from '@qvo/design-system/forms/useScreenEntered';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { applyMask } from '@qvo/utils/masks';

const { tokens } = getTheme().colors;

const ERROR_FADE_MS = 200;
/** The text starts right after the prefix at any font size. */
const LARGEST_PREFIX_SCALE = 1.1;

interface Obfuscation {
  /** Start hidden. */
  initial: boolean;
  /** Show the eye button. */
  toggle: boolean;
  /** Hide again when the field loses focus; default true. */
  toggleOnBlur?: boolean;
}

/**
 * Left out because the component sets these itself or, for the keyboard type, declares a wider one
 * of its own.
 */
type InputProps = Omit<
  TextInputProps,
  'editable' | 'keyboardType' | 'onChangeText' | 'secureTextEntry' | 'style' | 'value'
>;

export interface TextFieldProps extends InputProps {
  name: string;
  label?: ReactNode;
  labelProps?: Omit<FormLabelProps, 'label'>;
  /** Layout of the stored text: "#" takes one character, any other character is copied. */
  mask?: string;
  /** What is removed from the typed text before it is masked. */
  replace?: RegExp;
  /**
   * Affects the display alone; the form holds the full text with its separators either way.
   */
  obfuscation?: Obfuscation;
  helperText?: string;
  highlightOnFocus?: boolean;
  /**
   * Its props are spread after `inputProps` and `keyboardType` and win over them: "emailAddress"
   * with the keyboard type "default" still gets the email keyboard.
   */
  contentType?: TextFieldContentType;
  /** The field that the return key moves to; true when the screen moves the focus itself. */
  nextField?: string | boolean;
  submitBehavior?: 'submit' | 'blurAndSubmit';
  /**
   * "number-only" is no React Native keyboard type and is turned into "numeric" before it reaches
   * the input.
   */
  keyboardType?: TextInputProps['keyboardType'] | 'number-only';
  /**
   * Just a sign at the right edge, next to the eye button if there is one; it doesn't hide the
   * text.
   */
  displaySecureEntryLockIcon?: boolean;
  smallTextField?: boolean;
  /**
   * Drawn instead of `displayPrefixText` when both are given.
   */
  leftIcon?: Drawing;
  displayPrefixText?: string;
  disabled?: boolean;
  borderRadius?: 'default' | 'sm' | 'md' | 'mlg';
}

/** A single-line text input bound to a field of the enclosing form. */
export const TextField = ({
  name,
  label,
  labelProps,
  mask,
  replace,
  obfuscation,
  testID,
  helperText,
  highlightOnFocus = false,
  onFocus,
  onBlur,
  contentType,
  nextField,
  submitBehavior,
  onSubmitEditing,
  autoFocus,
  keyboardType,
  displaySecureEntryLockIcon = false,
  smallTextField = false,
  leftIcon: LeftIcon,
  displayPrefixText,
  disabled = false,
  borderRadius = 'default',
  defaultValue = '',
  ...inputProps
}: TextFieldProps) => {
  const { setFocus } = useFormContext();
  // `ref` goes to the input below. It is what lets the form's `setFocus(name)` reach this field,
  // both from here and from another field that names it as `nextField`.
  const {
    field: { ref, ...field },
    fieldState,
  } = useController({ name });
  const [isFocused, setIsFocused] = useState(false);
  // `initial` is read at mount only; a later change of the prop doesn't hide or show the text.
  const [isHidden, setIsHidden] = useState(obfuscation?.initial ?? false);

  // Runs when the hook reports that the screen has come in, not when another screen slides over
  // it.
  useScreenEntered(() => {
    if (autoFocus) setFocus(name);
  });

  // A value that isn't a string, such as undefined or null, shows `defaultValue`. That text is
  // only displayed and not written to the form, whereas a stored '' counts as a value and shows an
  // empty input.
  const text: string = typeof field.value === 'string' ? field.value : defaultValue;
  const isDisabled = disabled || Boolean(field.disabled);
  // The error border follows `fieldState.invalid`, the line of text this message: an error without
  // a message colors the border and adds no text.
  const errorMessage = fieldState.error?.message;

  // `onFocus` and `onBlur` are taken out of `inputProps` so that these handlers can update the
  // local state and still call the screen's own.
  const handleFocus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };

  const handleBlur = (event: BlurEvent) => {
    setIsFocused(false);
    if (obfuscation && obfuscation.toggleOnBlur !== false) setIsHidden(true);
    onBlur?.(event);
    // Tells the form that the field was left, which marks it as touched and can start validation,
    // depending on the form's mode. It comes after the screen's `onBlur`, so a value set there is
    // already in place.
    field.onBlur();
  };

  // The order of the input's props decides who wins: the screen's `inputProps` come first, then
  // the keyboard type, the content type and the return key handling, and last the value, the
  // handlers and `editable`, which a screen can't override. While hidden, a masked text loses its
  // separators, so '03 / 05 / 1990' shows as 8 dots instead of 14. This needs both `mask` and
  // `replace`; with one of them missing the stored text is used unchanged.
  return (
    <View>
      {label ? <FormLabel label={label} {...labelProps} /> : null}
      <View>
        <TextInput
          accessibilityLabel={typeof label === 'string' ? label : undefined}
          {...inputProps}
          keyboardType={keyboardType === 'number-only' ? 'numeric' : keyboardType}
          {...(contentType && ContentTypeToTextFieldProps[contentType])}
          {...(nextField === undefined
            ? { onSubmitEditing, submitBehavior }
            : NextFieldToTextFieldProps({ nextField, setFocus, onSubmitEditing, submitBehavior }))}
          // The dots of a hidden text count what was typed, not the separators of the mask.
          value={isHidden && mask && replace ? text.replace(replace, '') : text}
          onFocus={handleFocus}
          onBlur={handleBlur}
          onChangeText={(typed) => field.onChange(applyMask(typed, mask, replace))}
          secureTextEntry={isHidden}
          ref={ref}
          style={[
            TextFieldStylesheet.input(
              fieldState.invalid,
              isFocused && highlightOnFocus,
              smallTextField,
              Boolean(LeftIcon),
              Boolean(displayPrefixText),
            ),
            TextFieldStylesheet.resolve('inputVariant', { borderRadius, disabled: isDisabled }),
          ]}
          editable={!isDisabled}
          placeholderTextColor={tokens['text.subdued']}
          autoFocus={autoFocus}
          testID={testID}
        />
        {LeftIcon ? (
          <View style={TextFieldStylesheet.leftIcon} pointerEvents="none">
            <LeftIcon width={20} height={20} color={tokens['icon.subdued']} />
          </View>
        ) : displayPrefixText ? (
          <View style={TextFieldStylesheet.prefixText} pointerEvents="none">
            <Typography maxFontSizeMultiplier={LARGEST_PREFIX_SCALE}>
              {displayPrefixText}
            </Typography>
          </View>
        ) : null}
        {obfuscation?.toggle || displaySecureEntryLockIcon ? (
          <View style={TextFieldStylesheet.rightIcons} pointerEvents="box-none">
            {obfuscation?.toggle ? (
              <AnimatedPressable
                accessibilityRole="button"
                accessibilityLabel={isHidden ? 'Show text' : 'Hide text'}
                onPress={() => setIsHidden((hidden) => !hidden)}
                style={TextFieldStylesheet.rightIcon}
                testID={testID && `${testID}-toggle-visibility-button`}
              >
                {isHidden ? <EyeSlashIcon /> : <EyeIcon />}
              </AnimatedPressable>
            ) : null}
            {displaySecureEntryLockIcon ? (
              <View style={TextFieldStylesheet.rightIcon} pointerEvents="none">
                <LockClosedFilledIcon />
              </View>
            ) : null}
          </View>
        ) : null}
      </View>
      <View style={TextFieldStylesheet.footer}>
        {helperText ? (
          <Typography type="body.sm" color="tokens.text.subdued">
            {helperText}
          </Typography>
        ) : null}
        {errorMessage ? (
          <Animated.View
            entering={FadeIn.duration(ERROR_FADE_MS)}
            exiting={FadeOut.duration(ERROR_FADE_MS)}
            accessibilityLiveRegion="polite"
          >
            <Typography
              type={smallTextField ? 'body.md' : 'body.sm'}
              color="tokens.text.critical"
              testID={testID && `${testID}-error-message`}
            >
              {errorMessage}
            </Typography>
          </Animated.View>
        ) : null}
      </View>
    </View>
  );
};
