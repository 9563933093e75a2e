/*
 * Collects what the stores, the device and the embedding page know into one flat record of
 * headers. The stores are read first, then the headers are built, and those without a value are
 * dropped at the end. If one of the reads rejects, the whole call rejects.
 */
import { Platform } from 'react-native';

import { getUtmVendor } from '@qvo/analytics/campaign/marketingCampaignData';
import { getBillerName, getUtmSource } from '@qvo/analytics/campaign/useReferringSourceStore';
import {
  EmbedFlowType,
  getEmbedClient,
  getEmbedFlowType,
  getEmbedToken,
} from '@qvo/providers/embed/useEmbedStore';
import { device } from '@qvo/services/device/device';
import { waitForAppInstallationId } from '@qvo/stores/useAppInstallationIdStore';
import { getCategoryType } from '@qvo/stores/useCategoryTypeStore';
import { getSessionUuid } from '@qvo/stores/useSessionUuidStore';

/** The headers about the app and its user that go with every request. */
export async function getAppHeaders(): Promise<Record<string, string>> {
  const [embedClient, embedToken, embedFlowType, billerName, utmSource, utmVendor] =
    await Promise.all([
      getEmbedClient(),
      getEmbedToken(),
      getEmbedFlowType(),
      getBillerName(),
      getUtmSource(),
      getUtmVendor(),
    ]);
  const [sessionUuid, installationId, categoryType] = await Promise.all([
    getSessionUuid(),
    waitForAppInstallationId(),
    getCategoryType(),
  ]);

  // Empty strings become undefined here, so that the filter below drops them too. The embed token
  // goes along only in the bills flow of an embedding client. The referring source keeps its two
  // places: each name is encoded, so the comma between them is the only bare one. "A, B" without a
  // source gives "A%2C%20B,".
  const headers = {
    'X-Orva-App-Version': device.manifest.version,
    'X-Orva-App-Platform': Platform.OS === 'ios' ? 'ios' : 'android',
    'X-Orva-App-Version-Name': device.getBuildNumber(),
    'X-Orva-App-Source': embedClient ? 'embed' : 'orva',
    'X-Orva-App-Embed-Source': embedClient || undefined,
    'X-Orva-App-Embed-Token':
      embedClient && embedFlowType === EmbedFlowType.BILLS ? embedToken : undefined,
    'X-Orva-App-Device-Id': device.getDeviceId(),
    'X-Orva-App-Onboarding-Product': categoryType || undefined,
    'Content-Type': 'application/json',
    'X-Orva-App-Session-Id': sessionUuid || undefined,
    'X-Orva-App-Installation-Id': installationId,
    'X-Orva-App-Vendor-Id': utmVendor || undefined,
    'X-Orva-App-Referring-Source':
      billerName || utmSource
        ? [billerName, utmSource].map((name) => encodeURIComponent(name ?? '')).join()
        : undefined,
  };
  // Without this filter an undefined value could be sent as the text "undefined".
  return Object.fromEntries(
    Object.entries(headers).filter((header): header is [string, string] => header[1] !== undefined),
  );
}
