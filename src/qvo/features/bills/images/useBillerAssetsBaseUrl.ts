import { getAssetsBaseUrlFromApiUrl } from '@qvo/config/assetsBaseUrl';
import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { localBackend } from '@qvo/config/localBackend';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Outside production the logos follow the stored environment, and are missing until it is read. */
export function useBillerAssetsBaseUrl(): string {
  const [storedApiUrl] = usePersistentState({ key: PersistKey.BASE_API_URL });
  const apiUrl = IS_PRODUCTION ? buildConfig.ORVA_2_API : storedApiUrl;

  // A local run gets its logos from the sandbox, unless another environment was chosen.
  const isLocal = !apiUrl || apiUrl === buildConfig.ORVA_2_API || apiUrl.includes('localhost');
  if (localBackend.sandbox && isLocal) return `${localBackend.sandbox}/billers`;
  return apiUrl ? getAssetsBaseUrlFromApiUrl(apiUrl) : '';
}
