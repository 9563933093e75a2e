/** Whether a value can be sent in an HTTP header. Anything else makes every request throw. */
export const isHeaderText = (value: unknown): value is string =>
  typeof value === 'string' && /^[\x21-\x7e]+$/.test(value);
