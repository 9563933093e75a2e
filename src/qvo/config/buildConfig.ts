import { device } from '@qvo/services/device/device';

/** What this build talks to, fixed when it was made. A key that was not set is absent. */
export interface BuildConfig {
  ORVA_2_API?: string;
  ENVIRONMENT?: string;
  /** Makes a test build refetch as often as a release does. */
  RELEASE_CACHE?: boolean;
  GIT_SHA?: string;
  /** Host-name suffixes of the partner pages that may embed the app. */
  EMBED_ORIGINS_WHITELIST?: readonly string[];
  SINGULAR?: { apiKey?: string; secret?: string };
  AMPLITUDE_API_KEY?: string;
  AMPLITUDE_DEPLOYMENT_KEY?: { native?: string };
  LAUNCH_DARKLY?: { mobileKey?: string };
  DATADOG_CLIENT_TOKEN?: string;
  DATADOG_ENV?: string;
  DATADOG_APPLICATION_ID?: string;
  DATADOG_SERVICE_NAME?: string;
  BRAZE?: { androidApiKey?: string; baseUrl?: string };
  ITERABLE?: { nativeApiKey?: string };
  SPRIG_ENVIRONMENT_ID?: string;
  SOCURE_SDK_KEY?: string;
}

export const buildConfig: Readonly<BuildConfig> = device.manifest.extra.build ?? {};
