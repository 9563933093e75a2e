import type { ReactNode } from 'react';

/** Whether the user signs in to pay household bills, and in which way. */
export const useBillsOnboarding = () => ({ isLoading: false, isInBillsOaOnboarding: false });

/** What greets somebody who comes for the costs of moving in. */
export const usePropertyBannerText = (): string | undefined => undefined;

/** A long press opens the developer menu, once there is one. */
export const PressableToDevMenu = ({ children }: { children: ReactNode }) => children;
