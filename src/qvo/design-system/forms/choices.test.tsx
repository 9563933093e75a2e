/*
 * Tests the radio group, the checkbox and the partner switch by pressing them inside a real form.
 * What counts is the value that ends up in the form and whether onPress was called, along with
 * what can be edited or is shown as checked.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { ToggleSwitch as PartnerToggleSwitch } from '@qvo/design-system/forms/PartnerToggleSwitch';
import { RadioGroup } from '@qvo/design-system/forms/RadioGroup';
import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

describe('RadioGroup', () => {
  const options = [
    { value: 'email', label: 'E-mail' },
    { value: 'phone', label: 'Phone', disabled: true },
  ];

  it('keeps the typed answer while a listed one is chosen', () => {
    const form = renderInForm(
      <RadioGroup name="answer" options={options} allowOther otherLabel="Other" testID="radio" />,
    );
    // A function, so that each check looks up the input again and sees its current props.
    const other = () => screen.getByTestId('radio-group-other-input');
    expect(other()).toHaveProp('editable', false);

    press('radio-other');
    fireEvent.changeText(other(), 'Fax');
    expect(form.getValues('answer')).toBe('Fax');

    // Choosing a listed option replaces the form's value but must not lose the typed text: "Fax"
    // comes back below without being typed again.
    press('radio-email');
    expect(form.getValues('answer')).toBe('email');
    expect(other()).toHaveProp('editable', false);

    press('radio-other');
    expect(form.getValues('answer')).toBe('Fax');
  });

  // The options here have children instead of labels. The "other" choice is then absent even
  // though allowOther is set, and a disabled card is found under a test ID ending in "-disabled".
  it('draws cards where the first option has no label, and blocks a disabled one', () => {
    const form = renderInForm(
      <RadioGroup
        name="plan"
        options={[
          { value: 'split', children: <Text>Split</Text> },
          { value: 'full', children: <Text>In full</Text>, disabled: true },
        ]}
        allowOther
        testID="radio"
      />,
    );
    expect(screen.queryByTestId('radio-other')).toBeNull();
    press('radio-full-disabled');
    expect(form.getValues('plan')).toBeUndefined();
    press('radio-split');
    expect(form.getValues('plan')).toBe('split');
    expect(screen.getByTestId('radio-split')).toBeChecked();
  });
});

// With a selector card the press goes to the card's own test ID, yet it must toggle the same form
// value as the box does.
it.each([
  ['its box', 'agree', false],
  ['the card around it', 'agree-selector-card', true],
])('a checkbox is toggled by %s', (_, testID, useSelectorCard) => {
  const onPress = jest.fn();
  const form = renderInForm(
    <Checkbox name="agree" testID="agree" useSelectorCard={useSelectorCard} onPress={onPress}>
      I agree
    </Checkbox>,
  );
  // The field has no default value, so the first press has to store true and the second a real
  // false rather than undefined.
  press(testID);
  expect(form.getValues('agree')).toBe(true);
  expect(onPress).toHaveBeenLastCalledWith(true);
  press(testID);
  expect(form.getValues('agree')).toBe(false);
});

// Neither control is given a disabled prop, so the block can only come from the form. They share
// one mock, which lets a single check cover both.
it('a form that is disabled blocks its checkboxes and switches', () => {
  const onPress = jest.fn();
  renderInForm(
    <>
      <Checkbox name="agree" testID="agree" onPress={onPress} />
      <PartnerToggleSwitch name="autopay" testID="autopay" onPress={onPress} />
    </>,
    { disabled: true },
  );
  press('agree');
  press('autopay');
  expect(onPress).not.toHaveBeenCalled();
});
