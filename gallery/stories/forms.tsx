/*
 * Shows the form controls of the design system, each story inside a form of its own. Controls are
 * given a `name`, which ties them to a value held by the surrounding `Form`, so most samples need
 * no state here. `Fields` and `WrongFields` build such a form from a set of start values, the
 * second with errors already in place. Components that call `useFormContext` have to be rendered
 * beneath a `Form`. Only the state picker and the plain switches keep local state, the picker to
 * hold a choice until it is saved.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { z } from 'zod';

import { BanknotesIcon, MapPinIcon } from '@qvo/assets/icons';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { HorizontalPosition, VerticalPosition } from '@qvo/design-system/forms/checkboxPositions';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { Form } from '@qvo/design-system/forms/Form';
import { getStatesListMap } from '@qvo/design-system/forms/getStatesListMap';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import {
  ToggleSwitch as PartnerToggleSwitch,
  UncontrolledToggleSwitch,
} from '@qvo/design-system/forms/PartnerToggleSwitch';
import { RadioGroup } from '@qvo/design-system/forms/RadioGroup';
import { SelectField } from '@qvo/design-system/forms/SelectField';
import { SingleSelectGroup } from '@qvo/design-system/forms/SingleSelectGroup';
import {
  SingleSelectGroupListMock,
  SingleSelectGroupMock,
  SingleSelectGroupWithDisabledMock,
} from '@qvo/design-system/forms/singleSelectGroupMocks';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { StateSelectModal } from '@qvo/design-system/forms/StateSelectModal';
import { TextField } from '@qvo/design-system/forms/TextField';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { useStateSelectionModalRef } from '@qvo/design-system/forms/useStateSelectionModalRef';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Stories, Story } from '../Story';

/**
 * Accepts an object with any string keys and any values: both `{}` and `{ rent: 185000, income: ''
 * }` pass. Samples can therefore use whatever names they like without a schema each. It also means
 * validation never yields an error here, which is why `WrongFields` has to supply its errors by
 * hand.
 */
const anyValues = z.record(z.string(), z.unknown());

/**
 * Shared by `Fields` and `WrongFields`, so a sample can be moved from one to the other without
 * changing its props.
 */
interface FieldsProps {
  children: ReactNode;
  /**
   * Start values by field name; a key has to equal the `name` of a child to reach it. A child
   * without a key, such as `city`, starts with no value. In `WrongFields` the keys also decide
   * which fields carry an error: `{ zip: '9410' }` becomes `{ zip: { type: 'custom', message:
   * 'Please check this' } }`, so a field that is not listed here shows none.
   */
  values?: Record<string, unknown>;
}

/**
 * Leaving out `values` gives an empty object, so `Form` receives defaults in either case. Children
 * that share a name inside one `Fields` also share one value; use a second `Fields` when they have
 * to differ.
 */
const Fields = ({ children, values = {} }: FieldsProps) => (
  <Form schema={anyValues} defaultValues={values}>
    <Stack space={3}>{children}</Stack>
  </Form>
);

/** Every field of the form is wrong from the start. */
const WrongFields = ({ children, values = {} }: FieldsProps) => (
  <Form
    schema={anyValues}
    defaultValues={values}
    errors={Object.fromEntries(
      Object.keys(values).map((name) => [name, { type: 'custom', message: 'Please check this' }]),
    )}
  >
    <Stack space={3}>{children}</Stack>
  </Form>
);

/**
 * The one schema here with real rules. Both fields start as '', which fails both, so pressing
 * Continue on the untouched form brings up the two messages. `min(1)` counts characters without
 * trimming, so a single space passes as a first name. The keys must match the `name` props and the
 * default values in the Form story.
 */
const account = z.object({
  firstName: z.string().min(1, 'Enter your first name'),
  email: z.email('Enter a valid e-mail address'),
});

/**
 * A component of its own because `useFormContext` reads the nearest form above the caller.
 * `FormStories` renders the `Form` and so stands outside it; calling the hook there would not find
 * this form.
 */
const Submit = () => {
  // Outside a form the hook returns null and this destructuring throws.
  const { handleSubmit } = useFormContext();
  // `handleSubmit` returns a press handler that validates first and runs the callback only when
  // the values pass. The callback does nothing, so a valid form shows no result and an invalid one
  // shows its messages.
  return <SubmitButton label="Continue" onPress={handleSubmit(() => undefined)} />;
};

/**
 * Edits the state in two steps. Pressing the field copies the form's value into `pending` and
 * opens the modal, choosing a row changes `pending` alone, and Save writes it to the form. Leaving
 * the modal without saving therefore keeps the form's value as it was.
 */
const StateField = () => {
  const { getValues, setValue } = useFormContext();
  // The choice not yet saved. It is undefined until the field has been pressed and a value is
  // known, and then no row of the list is marked.
  const [pending, setPending] = useState<string>();
  // The ref and both handlers come from one call and belong together: the ref must go to the modal
  // below, or opening has nothing to act on.
  const { stateSelectionModalRef, openStateSelectionModal, onStateSelectionModalSaveClicked } =
    useStateSelectionModalRef();
  // The list is rebuilt on each render so that the mark follows `pending`. With `pending` at 'CA',
  // the entry whose `value` is 'CA' gets `selected: true` and the others get false.
  return (
    <>
      <SelectField
        name="state"
        label="State"
        placeholder="Select"
        testID="state"
        onPress={() => {
          // Starts again from the saved value at each opening. If the form holds 'CA' and someone
          // picks 'NY' but leaves without saving, the next opening marks 'CA' again. Without this
          // line the abandoned choice would still be marked, and Save would store it.
          setPending(getValues('state'));
          openStateSelectionModal();
        }}
      />
      <StateSelectModal
        ref={stateSelectionModalRef}
        header="Select your state"
        states={getStatesListMap().map((state) => ({
          ...state,
          selected: state.value === pending,
        }))}
        onStateClicked={setPending}
        saveButtonCTA="Save"
        onSaveButtonClicked={() => {
          // The form is updated before the hook's own save handler runs, so that handler already
          // finds the new value in place. `pending` is still undefined when nothing was chosen.
          // `setValue` does not validate unless asked to.
          setValue('state', pending);
          // The result is returned, not dropped, so the modal receives whatever the hook's handler
          // gives back.
          return onStateSelectionModalSaveClicked();
        }}
        testID="state-modal"
      />
    </>
  );
};

/**
 * Only the first switch answers a press. The other three have a fixed `checked` and no handler,
 * and show off, disabled on and disabled off.
 */
const Switches = () => {
  // The switch keeps no value for this page; each press stores the opposite of the value from the
  // last render, so true becomes false and then true again.
  const [checked, setChecked] = useState(true);
  return (
    <Inline space={4}>
      <ToggleSwitch
        checked={checked}
        onPress={() => setChecked(!checked)}
        accessibilityLabel="Autopay"
        testID="switch"
      />
      <ToggleSwitch checked={false} accessibilityLabel="Off" />
      <ToggleSwitch checked disabled accessibilityLabel="On, disabled" />
      <ToggleSwitch checked={false} disabled accessibilityLabel="Off, disabled" />
    </Inline>
  );
};

/**
 * Long enough to wrap, so that the checkbox with the default alignment can be compared with the
 * one set to `VerticalPosition.TOP`.
 */
const agreement =
  'I have read the agreement, and I know that a payment can be returned when the account does not hold enough.';

/**
 * Each story has its own form, so a name can return with another kind of value: `amount` is 'all'
 * among the radio buttons and '12345' among the money fields. Within one form a repeated name is
 * one value, which lets several looks of a control show the same content.
 */
export default function FormStories() {
  // The number field pairs a mask with a pattern that matches every character other than a digit.
  // Taking those matches out of '123 - 45 - 6789' leaves 123456789, nine digits for the nine `#`
  // places of the mask; change one and the other has to follow. The code sample holds '123'
  // against a length of 6, so it shows a half-filled state.
  return (
    <Stories>
      <Story name="LargeHeading">
        <LargeHeading
          Icon={BanknotesIcon}
          title="How much is your rent?"
          subtitle="You find it on your lease."
        />
      </Story>
      <Story name="Form">
        <Form schema={account} defaultValues={{ firstName: '', email: '' }}>
          <TextField
            name="firstName"
            label="First name"
            contentType="firstName"
            nextField="email"
          />
          <TextField name="email" label="E-mail" contentType="emailAddress" nextField={false} />
          <Submit />
        </Form>
      </Story>
      <Story name="VerificationCode">
        <Fields values={{ empty: '', some: '123' }}>
          <VerificationCode name="some" label="Your code" length={6} testID="code" />
          <VerificationCode name="empty" length={6} disabled />
        </Fields>
      </Story>
      <Story name="TextField" space={0}>
        <Fields values={{ ssn: '123 - 45 - 6789', address: '500 Market Street', zip: '94105' }}>
          <TextField name="city" label="City" placeholder="San Francisco" highlightOnFocus />
          <TextField name="address" leftIcon={MapPinIcon} helperText="As it stands on your lease" />
          <TextField name="phone" displayPrefixText="+1" placeholder="(555) 555-5555" />
          <TextField
            name="ssn"
            label="Social security number"
            mask="### - ## - ####"
            replace={/\D/g}
            obfuscation={{ initial: true, toggle: true }}
            displaySecureEntryLockIcon
            testID="ssn"
          />
          <DateOfBirthField name="dateOfBirth" label="Date of birth" placeholder="MM / DD / YYYY" />
          <TextField name="zip" label="Disabled" disabled />
          <TextField name="zip" label="Small" smallTextField borderRadius="sm" />
        </Fields>
        <WrongFields values={{ zip: '9410' }}>
          <TextField name="zip" label="Wrong" />
          <TextField name="zip" label="Wrong and small" smallTextField />
        </WrongFields>
      </Story>
      <Story name="SelectField, StateSelectModal">
        <Fields>
          <StateField />
        </Fields>
        <WrongFields values={{ state: 'CA' }}>
          <SelectField name="state" />
        </WrongFields>
      </Story>
      <Story name="RadioGroup">
        <Fields values={{ amount: 'all', plan: 'split' }}>
          <RadioGroup
            name="amount"
            label="How much would you like to pay?"
            options={[
              { value: 'all', label: 'The whole balance' },
              { value: 'due', label: 'What is due today, with the fees of the last month' },
              { value: 'none', label: 'Nothing', disabled: true },
            ]}
            allowOther
            otherLabel="Another amount"
            testID="amount"
          />
          <RadioGroup
            name="plan"
            options={[
              { value: 'split', children: <Typography>Split my rent</Typography> },
              { value: 'full', children: <Typography>Pay in full</Typography> },
              { value: 'later', children: <Typography>Not now</Typography>, disabled: true },
            ]}
            testID="plan"
          />
        </Fields>
      </Story>
      <Story name="Checkbox">
        <Fields values={{ agree: true }}>
          <Checkbox name="agree" testID="agree">
            {agreement}
          </Checkbox>
          <Checkbox name="open" required checkboxAlign={VerticalPosition.TOP}>
            {agreement}
          </Checkbox>
          <Checkbox name="open" checkboxPosition={HorizontalPosition.RIGHT} label="On the right">
            Tell me about new features
          </Checkbox>
          <Checkbox
            name="card"
            useSelectorCard
            selectorCardOptions={{ useSelected: true, borderRadius: 'md' }}
            testID="card"
          >
            The whole card ticks the box
          </Checkbox>
          <Inline space={4}>
            <StatelessCheckbox disabled />
            <StatelessCheckbox disabled selected />
            <StatelessCheckbox required selected />
          </Inline>
        </Fields>
      </Story>
      <Story name="ToggleSwitch">
        <Switches />
      </Story>
      <Story name="ToggleSwitch of the partner's pages">
        <Fields values={{ autopay: true }}>
          <Inline space={4}>
            <PartnerToggleSwitch name="autopay" testID="partner-switch" />
            <PartnerToggleSwitch name="off" />
            <UncontrolledToggleSwitch checked disabled />
            <UncontrolledToggleSwitch checked={false} disabled />
          </Inline>
        </Fields>
      </Story>
      <Story name="LargeCurrencyInput">
        <Fields values={{ rent: 185000, income: '' }}>
          <LargeCurrencyInput name="rent" helperText="Each month" testID="rent" />
          <LargeCurrencyInput name="income" allowCents testID="cents" />
          <LargeCurrencyInput name="rent" hasError errorText="This is more than your limit." />
        </Fields>
      </Story>
      <Story name="MoneyInputField">
        <Fields values={{ amount: '12345' }}>
          <MoneyInputField name="amount" label="Amount" testID="money" />
          <MoneyInputField name="amount" label="Whole dollars" disallowCents />
          <MoneyInputField name="amount" label="Disabled" disabled />
          <MoneyInputField name="amount" label="Small" smallMoneyField />
        </Fields>
        <WrongFields values={{ amount: '12345' }}>
          <MoneyInputField name="amount" />
        </WrongFields>
      </Story>
      <Story name="SingleSelectGroup">
        <Fields values={{ singleSelect: 'option1' }}>
          <SingleSelectGroup {...SingleSelectGroupMock} />
          <SingleSelectGroup {...SingleSelectGroupWithDisabledMock} />
          <SingleSelectGroup {...SingleSelectGroupListMock} />
        </Fields>
        <WrongFields values={{ singleSelect: '' }}>
          <SingleSelectGroup {...SingleSelectGroupMock} />
        </WrongFields>
      </Story>
    </Stories>
  );
}
