/*
 * Tests the two money inputs by feeding them text as a keyboard would, then comparing the form's
 * value with the text shown. LargeCurrencyInput stores a number of cents, or an empty string;
 * MoneyInputField stores the cents as a string of digits. Some tests send one finished text, while
 * others go key by key, because the field may rewrite its text after each key and the next one
 * builds on the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';

const input = () => screen.getByTestId('amount');
const shown = () => input().props.value;

/** One change for each key: "<" deletes, "←" moves the cursor, and any other key is typed. */
const typeKeys = (keys: string) => {
  // Counted from the end of the text, so the position survives typing and regrouping to its left.
  // In "1234←<" the field shows "12.34", the cursor stands before the 4, and deleting the 3 sends
  // "12.4".
  let afterCursor = 0;
  for (const key of keys) {
    if (key === '←') {
      afterCursor += 1;
      continue;
    }
    // Read again for each key, since the field may have dropped or added characters after the last
    // one.
    const text = shown();
    const cursor = text.length - afterCursor;
    const before = key === '<' ? text.slice(0, cursor - 1) : text.slice(0, cursor) + key;
    fireEvent.changeText(input(), before + text.slice(cursor));
  }
};

// Brings back the real Intl.NumberFormat, or the region of one test would carry over into the
// next.
afterEach(() => jest.restoreAllMocks());

describe('LargeCurrencyInput', () => {
  const renderInput = (amount: unknown, allowCents: boolean) =>
    renderInForm(<LargeCurrencyInput name="amount" testID="amount" allowCents={allowCents} />, {
      defaultValues: { amount },
    });

  // Values are in cents. A sixth whole digit is refused and the old amount stays, while extra
  // decimals are cut, not rounded: "12.345" gives 1234.
  it.each([
    // allowCents, value before, text, value after, shown after
    [false, '', '1500', 150000, '1500'],
    [false, 9999900, '999991', 9999900, '99999'],
    [false, 150000, '', '', ''],
    [false, 12345, '123.4', 12300, '123.'],
    [false, '', '12.50', 1200, '12.'],
    [true, '', '12.', 1200, '12.'],
    [true, '', '12.50', 1250, '12.50'],
    [true, '', '12.345', 1234, '12.34'],
    [true, '', '0012.5', 1250, '12.5'],
    [true, '', '.5', 50, '0.5'],
    [true, '', '1.2.3', 123, '1.23'],
    [true, 1200, '.', '', '0.'],
    [true, '', '1,234.50', 123450, '1234.50'],
  ])('with cents %s: %p, then the text "%s", gives %p', (allowCents, before, text, after, seen) => {
    const form = renderInput(before, allowCents);
    fireEvent.changeText(input(), text);
    expect(form.getValues('amount')).toBe(after);
    expect(shown()).toBe(seen);
  });

  // In whole dollars the zeros after a point are dropped but the point stays, so "25.00" shows
  // "25.". The next "<" therefore deletes the point, and a 0 then makes 250.
  it.each([
    // allowCents, region, keys, value, shown
    [false, 'en-US', '25.00', 2500, '25.'],
    [false, 'en-US', '25.00<0', 25000, '250'],
    [false, 'en-US', '250←.', 2500, '25.'],
    [false, 'en-US', '25.←1', 25100, '251.'],
    [false, 'en-US', '.50', 0, '0.'],
    [false, 'en-US', '1,500', 150000, '1500'],
    [true, 'en-US', '1,500', 150000, '1500'],
    [true, 'en-US', '1500←←←,', 150000, '1500'],
    [true, 'en-US', '1,500.25<<<<', 15000, '150'],
    [true, 'en-US', '.50', 50, '0.50'],
    [true, 'en-US', '12.50←←←<', 150, '1.50'],
    [true, 'de-DE', '12,50', 1250, '12.50'],
    [true, 'de-DE', '1250←←,', 1250, '12.50'],
    [true, 'de-DE', '12.5,0', 1250, '12.50'],
    [false, 'de-DE', '25,00', 2500, '25.'],
  ])('with cents %s in %s: the keys %s give %p', (allowCents, region, keys, after, seen) => {
    // Built before the spy is installed, while the constructor is still the real one. The mock
    // then returns this formatter whatever locale is asked for.
    const inRegion = new Intl.NumberFormat(region);
    jest.spyOn(Intl, 'NumberFormat').mockImplementation(() => inRegion);
    const form = renderInput('', allowCents);
    typeKeys(keys);
    expect(form.getValues('amount')).toBe(after);
    expect(shown()).toBe(seen);
  });

  // Until the blur the point is kept, and another 0 would be ignored as a decimal. Leaving the
  // field drops the point, so the same key turns 25 into 250.
  it('takes further digits of whole dollars once it was left after a point', () => {
    const form = renderInput('', false);
    typeKeys('25.0');
    fireEvent(input(), 'blur');
    expect(shown()).toBe('25');
    typeKeys('0');
    expect(form.getValues('amount')).toBe(25000);
  });

  // Here 1950 cents, or $19.50, becomes 2000 even though cents are allowed.
  it('rounds up to whole dollars when it is left', () => {
    const form = renderInput(1950, true);
    fireEvent(input(), 'blur');
    expect(form.getValues('amount')).toBe(2000);
    expect(shown()).toBe('20');
  });

  it('shows an amount that was set while somebody types', () => {
    const form = renderInput('', true);
    fireEvent.changeText(input(), '12.50');
    // The kept text "12.50" stands for 1250 cents and no longer matches the new value of 9900, so
    // the field has to show the value instead.
    act(() => form.setValue('amount', 9900));
    expect(shown()).toBe('99');
  });
});

describe('MoneyInputField', () => {
  // With cents allowed, digits fill in from the right and the typed point has no say: "1.234" is
  // read as 1234 and shown as "12.34". The limit of 4 digits applies to those rows only. In whole
  // dollars the stored string gains two zeros, so "007" is kept as "700".
  it.each([
    // disallowCents, value before, text, value after, shown after
    [false, '', '5', '5', '0.05'],
    [false, '123', '1.234', '1234', '12.34'],
    [false, '5', '0.0', '00', '0.00'],
    [false, '1234', '12.345', '1234', '12.34'],
    [true, '', '007', '700', '7'],
    [true, '1234500', '12,3456', '12345600', '123,456'],
    [true, '700', '7a', '700', '7'],
    [true, '', '12.50', '1200', '12.'],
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

  // A trailing point is shown only while the user types: "1,500." becomes "1,500" on leaving, and
  // a lone "." is cleared.
  it.each([
    // whole dollars, keys, value, shown, shown after the field is left
    [true, '1500.00', '150000', '1,500.', '1,500'],
    [true, '1,500.0<0', '1500000', '15,000', '15,000'],
    [true, '.5', '', '.', ''],
    [false, '1,500.00', '150000', '1500.00', '1500.00'],
    [false, '1234←<', '124', '1.24', '1.24'],
  ])('whole dollars %s: the keys %s give "%s"', (disallowCents, keys, after, seen, seenLater) => {
    const form = renderInForm(
      <MoneyInputField name="amount" testID="amount" disallowCents={disallowCents} />,
      { defaultValues: { amount: '' } },
    );
    typeKeys(keys);
    expect(form.getValues('amount')).toBe(after);
    expect(shown()).toBe(seen);
    fireEvent(input(), 'blur');
    expect(shown()).toBe(seenLater);
  });
});
