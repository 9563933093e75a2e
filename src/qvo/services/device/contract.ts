/** The app's manifest at runtime. */
export interface AppManifest {
  version?: string;
  /** The app's link schemes. */
  schemes: readonly string[];
  extra: Readonly<Record<string, unknown>>;
}

export interface DeviceService {
  readonly manifest: AppManifest;
  getBundleId(): string;
  getSystemVersion(): string;
  getAppVersion(): string;
  getBuildNumber(): string;
  getDeviceId(): string;
  /** The user agent of the device's web views. */
  getUserAgent(): Promise<string>;
}
