import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const logger = getLogger('rememberAddressLine');

/** Stored for the "Property updated" sheet at the end of a relink. */
export function rememberAddressLine(addressLine1 = '', unit = ''): void {
  const text = JSON.stringify({ addressLine1, unit });
  persistentStorage
    .setItem(PersistKey.PERSISTED_ADDRESS_LINE, text)
    .catch((error) => logger.warn('the address line was not kept', undefined, error));
}
