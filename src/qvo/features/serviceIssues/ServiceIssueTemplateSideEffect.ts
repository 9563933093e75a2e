/** What a matched service-issue row changes elsewhere on the screen. */
export const ServiceIssueTemplateSideEffect = Object.freeze({
  HIDE_OA_MESSAGING_CARD: 'HIDE_OA_MESSAGING_CARD',
  HIDE_DOWNPAYMENT_PAY_NOW_CTA: 'HIDE_DOWNPAYMENT_PAY_NOW_CTA',
  SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE: 'SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE',
  SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE: 'SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE',
});
export type ServiceIssueTemplateSideEffect = keyof typeof ServiceIssueTemplateSideEffect;
