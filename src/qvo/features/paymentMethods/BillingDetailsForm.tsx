/*
 * Draws the inputs of a billing address and links them into one keyboard route: first line, second
 * line, city, the state sheet, then zip. The state is not typed but picked in a sheet, for which
 * `useStatePicker` holds a provisional choice and copies it into the form on save. The component
 * and the hook both call `useFormContext`, so they work only inside a form provider that knows
 * these field names.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { ChangeCardEvent } from '@qvo/analytics/eventValues';
import { getStatesListMap } from '@qvo/design-system/forms/getStatesListMap';
import { SelectField } from '@qvo/design-system/forms/SelectField';
import { StateSelectModal } from '@qvo/design-system/forms/StateSelectModal';
import { TextField } from '@qvo/design-system/forms/TextField';
import { useStateSelectionModalRef } from '@qvo/design-system/forms/useStateSelectionModalRef';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';

interface BillingDetailsFormProps {
  /** Called with the `ChangeCardEvent` value of the field. */
  onInputPress?: (field: string) => void;
}

/** The billing address, in a form that has its fields. */
export function BillingDetailsForm({ onInputPress }: BillingDetailsFormProps) {
  const { t } = useTranslation('updateBillingAddress');
  const { setFocus } = useFormContext();
  // Submitting the city and pressing the state field open the same picker. Only the city route
  // passes a callback, which moves the focus on to zip, because the sheet interrupts the route
  // from one text field to the next.
  const picker = useStatePicker();

  return (
    <Stack space={1}>
      <TextField
        name="addressLineOne"
        label={t('addressOneInputLabel')}
        testID="address-one-input"
        contentType="addressLine1"
        nextField="addressLineTwo"
        onPress={() => onInputPress?.(ChangeCardEvent.ADDRESS_LINE_ONE)}
      />
      <TextField
        name="addressLineTwo"
        label={t('addressTwoInputLabel')}
        testID="address-two-input"
        contentType="addressLine2"
        nextField="city"
        onPress={() => onInputPress?.(ChangeCardEvent.ADDRESS_LINE_TWO)}
      />
      <TextField
        name="city"
        label={t('cityInputLabel')}
        testID="city-input"
        contentType="city"
        nextField
        submitBehavior="blurAndSubmit"
        onSubmitEditing={() => picker.open(() => setFocus('zip'))}
        onPress={() => onInputPress?.(ChangeCardEvent.CITY)}
      />
      <Columns space={4}>
        <Column>
          <SelectField
            name="state"
            label={t('stateInputLabel')}
            testID="state-input-field"
            onPress={() => {
              onInputPress?.(ChangeCardEvent.STATE);
              picker.open();
            }}
          />
        </Column>
        <Column>
          <TextField
            name="zip"
            label={t('zipInputLabel')}
            testID="zip-input"
            contentType="zip"
            mask="#####"
            nextField={false}
            onPress={() => onInputPress?.(ChangeCardEvent.ZIP)}
          />
        </Column>
      </Columns>
      <StateSelectModal
        {...picker.modal}
        header={t('selectStateModalTitle')}
        saveButtonCTA={t('selectStateCTA')}
        testID="state-select-modal"
      />
    </Stack>
  );
}

/** The choice reaches the form only when it is saved. */
function useStatePicker() {
  const { getValues, setValue } = useFormContext();
  // The row marked in the sheet, kept apart from the form so that closing the sheet without saving
  // leaves the form's `state` as it was. An empty string means that nothing is picked.
  const [choice, setChoice] = useState('');
  const { stateSelectionModalRef, openStateSelectionModal, onStateSelectionModalSaveClicked } =
    useStateSelectionModalRef();

  return {
    open: (afterSave?: () => void) => {
      // Each opening starts from the form's present value, so an abandoned choice does not come
      // back. With 'TX' in the form, tapping 'CA' and closing without saving, the next opening
      // marks 'TX' again.
      setChoice(getValues('state') ?? '');
      openStateSelectionModal(afterSave);
    },
    modal: {
      ref: stateSelectionModalRef,
      states: getStatesListMap().map((state) => ({ ...state, selected: state.value === choice })),
      onStateClicked: setChoice,
      // With nothing picked, the form's value is kept instead of being overwritten with an empty
      // string, while the modal's own save handler runs either way. The value is set first, so the
      // form already holds the state when that handler runs.
      onSaveButtonClicked: () => {
        if (choice) setValue('state', choice);
        return onStateSelectionModalSaveClicked();
      },
    },
  };
}
