/*
 * Joins the card control to react-hook-form, taking only the blur handler and the error from the
 * controller. The controller's value and `onChange` are not used: changes leave through
 * `handleCardChange`, and the parent has to bring their result into the form. `useController` gets
 * no `control` here, so a form provider must stand above.
 */
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { TextFieldStylesheet } from '@qvo/design-system/forms/textFieldStylesheet';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CardInput, type CardChangeEvent } from './CardInput';

interface CardDetailsInputFieldProps {
  name: string;
  handleCardChange: (event: CardChangeEvent) => void;
  onPress?: (element: string) => void;
  disabled?: boolean;
  testID?: string;
}

/** The card field with its label and its error, bound to a field of the enclosing form. */
export function CardDetailsInputField({
  name,
  handleCardChange,
  onPress,
  disabled,
  testID,
}: CardDetailsInputFieldProps) {
  const { t } = useTranslation('addCard');
  const { field, fieldState } = useController({ name });
  // An error without a message falls back to the translated text for a missing field. The same
  // value turns the border critical in CardInput and fills the footer below it.
  const errorMessage = fieldState.error && (fieldState.error.message || t('missingFieldError'));

  return (
    <View>
      <FormLabel label={t('cardInputLabel')} />
      <CardInput
        testID={testID}
        disabled={disabled}
        errorMessage={errorMessage}
        onCardChange={handleCardChange}
        onPress={onPress}
        onBlur={field.onBlur}
      />
      <View style={TextFieldStylesheet.footer}>
        {errorMessage ? (
          <Typography
            type="body.sm"
            color="tokens.text.critical"
            accessibilityLiveRegion="polite"
            testID={testID && `${testID}-error`}
          >
            {errorMessage}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}
