/**
 * Converts between cents, dollars and the text that users read or type. The formatters take cents
 * and go through this division, while the parser and `toCents` go the other way and round to whole
 * cents. The helpers for typed text work on strings alone, so a half-typed amount such as "12."
 * keeps its form.
 */
export function toDollars(cents: number): number {
  return cents / 100;
}

/** 123456 gives "1234.56". */
export function formatToCurrencyWithCents(cents: number | string, decimals?: number): string {
  // `parseInt` cuts off a fraction of a cent. `||` makes 0 decimals mean 2 as well.
  return toDollars(parseInt(String(cents), 10)).toFixed(decimals || 2);
}

/** 123456 gives "$1234.56". */
export function formatToDollarAmount(cents: number, decimals?: number): string {
  // The sign is written apart from the absolute amount, which puts it before the dollar sign:
  // -2500 gives "-$25.00".
  return `${cents < 0 ? '-' : ''}$${formatToCurrencyWithCents(Math.abs(cents), decimals)}`;
}

interface DollarAmountOptions {
  /** When false, whole dollars lose their ".00"; other amounts keep their cents. */
  showCents?: boolean;
  showCurrencySymbol?: boolean;
}

/** 123456 gives "$1,234.56". */
export function formatDollarAmount(
  cents: number | string | null | undefined,
  { showCents = true, showCurrencySymbol = true }: DollarAmountOptions = {},
): string {
  // Null, undefined and text that is no number all become 0.
  const amount = Number(cents) || 0;
  const [whole = '', decimals] = toDollars(Math.abs(amount)).toFixed(2).split('.');
  const isWhole = amount % 100 === 0;
  return [
    amount < 0 ? '-' : '',
    showCurrencySymbol ? '$' : '',
    groupThousands(whole),
    showCents || !isWhole ? `.${decimals}` : '',
  ].join('');
}

export function formatWholeDollarAmount(value: number | string | null | undefined): string {
  const text = String(value ?? '').replaceAll(',', '');
  // Only plain digits are regrouped; "12.5" or other text comes back without its commas.
  return /^\d+$/.test(text) ? groupThousands(text) : text;
}

function groupThousands(digits: string): string {
  // Puts a comma wherever the digits that follow form complete groups of three. `\B` prevents one
  // at the very start, so "123456" gives "123,456".
  return digits.replace(/\B(?=(\d{3})+$)/g, ',');
}

export function extractNumericValue(text: string): string {
  return text.replace(/\D/g, '');
}

/** What a user typed, in cents; undefined if it holds no number. */
export function parseCurrencyToCents(typed: string | null | undefined): number | undefined {
  // Only digits and dots survive, so a minus sign is lost. The first dot separates the cents and
  // later ones vanish: "12.3.4" is read as 12.34.
  const [whole, ...decimals] = String(typed ?? '')
    .replace(/[^\d.]/g, '')
    .split('.');
  const digits = `${whole}.${decimals.join('')}`;
  return digits === '.' ? undefined : Math.round(Number(digits) * 100);
}

export function isValidCurrencyFormat(typed: string | null | undefined): boolean {
  // Accepts unfinished input too, including an empty text and a lone dot.
  return /^\d*\.?\d{0,2}$/.test(typed ?? '');
}

/** Strips redundant leading zeros while the user types. */
export function normalizeCurrencyString(typed: string | null | undefined): string {
  const text = typed ?? '';
  if (text.startsWith('.')) return `0${text}`;
  if (/^0+0\./.test(text)) return text.slice(1);
  // The lookahead keeps the last character, so "000" becomes "0" and not an empty text.
  return text.includes('.') ? text : text.replace(/^0+(?=.)/, '');
}

/** Rounds half up, after dropping the float noise that would turn 1.005 into 1.00. */
export function roundHalfUp(value: number, decimals = 0): number {
  const factor = 10 ** decimals;
  return Math.round(Number((value * factor).toFixed(6))) / factor;
}

/**
 * Goes through `roundHalfUp` to lose float noise: 1.005 gives 101, although 1.005 * 100 is just
 * below 100.5.
 */
export function toCents(dollars: number): number {
  return roundHalfUp(dollars * 100);
}
