import type { HostWindow } from './contract';

/** Neither the phone app nor its browser preview runs inside a host. */
export const hostWindow: HostWindow = {
  hasNativeBridge: () => false,
  postToParent: () => {},
  postToBridge: () => {},
  onMessage: () => () => {},
};
