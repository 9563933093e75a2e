const NOTHING_TO_ASK = {
  status: null,
  shouldShowPrompt: false,
  requestTrackingPermission: async () => {},
  isRequesting: false,
};

/** Android asks for no permission to track. */
export const useTrackingTransparency = () => NOTHING_TO_ASK;
