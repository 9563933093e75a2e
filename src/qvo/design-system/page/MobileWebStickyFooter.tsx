import { createContext, useContext } from 'react';
import type { ReactNode } from 'react';

const MobileWebStickyFooterContext = createContext(false);

/** Marks the flows whose footer is sticky in a mobile browser; the native app ignores it. */
export const MobileWebStickyFooterProvider = ({ children }: { children: ReactNode }) => (
  <MobileWebStickyFooterContext.Provider value>{children}</MobileWebStickyFooterContext.Provider>
);

export const useMobileWebStickyFooter = () => useContext(MobileWebStickyFooterContext);
