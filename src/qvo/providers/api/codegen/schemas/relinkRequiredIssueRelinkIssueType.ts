/**
 * Its only issue type, INACTIVE, matches a product connection status string.
 */
export const RelinkRequiredIssueRelinkIssueType = Object.freeze({
  INACTIVE: 'INACTIVE',
});
export type RelinkRequiredIssueRelinkIssueType = keyof typeof RelinkRequiredIssueRelinkIssueType;
