import { getAssetsBaseUrlFromApiUrl } from '@qvo/config/assetsBaseUrl';
import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Outside production the logos follow the stored environment, and are missing until it is read. */
export function useBillerAssetsBaseUrl(): string {
  const [storedApiUrl] = usePersistentState({ key: PersistKey.BASE_API_URL });
  const apiUrl = IS_PRODUCTION ? buildConfig.ORVA_2_API : storedApiUrl;
  return apiUrl ? getAssetsBaseUrlFromApiUrl(apiUrl) : '';
}
