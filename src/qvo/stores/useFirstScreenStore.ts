import { create } from 'zustand';

/** Whether the first screen is up. Work that would slow the start down waits for it. */
export const useFirstScreenStore = create(() => ({ isShown: false }));

export const markFirstScreenShown = () => useFirstScreenStore.setState({ isShown: true });
