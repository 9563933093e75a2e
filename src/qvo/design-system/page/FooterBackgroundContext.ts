import { createContext } from 'react';

export type FooterBackground = 'lighter' | 'dark' | 'brand' | 'transparent';

/** The default background of the footers below. */
export const FooterBackgroundContext = createContext<FooterBackground | undefined>(undefined);
