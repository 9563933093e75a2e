import { Portal, PortalHost } from '@gorhom/portal';
import type { ReactNode } from 'react';

const HOST = 'overlay';

export const OverlayHost = () => <PortalHost name={HOST} />;

/** Renders above the screens and below the sheets; position its content in window coordinates. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <Portal hostName={HOST}>{children}</Portal>
);
