/*
 * Lays out the address form and leads the keyboard through it. The values live in the surrounding
 * form, which the fields refer to by name, while texts, button state and handlers come in as
 * props. Submitting moves from the street lines to the city, from there through the state sheet to
 * the zip code, and on to the property name. Submitting that last field does the same as pressing
 * the footer button.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import { SelectField } from '@qvo/design-system/forms/SelectField';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import type { AddressValues } from './addressSchema';

const { stacks } = getTheme().spacing;

interface Props {
  title: string;
  addressLine1Label: string;
  addressLine2Label: string;
  cityLabel: string;
  stateLabel: string;
  zipCodeLabel: string;
  propertyNameHelperText: string;
  footerButtonCTA: string;
  /** `afterSave` runs when the state sheet is saved. */
  onStateDropdownClicked: (afterSave?: () => void) => void;
  /**
   * Holds for the keyboard as well as the button: submitting the property name checks it too.
   */
  footerButtonDisabled: boolean;
  footerButtonLoading: boolean;
  onFooterButtonClicked: () => void;
}

/** Must be rendered inside the address form. */
export const OrvaVozezareAddressEntryPage = ({
  title,
  addressLine1Label,
  addressLine2Label,
  cityLabel,
  stateLabel,
  zipCodeLabel,
  propertyNameHelperText,
  footerButtonCTA,
  onStateDropdownClicked,
  footerButtonDisabled,
  footerButtonLoading,
  onFooterButtonClicked,
}: Props) => {
  // Needed just for the property name label, which contains markup; the other texts arrive already
  // translated.
  const { t } = useTranslation('onboardingOrvaVozezareAddressEntry');
  // Lets the city field send the focus past the state, which is picked in a sheet and not typed.
  const { setFocus } = useFormContext<AddressValues>();

  // Puts the keyboard away before the sheet is asked for, so that the two do not compete for the
  // screen. Submitting the city passes a callback that focuses the zip code after saving; tapping
  // the state field passes none, so the focus is not moved then.
  const chooseState = (afterSave?: () => void) => {
    Keyboard.dismiss();
    onStateDropdownClicked(afterSave);
  };

  // The city sets `nextField` without a name because its successor is a sheet, which
  // onSubmitEditing opens. The state field wraps its call in an arrow function, as the press event
  // would otherwise arrive as `afterSave`. The accessibility label of the property name is cut at
  // the first tag: a text like `Name <grey>(optional)</grey>` would be read out as `Name`.
  return (
    <Page includeToolbar>
      <Page.Content gap={stacks.spacing_150}>
        <Typography type="page.title" weight="extrabold" align="center">
          {title}
        </Typography>
        <Stack space={stacks.spacing_50}>
          <TextField
            name="addressLine1"
            label={addressLine1Label}
            contentType="addressLine1"
            nextField="addressLine2"
            highlightOnFocus
            testID="address-line1-input"
          />
          <TextField
            name="addressLine2"
            label={addressLine2Label}
            contentType="addressLine2"
            nextField="city"
            highlightOnFocus
            testID="address-line2-input"
          />
          <Columns space={stacks.spacing_100}>
            <Column sizing="2/3">
              <TextField
                name="city"
                label={cityLabel}
                contentType="city"
                nextField
                onSubmitEditing={() => chooseState(() => setFocus('zipCode'))}
                highlightOnFocus
                testID="city-input"
              />
            </Column>
            <Column>
              <SelectField
                name="state"
                label={stateLabel}
                onPress={() => chooseState()}
                testID="state-input"
              />
            </Column>
          </Columns>
          <TextField
            name="zipCode"
            label={zipCodeLabel}
            contentType="zip"
            nextField="propertyName"
            highlightOnFocus
            testID="zip-code-input"
          />
          <TextField
            name="propertyName"
            label={
              <Trans
                t={t}
                i18nKey="propertyNameLabel"
                components={{ grey: <Typography type="label" color="tokens.text.subdued" /> }}
              />
            }
            accessibilityLabel={t('propertyNameLabel').replace(/<.*/, '').trim()}
            helperText={propertyNameHelperText}
            clearButtonMode="always"
            nextField={false}
            onSubmitEditing={() => {
              // The keyboard's submit key does not go through the button, so a disabled button
              // alone would not stop an invalid form here.
              if (!footerButtonDisabled) onFooterButtonClicked();
            }}
            highlightOnFocus
            testID="property-name-input"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={footerButtonCTA}
          disabled={footerButtonDisabled}
          loading={footerButtonLoading}
          onPress={onFooterButtonClicked}
          testID="orva-anywhere-address-entry-continue-button"
        />
      </Page.Footer>
    </Page>
  );
};
