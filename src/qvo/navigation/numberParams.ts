/**
 * An amount in cents or a count, from a route param. It is read up to the first character that is
 * not a digit; without digits, or below 1, it counts as absent.
 */
export function readNumberParam(text: string | undefined): number | undefined {
  const value = Number.parseInt(text ?? '', 10);
  return Number.isSafeInteger(value) && value >= 1 ? value : undefined;
}

/** How many installments are paid at once: one, unless the param asks for more. */
export function readInstallmentCount(text: string | undefined): number {
  return readNumberParam(text) ?? 1;
}
