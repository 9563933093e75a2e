/** The values that screens choose from for the properties of their events. */

export const HomeEvent = {
  BALANCE_DETAILS: 'balance_details',
  BALANCE_SECTION_COPY: 'balance_section_copy_info',
  BALANCE_SECTION_TOGGLE: 'balance_section_show_info',
  RENT_BREAKDOWN: 'rent_breakdown',
  RENT_HISTORY: 'rent_history',
  PAYMENT_ITEM: 'payment_item',
  PAYMENT_ITEM_CTA: 'payment_item_cta',
  MAKE_PAYMENT: 'make_payment',
  REFUND_PAYMENT: 'refund_payment',
  NEED_MORE_TIME: 'need_more_time',
  REQUEST_REACTIVATION: 'request_reactivation',
  RE_APPLY: 're_apply',
  SEE_NEXT_MONTH: 'see_next_month',
  CHANGE_CARD: 'change_card',
  P2P_UPDATE_PROPERTY: 'p2p_update_property',
  P2P_UPDATE_RENT: 'p2p_update_rent',
  P2P_UPDATE_ADDRESS: 'p2p_update_address',
  STEP_UP_ONBOARDING_START: 'step_up_onboarding_start',
  ATTEMPT_REACTIVATION: 'attempt_reactivation',
  RENT_STATUS_CARD_CTA: 'rent_status_card_cta',
  LEARN_MORE: 'learn_more',
  LEARN_MORE_LINK: 'learn_more_link',
  HELP_LINK: 'help_link',
} as const;

/**
 * The values cannot be derived from the keys: ADDRESS_LINE_ONE is sent as "address_line_1". Here
 * as elsewhere, "as const" keeps each value a literal type, so a typo does not pass as just
 * another string.
 */
export const ChangeCardEvent = {
  ADDRESS_LINE_ONE: 'address_line_1',
  ADDRESS_LINE_TWO: 'address_line_2',
  NAME_ON_CARD: 'name_on_card',
  CARD_INFO: 'card_info',
  CITY: 'city',
  STATE: 'state',
  ZIP: 'zip',
} as const;

export const ServiceIssueEvent = {
  UPDATE_CTA: 'update_cta',
  CONFIRM_RENT: 'confirm_rent',
  SOMETHING_WRONG: 'something_wrong',
} as const;

export const OrvaVozezareEvent = {
  REFUND_NOT_NEEDED: 'refund_not_needed',
  VIEW_CARD_DETAILS: 'view_card_details',
} as const;

/**
 * Several of these strings return in narrower sets below, such as "primary_cta" in
 * MultiCardModalCta and "never_mind" in BillAutopayModalObject. The value alone therefore does not
 * tell which screen it came from.
 */
export const ObjectType = {
  DISCLOSURE: 'disclosure',
  PRIMARY_CTA: 'primary_cta',
  SECONDARY_CTA: 'secondary_cta',
  AMOUNT_INPUT: 'amount_input',
  CHANGE_CARD: 'change_card',
  CARD_INFO: 'card_info',
  ADD_CARD: 'add_card',
  ADD_FUNDS: 'add_funds',
  PAYMENT_METHODS_SECTION: 'payment_methods_section',
  CONTINUE: 'continue',
  NEVER_MIND: 'never_mind',
  GOT_IT: 'got_it',
  CTA: 'cta',
  UNKNOWN: 'unknown',
  MAKE_FIRST_PAYMENT: 'make_first_payment',
  CONFIRM: 'confirm',
} as const;

/**
 * Mixes pictures, such as "lock" and "heart", with states, such as "processing", so do not read
 * each value as a payment's status.
 */
export const HomePaymentItemType = {
  LOCK: 'lock',
  HOURGLASS: 'hourglass',
  CHECK: 'check',
  CALENDAR: 'calendar',
  REFUND: 'refund',
  ALERT: 'alert',
  PROCESSING: 'processing',
  HEART: 'heart',
} as const;

/**
 * The tooltip and the button in the modal have separate values, so opening the explanation and
 * acting on it can be told apart.
 */
export const TransactionDetailsEvent = {
  AMOUNT_BREAKDOWN_FEE: 'amount_breakdown_fee',
  RESCHEDULE: 'reschedule',
  CREDIT_USAGE_TOOLTIP: 'credit_usage_tooltip',
  CREDIT_USAGE_MODAL_CTA: 'credit_usage_modal_cta',
} as const;

/**
 * The "risk_modal_" prefix sets these two buttons apart from the plain "primary_cta" and
 * "secondary_cta" of ObjectType.
 */
export const RescheduleEvents = {
  DAY: 'day',
  CANCEL: 'cancel',
  RISK_MODAL_PRIMARY_CTA: 'risk_modal_primary_cta',
  RISK_MODAL_SECONDARY_CTA: 'risk_modal_secondary_cta',
} as const;

export const ActivityEvents = {
  TRANSACTION: 'transaction',
} as const;

/**
 * "continue" is also in ObjectType, and "contact_support" in IvSuspensionErrorObject.
 */
export const CtaType = {
  DONE: 'done',
  CONTACT_SUPPORT: 'contact_support',
  CONTINUE: 'continue',
  CLOSE: 'close',
} as const;

/**
 * Compare whole values and not beginnings: "rollover" also starts "rollover_pending_risk_review",
 * and "past_due_rent" also starts "past_due_rent_approval_required".
 */
export const AccountStatusErrorCode = {
  NOT_COVERED: 'not_covered',
  SECOND_PAYMENT_PAST_DUE: 'second_payment_past_due',
  MMF_PAST_DUE: 'mmf_past_due',
  ROLLOVER: 'rollover',
  ROLLOVER_PENDING_RISK_REVIEW: 'rollover_pending_risk_review',
  SUSPENDED_DQ: 'suspended_dq',
  SUSPENDED_NOT_DQ: 'suspended_not_dq',
  CANCELED: 'canceled',
  P2P_DEACTIVATED: 'p2p_deactivated',
  P2P_UNCONFIRMED_RENT: 'p2p_unconfirmed_rent',
  P2P_UNCONFIRMED_ADDRESS: 'p2p_unconfirmed_address',
  P2P_KYC_FAILURE: 'p2p_kyc_failure',
  OA_BP_LATE_ONBOARD: 'oa_bp_late_onboard',
  PAST_DUE_RENT: 'past_due_rent',
  PAST_DUE_RENT_APPROVAL_REQUIRED: 'past_due_rent_approval_required',
  DEACTIVATED_UNPAID_MMFS: 'deactivated_unpaid_mmfs',
  DEACTIVATED_REACTIVATION_DENIED: 'deactivated_reactivation_denied',
} as const;

/**
 * CHANGE_SECOND_PAYMENT is sent as "change_2nd_payment", with a digit that its key does not show.
 * RENT_AUTOPAY gives no direction, while the two TURN values do.
 */
export const RentAndPaymentsEvents = {
  CHANGE_SECOND_PAYMENT: 'change_2nd_payment',
  ESTIMATED_RENT: 'estimated_rent',
  RENT_AUTOPAY: 'rent_autopay',
  TURN_OFF_AUTOPAY: 'turn_off_autopay',
  TURN_ON_AUTOPAY: 'turn_on_autopay',
  PLAN: 'plan',
} as const;

/**
 * Has no value in common with ReviewPaymentsObject below, so the two similar names are not
 * interchangeable.
 */
export const ReviewPaymentsEvents = {
  RENT_EDIT: 'rent_edit',
  EXTENDED_BP_WINDOW_LEARN_MORE: 'extended_bp_window_learn_more',
} as const;

export const ChangeSecondPaymentEvents = {
  SLIDER: 'slider',
} as const;

/**
 * "withdraw" is also the one value of PaymentMethodsObject, so a change to either string has to
 * consider the other.
 */
export const PaymentMethodsEvents = {
  WITHDRAW: 'withdraw',
  ORVA_FUNDS_HELP: 'orva_funds_help',
} as const;

export const MakePaymentEvents = {
  OUTSTANDING_BALANCE: 'outstanding_balance',
} as const;

export const OrvaFundsScreenType = {
  DEFAULT: 'default',
  TC: 'tc',
} as const;

export const OrvaFundsEducationEvents = {
  ORVA_FUNDS_TC_CHECK: 'orva_funds_tc_check',
} as const;

export const ModalType = {
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;

/**
 * The two DDA values are distinct, so a check for one does not cover the other.
 */
export const OrvaVozezareIntegrationType = {
  VIRTUAL_CARD: 'virtual_card',
  EARLY_PAY_DDA: 'early_pay_dda',
  STANDARD_DDA: 'standard_dda',
  DIRECT_INTEGRATION: 'direct_integration',
} as const;

export const HomeNotification = {
  OA_EARLY_PAY_BALANCE_OUT_OF_RANGE: 'oa_early_pay_balance_out_of_range',
} as const;

export const OAConfirmRentType = {
  CHANGE_ESTIMATED_RENT: 'change_estimated_rent',
  AMOUNT_NOT_RECOGNIZED: 'amount_not_recognized',
} as const;

/**
 * "P2P" is in capitals, unlike "p2p_update_rent" and its like. Comparisons are case-sensitive, so
 * lowercasing it would make a different value.
 */
export const ApproveConfirmationEvent = {
  P2P: 'P2P',
  DEFAULT: 'default',
} as const;

/**
 * The same three strings as the autopay members of RentAndPaymentsEvents, so something else in the
 * event has to tell the two apart.
 */
export const EmbedSettingsEvents = {
  TURN_OFF_AUTOPAY: 'turn_off_autopay',
  TURN_ON_AUTOPAY: 'turn_on_autopay',
  RENT_AUTOPAY: 'rent_autopay',
} as const;

export const MakePaymentRefactorType = {
  LEGACY: 'legacy',
  TEMPLATE: 'template',
} as const;

/**
 * Covers things that are shown as well as pressed: "total_fees_modal_view" and
 * "interest_free_nudge_viewed" stand beside the values for tooltips and buttons.
 */
export const PricingEvents = {
  TOTAL_FEES_TOOLTIP: 'total_fees_tooltip',
  TOTAL_FEES_MODAL_VIEW: 'total_fees_modal_view',
  TOTAL_FEES_MODAL_CTA: 'total_fees_modal_cta',
  INTEREST_FREE_NUDGE_VIEWED: 'interest_free_nudge_viewed',
  WHAT_DO_FEES_COVER_CTA: 'what_do_fees_cover_cta',
} as const;

/**
 * The second payment is spelled differently from set to set: "payment_2" here, "second_payment" in
 * PaymentDueBalanceType and "second" in FailedPaymentType. The members cannot be swapped.
 */
export const BillsHomePaymentObject = {
  PAYMENT_1: 'payment_1',
  PAYMENT_2: 'payment_2',
  FULL_PAYMENT: 'full_payment',
  PAY_NOW: 'pay_now',
} as const;

export const BillsHomeNavigationObject = {
  BILLS: 'bills',
  SETTINGS: 'settings',
} as const;

/**
 * The last two differ in direction: the user pays Orva in one, and Orva pays the biller in the
 * other.
 */
export const BillerDetailsObject = {
  SETTINGS: 'settings',
  BILLER_CARD: 'biller_card',
  USER_PAYMENT_TO_ORVA: 'user_payment_to_orva',
  ORVA_PAYMENT_TO_BILLER: 'orva_payment_to_biller',
} as const;

/**
 * "make_payment" is also in HomeEvent and BillsActionObject.
 */
export const BillPaymentDetailsObject = {
  PAYMENT_METHODS: 'payment_methods',
  VIEW_BILL_DETAILS: 'view_bill_details',
  MAKE_PAYMENT: 'make_payment',
} as const;

export const ReviewPaymentsObject = {
  CONFIRM_PAYMENT: 'confirm_payment',
  RESCHEDULE: 'reschedule',
  CONTINUE: 'continue',
} as const;

/**
 * "remove_bill" is also in RemoveBillModalObject, so the string alone does not separate the choice
 * in the settings from the one in the modal.
 */
export const BillerSettingsObject = {
  PAYMENT_PLAN: 'payment_plan',
  BILL_AUTOPAY: 'bill_autopay',
  PAYMENT_METHOD: 'payment_method',
  REMOVE_BILL: 'remove_bill',
} as const;

export const PaymentPlanType = {
  SPLIT_PAY: 'split_pay',
  PAY_IN_FULL: 'pay_in_full',
} as const;

/**
 * Strings and not booleans. Both are truthy, so compare with the member and do not test the value
 * itself.
 */
export const AutopayToggleValue = {
  ON: 'on',
  OFF: 'off',
} as const;

export const ChangeCardObject = {
  ADD_CARD: 'add_card',
} as const;

/**
 * Backing out is "never_mind" here but "cancel" in RemoveBillModalObject, so a count of abandoned
 * modals needs both.
 */
export const BillAutopayModalObject = {
  TURN_OFF: 'turn_off',
  NEVER_MIND: 'never_mind',
} as const;

export const RemoveBillModalObject = {
  REMOVE_BILL: 'remove_bill',
  CANCEL: 'cancel',
} as const;

export const OaLaunchSplashObject = {
  SPLIT_MY_BILL: 'split_my_bill',
} as const;

/**
 * "pay", "make_payment" and "pay_balance" are three separate values, as are "change" and
 * "change_card". Matching on a part of the string would mix them up.
 */
export const BillsActionObject = {
  MAKE_PAYMENT: 'make_payment',
  PAY: 'pay',
  PAY_BALANCE: 'pay_balance',
  CLOSE: 'close',
  CHANGE: 'change',
  CHANGE_CARD: 'change_card',
  BILLS_HOME: 'bills_home',
  UPDATE_CARD: 'update_card',
} as const;

export const PaymentMethodsObject = {
  WITHDRAW: 'withdraw',
} as const;

export const PaymentDueBalanceType = {
  SECOND_PAYMENT: 'second_payment',
  OUTSTANDING: 'outstanding',
} as const;

export const FailedPaymentType = {
  FIRST: 'first',
  SECOND: 'second',
} as const;

export const HomePaymentFailedErrorName = {
  UNABLE_TO_PAY: 'unable_to_pay',
  UNABLE_TO_CONNECT: 'unable_to_connect',
} as const;

/**
 * "close" is shared with the about, manual review and expired sets that follow, while the approved
 * set has just "continue" and the error set just "contact_support".
 */
export const IvSuspensionSplashObject = {
  VERIFY_INCOME: 'verify_income',
  CLOSE: 'close',
} as const;

export const IvSuspensionAboutObject = {
  CONTINUE: 'continue',
  CLOSE: 'close',
  HELP_CENTER: 'help_center',
} as const;

export const IvSuspensionApprovedObject = {
  CONTINUE: 'continue',
} as const;

/**
 * Equal to the expired set below, so the value does not show which of the two outcomes the user
 * saw.
 */
export const IvSuspensionManualReviewObject = {
  CLOSE: 'close',
} as const;

export const IvSuspensionExpiredObject = {
  CLOSE: 'close',
} as const;

export const IvSuspensionErrorObject = {
  CONTACT_SUPPORT: 'contact_support',
} as const;

/**
 * The variant table at the end maps four of these from the card form. REMOVE_BACKUP is not in it,
 * since no variant there stands for a removal.
 */
export const MultiCardAction = {
  UPDATE_PRIMARY: 'update_primary',
  ADD_BACKUP: 'add_backup',
  ADD_CARD: 'add_card',
  UPDATE_BACKUP: 'update_backup',
  REMOVE_BACKUP: 'remove_backup',
} as const;

/**
 * Dismissing has its own value, so it need not be counted as the secondary button.
 */
export const MultiCardModalCta = {
  PRIMARY_CTA: 'primary_cta',
  SECONDARY_CTA: 'secondary_cta',
  DISMISS: 'dismiss',
} as const;

/**
 * "add_card" is the same string as MultiCardAction.ADD_CARD, though the two belong to different
 * sets.
 */
export const CardSelectionAction = {
  CARD_SELECTED: 'card_selected',
  ADD_CARD: 'add_card',
} as const;

/**
 * Agreeing is "confirm" here, where RemoveBillModalObject sends "remove_bill".
 */
export const RemoveConfirmAction = {
  CONFIRM: 'confirm',
  CANCEL: 'cancel',
} as const;

/** By the variant of the form in which a card is added or updated. */
export const VARIANT_TO_MULTI_CARD_ACTION = {
  UPDATE_PRIMARY_CARD: MultiCardAction.UPDATE_PRIMARY,
  ADD_BACKUP_CARD: MultiCardAction.ADD_BACKUP,
  ADD_CARD: MultiCardAction.ADD_CARD,
  UPDATE_BACKUP_CARD: MultiCardAction.UPDATE_BACKUP,
} as const;
