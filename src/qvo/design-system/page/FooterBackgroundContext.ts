import { createContext } from 'react';

export type FooterBackground = 'lighter' | 'dark' | 'brand' | 'transparent';

/** The background of every footer below that names none. */
export const FooterBackgroundContext = createContext<FooterBackground | undefined>(undefined);
