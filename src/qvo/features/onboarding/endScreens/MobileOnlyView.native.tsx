/*
 * Hands its children through unchanged on native platforms, without a wrapper.
 */
import type { ReactNode } from 'react';

export const MobileOnlyView = ({ children }: { children: ReactNode }) => children;
