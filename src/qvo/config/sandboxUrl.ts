import { device } from '@qvo/services/device/device';

/** The local backend, which also stands in for outside sites. Only local builds have one. */
export const SANDBOX_URL = (device.manifest.extra.local as { sandbox?: string } | undefined)
  ?.sandbox;
