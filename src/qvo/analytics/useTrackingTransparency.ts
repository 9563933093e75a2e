const NOTHING_TO_ASK = {
  status: null,
  shouldShowPrompt: false,
  requestTrackingPermission: async () => {},
  isRequesting: false,
};

/** Android needs no tracking permission. */
export const useTrackingTransparency = () => NOTHING_TO_ASK;
