export type CentsValue = number | '';

export interface CurrencyEdit {
  value: CentsValue;
  /** The text to keep showing while the user is still typing. */
  editText: string;
}

function readWholeDollars(text: string, maxIntegerLength: number): CurrencyEdit | undefined {
  const digits = (text.split('.')[0] ?? '').replace(/\D/g, '');
  if (digits === '') return { value: '', editText: '' };
  if (digits.length > maxIntegerLength) return undefined;
  return { value: Number(digits) * 100, editText: '' };
}

function readDollarsAndCents(text: string, maxIntegerLength: number): CurrencyEdit | undefined {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.');
  if (whole === '' && rest.join('') === '') return { value: '', editText: '' };

  const dollars = whole.replace(/^0+/, '') || '0';
  if (dollars.length > maxIntegerLength) return undefined;

  const editText = rest.length > 0 ? `${dollars}.${rest.join('').slice(0, 2)}` : dollars;
  return { value: Math.round(Number(editText) * 100), editText };
}

interface ReadOptions {
  allowCents: boolean;
  maxIntegerLength: number;
  /** The text that the input showed before the change. */
  shownText: string;
}

/** Parses a typed or pasted amount; undefined rejects the change. */
export function readAmount(text: string, options: ReadOptions): CurrencyEdit | undefined {
  if (!options.allowCents) return readWholeDollars(text, options.maxIntegerLength);
  // Some keyboards offer only a comma as the decimal sign; a pasted comma groups thousands.
  const typedComma = text === `${options.shownText},`;
  return readDollarsAndCents(typedComma ? `${options.shownText}.` : text, options.maxIntegerLength);
}

/** The amount as plain dollars: no sign, no grouping, no trailing zeros. */
export function toPlainDollars(value: unknown): string {
  return typeof value === 'number' && Number.isFinite(value) && value !== 0
    ? String(value / 100)
    : '';
}

/** The edit text counts only while it still reads as the field's value. */
export function isEditTextCurrent(editText: string, value: unknown): boolean {
  return editText !== '' && Math.round(Number(editText) * 100) === value;
}
