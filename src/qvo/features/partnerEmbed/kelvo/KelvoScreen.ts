/**
 * Builds the paths of the partner's screens from one root, which the analytics also use to
 * recognise the client, so both follow when the root changes.
 */
const PARTNER_EMBED_ROOT = '/partner-embed';
export const KELVO_ROOT = `${PARTNER_EMBED_ROOT}/kelvo`;

export const KelvoScreen = {
  INDEX: KELVO_ROOT,
  CHOOSE_PAYMENT_PLAN: `${KELVO_ROOT}/choose-payment-plan`,
  CONFIRM_SCHEDULE: `${KELVO_ROOT}/confirm-schedule`,
  PAYMENT_ERROR: `${KELVO_ROOT}/payment-error`,
  ELIGIBILITY_ERROR: `${KELVO_ROOT}/eligibility-error`,
  GENERIC_ERROR: `${KELVO_ROOT}/generic-error`,
  WARNING_OUTSIDE_BP: `${KELVO_ROOT}/warning-outside-bp`,
  TILA: `${KELVO_ROOT}/agreements/tila`,
} as const;
