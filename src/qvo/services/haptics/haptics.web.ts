/*
 * Resolves at once, since the browser build plays no haptics.
 */
import type { PlaySuccessHaptic } from './contract';

export const playSuccessHaptic: PlaySuccessHaptic = async () => {};
