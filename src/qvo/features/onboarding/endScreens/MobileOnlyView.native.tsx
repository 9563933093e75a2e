import type { ReactNode } from 'react';

/** Shows its children in the phone app alone. */
export const MobileOnlyView = ({ children }: { children: ReactNode }) => children;
