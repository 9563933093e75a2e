import { act, fireEvent, screen } from '@testing-library/react-native';

import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';

const input = () => screen.getByTestId('amount');
const shown = () => input().props.value;

describe('LargeCurrencyInput', () => {
  const renderInput = (amount: unknown, allowCents: boolean) =>
    renderInForm(<LargeCurrencyInput name="amount" testID="amount" allowCents={allowCents} />, {
      defaultValues: { amount },
    });

  it.each([
    // allowCents, value before, text, value after, shown after
    [false, '', '1500', 150000, '1500'],
    [false, 9999900, '999991', 9999900, '99999'],
    [false, 150000, '', '', ''],
    [false, 12345, '123.4', 12300, '123'],
    [false, '', '12.50', 1200, '12'],
    [true, '', '12.', 1200, '12.'],
    [true, '', '12.50', 1250, '12.50'],
    [true, '', '12.345', 1234, '12.34'],
    [true, '', '0012.5', 1250, '12.5'],
    [true, '', '.5', 50, '0.5'],
    [true, '', '1.2.3', 123, '1.23'],
    [true, 1200, '.', '', ''],
    [true, 1200, '12,', 1200, '12.'],
    [true, '', '1,234.50', 123450, '1234.50'],
  ])('with cents %s: %p, then the text "%s", gives %p', (allowCents, before, text, after, seen) => {
    const form = renderInput(before, allowCents);
    fireEvent.changeText(input(), text);
    expect(form.getValues('amount')).toBe(after);
    expect(shown()).toBe(seen);
  });

  it('rounds up to whole dollars when it is left', () => {
    const form = renderInput(1950, true);
    fireEvent(input(), 'blur');
    expect(form.getValues('amount')).toBe(2000);
    expect(shown()).toBe('20');
  });

  it('shows an amount that was set while somebody types', () => {
    const form = renderInput('', true);
    fireEvent.changeText(input(), '12.50');
    act(() => form.setValue('amount', 9900));
    expect(shown()).toBe('99');
  });
});

describe('MoneyInputField', () => {
  it.each([
    // disallowCents, value before, text, value after, shown after
    [false, '', '5', '5', '0.05'],
    [false, '123', '1.234', '1234', '12.34'],
    [false, '5', '0.0', '00', '0.00'],
    [false, '1234', '12.345', '1234', '12.34'],
    [true, '', '007', '700', '7'],
    [true, '1234500', '12,3456', '12345600', '123,456'],
    [true, '700', '7a', '700', '7'],
    [true, '', '12.50', '1200', '12'],
    [true, '700', '', '', ''],
  ])('whole dollars %s: "%s", then the text "%s", gives "%s"', (...row) => {
    const [disallowCents, before, text, after, seen] = row;
    const form = renderInForm(
      <MoneyInputField
        name="amount"
        testID="amount"
        disallowCents={disallowCents}
        maxLength={disallowCents ? undefined : 4}
      />,
      { defaultValues: { amount: before } },
    );
    fireEvent.changeText(input(), text);
    expect(form.getValues('amount')).toBe(after);
    expect(shown()).toBe(seen);
  });
});
