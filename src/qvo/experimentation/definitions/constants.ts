/** The control group of an Amplitude experiment. */
export const CONTROL = 'control';

/** For experiments with a single treatment. */
export const DefaultVariantValues = Object.freeze({ Treatment: 'treatment' });
