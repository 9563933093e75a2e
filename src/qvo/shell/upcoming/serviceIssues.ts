/** Whether a problem of the month's rent is to be solved step by step. Nothing is, so far. */
export const useGuidedServiceIssue = (_: { enabled: boolean }) => ({
  shouldHandleGuidedServiceIssue: false,
  isBillStatusStillLoading: false,
});
