import { createContext, useContext } from 'react';
import type { ReactNode } from 'react';

const MobileWebStickyFooterContext = createContext(false);

/** Marks the flows whose footer sticks to the window in a phone's browser; the app itself does not ask. */
export const MobileWebStickyFooterProvider = ({ children }: { children: ReactNode }) => (
  <MobileWebStickyFooterContext.Provider value>{children}</MobileWebStickyFooterContext.Provider>
);

export const useMobileWebStickyFooter = () => useContext(MobileWebStickyFooterContext);
