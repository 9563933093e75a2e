/** Finds out whether a new user may be judged by bank data; the way in waits for the answer. */
export const useOrvaVozezareCfuEligibility = ({ isNewUser }: { isNewUser: boolean }) => ({
  isReady: isNewUser,
});
