import type { HostWindow } from './contract';

/** The phone app never runs inside a host. */
export const hostWindow: HostWindow = {
  hasNativeBridge: () => false,
  postToParent: () => {},
  postToBridge: () => {},
  onMessage: () => () => {},
};
