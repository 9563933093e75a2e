/*
 * Renders null on web, so whatever it wraps is never mounted.
 */
import type { ReactNode } from 'react';

export const MobileOnlyView = (_: { children: ReactNode }) => null;
