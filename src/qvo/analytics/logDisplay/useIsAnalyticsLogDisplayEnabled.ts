/*
 * Holds one in-memory switch, which components subscribe to through the hook and other code reads
 * directly.
 */
import { create } from 'zustand';

/** Off at every start of the app. */
const useSwitch = create(() => false);

export const isAnalyticsLogDisplayEnabled = () => useSwitch.getState();

const toggleAnalyticsLogDisplayEnabled = () => useSwitch.setState(!useSwitch.getState(), true);

export const useIsAnalyticsLogDisplayEnabled = () => ({
  isEnabled: useSwitch(),
  toggleAnalyticsLogDisplayEnabled,
});
