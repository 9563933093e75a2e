import { buildConfig } from '@qvo/config/buildConfig';

declare module '@qvo/config/buildConfig' {
  interface BuildConfig {
    /** The host on our own domain that analytics events are sent through. */
    AMPLITUDE_PROXY_HOST?: string;
  }
}

export const API_KEY = buildConfig.AMPLITUDE_API_KEY;

export const SERVER_URL =
  buildConfig.AMPLITUDE_PROXY_HOST && `https://${buildConfig.AMPLITUDE_PROXY_HOST}/2/httpapi`;
