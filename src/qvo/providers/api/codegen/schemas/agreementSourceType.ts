/**
 * Keys equal values, so the keyof type matches the runtime strings.
 */
export const AgreementSourceType = Object.freeze({
  MARKDOWN: 'MARKDOWN',
  PDF: 'PDF',
});
export type AgreementSourceType = keyof typeof AgreementSourceType;
