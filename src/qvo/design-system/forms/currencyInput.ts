export type CentsValue = number | '';

export interface CurrencyEdit {
  value: CentsValue;
  /** The text to keep showing while the user is still typing. */
  editText: string;
}

/** A comma groups thousands, unless the phone's region writes its decimals with one. */
function toPointText(text: string): string {
  if (!new Intl.NumberFormat().format(1.5).includes(',')) return text;
  const withoutGroups = text.replace(/[.,](?=\d{3}[.,])/g, '');
  return withoutGroups.replaceAll(',', '.');
}

interface ReadOptions {
  allowCents: boolean;
  maxIntegerLength: number;
}

/**
 * Parses a typed or pasted amount; undefined rejects the change. A typed point stays in the text
 * even of whole dollars, or the zeros of "25.00" would make it 2500.
 */
export function readAmount(
  text: string,
  { allowCents, maxIntegerLength }: ReadOptions,
): CurrencyEdit | undefined {
  const [whole = '', ...rest] = toPointText(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  const cents = allowCents ? rest.join('').slice(0, 2) : '';
  const point = rest.length > 0 ? '.' : '';
  if (whole === '' && cents === '') return { value: '', editText: point && '0.' };

  const dollars = whole.replace(/^0+/, '') || '0';
  if ((allowCents ? dollars : whole).length > maxIntegerLength) return undefined;

  const amount = `${dollars}${point}${cents}`;
  return {
    value: Math.round(Number(amount) * 100),
    editText: allowCents || point ? amount : '',
  };
}

/** The amount as plain dollars: no sign, no grouping, no trailing zeros. */
export function toPlainDollars(value: unknown): string {
  return typeof value === 'number' && Number.isFinite(value) && value !== 0
    ? String(value / 100)
    : '';
}

/** The edit text counts only while it still reads as the field's value. */
export function isEditTextCurrent(editText: string, value: unknown): boolean {
  return editText !== '' && Math.round(Number(editText) * 100) === (value || 0);
}
