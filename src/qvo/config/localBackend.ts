import { device } from '@qvo/services/device/device';

interface LocalBackend {
  /** The sandbox's URL. */
  sandbox?: string;
  /** Host and port of the sign-in emulator. */
  identityEmulator?: string;
}

/** Empty unless this build was made against the local backend. */
export const localBackend: LocalBackend = device.manifest.extra.local ?? {};
