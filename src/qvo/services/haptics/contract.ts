/** Resolves after the haptic, even if the device could not play it. */
export type PlaySuccessHaptic = () => Promise<void>;
