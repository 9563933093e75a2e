/** Why a card was not added. The values also go to analytics, so their spelling stays. */
export const AddCardFailureReason = Object.freeze({
  STRIPE_DENIAL: 'STRIPE_DENIAL',
  STRIPE_CARD_ISSUE: 'STRIPE_CARD_ISSUE',
  STRIPE_PROCESSING_ERROR: 'STRIPE_PROCESSING_ERROR',
  CARD_NOT_ACCEPTED: 'CARD_NOT_ACCEPTED',
  SUSPISCIOUS: 'SUSPISCIOUS',
  RATE_LIMIT: 'RATE_LIMIT',
  PREPAID: 'PREPAID',
  NON_US: 'NON_US',
  GENERIC: 'GENERIC',
  NON_DEBIT: 'NON_DEBIT',
  CARD_ALREADY_ADDED_AS_PRIMARY: 'CARD_ALREADY_ADDED_AS_PRIMARY',
  CARD_ALREADY_ADDED_AS_BACKUP: 'CARD_ALREADY_ADDED_AS_BACKUP',
  CARD_ALREADY_IN_WALLET: 'CARD_ALREADY_IN_WALLET',
  STANDALONE_THREE_DS_FAILURE: 'STANDALONE_THREE_DS_FAILURE',
  DISCOVER_NOT_SUPPORTED: 'DISCOVER_NOT_SUPPORTED',
});
/**
 * Shares its name with the object above, so one import serves as both value and type. Every key
 * equals its value, which is why the union of keys also describes the values.
 */
export type AddCardFailureReason = keyof typeof AddCardFailureReason;

/**
 * Picks the three reasons that start with `STRIPE_`. A new reason with that prefix joins this type
 * by itself, and the compiler then demands a list for it below.
 */
type ProcessorReason = Extract<AddCardFailureReason, `STRIPE_${string}`>;

/**
 * Grouped by reason for easy reading and turned round below into a lookup by code. Keep each code
 * in one list: for a duplicate, the later entry would silently win in `Object.fromEntries`.
 */
const declineCodes: Record<ProcessorReason, readonly string[]> = {
  STRIPE_CARD_ISSUE: [
    'incorrect_number',
    'incorrect_cvc',
    'incorrect_pin',
    'invalid_account',
    'invalid_cvc',
    'invalid_expiry_month',
    'invalid_expiry_year',
    'invalid_pin',
    'testmode_decline',
  ],
  STRIPE_PROCESSING_ERROR: ['processing_error', 'reenter_transaction', 'try_again_later'],
  STRIPE_DENIAL: [
    'authentication_required',
    'approve_with_id',
    'call_issuer',
    'card_not_supported',
    'card_velocity_exceeded',
    'currency_not_supported',
    'do_not_honor',
    'do_not_try_again',
    'expired_card',
    'fraudulent',
    'generic_decline',
    'insufficient_funds',
    'incorrect_zip',
    'invalid_amount',
    'issuer_not_available',
    'lost_card',
    'new_account_information_available',
    'no_action_taken',
    'not_permitted',
    'offline_pin_required',
    'online_or_offline_pin_required',
    'pickup_card',
    'pin_try_exceeded',
    'restricted_card',
    'revocation_of_all_authorizations',
    'revocation_of_authorization',
    'security_violation',
    'service_not_allowed',
    'stolen_card',
    'stop_payment_order',
    'transaction_not_allowed',
    'withdrawal_count_limit_exceeded',
  ],
};

/** What each decline code of the card processor means to the person who enters the card. */
export const StripeErrorMapping: Readonly<
  Record<string, { declineCode: string; type: ProcessorReason }>
> = Object.fromEntries(
  (Object.keys(declineCodes) as ProcessorReason[]).flatMap((type) =>
    declineCodes[type].map((declineCode) => [declineCode, { declineCode, type }]),
  ),
);

/**
 * `Object.hasOwn` keeps inherited names such as `toString` from counting as a match.
 * `expired_card` gives `STRIPE_DENIAL` and `invalid_cvc` gives `STRIPE_CARD_ISSUE`, while an
 * absent or unlisted code gives `GENERIC`.
 */
export const getStripeFailureMessage = (declineCode?: string): AddCardFailureReason =>
  declineCode && Object.hasOwn(StripeErrorMapping, declineCode)
    ? StripeErrorMapping[declineCode]!.type
    : AddCardFailureReason.GENERIC;
