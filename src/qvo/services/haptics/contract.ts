/** Ends with the haptic, also when the device could not play it. */
export type PlaySuccessHaptic = () => Promise<void>;
