/** Whether stored funds are to be offered for this month's rent. They are not, so far. */
export const useOrvaFundsTakeover = (_: { enabled: boolean }) => ({
  shouldShowOrvaFundsTakeover: false,
  isBillStatusStillLoading: false,
});
