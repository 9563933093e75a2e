import { useEffect, useState } from 'react';

import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const toKey = (billerAccountPublicId: string) =>
  `${PersistKey.MULTIBILL_AUTOPAY_BA_PREFIX}${billerAccountPublicId}`;

const logger = getLogger('useBillAutopayChoice');

type Choice = 'ON' | 'OFF';

async function storeChoice(key: string, choice: Choice) {
  await persistentStorage
    .setItem(key, choice)
    .catch((error) => logger.warn('Could not store the autopay choice', undefined, error));
}

async function loadChoice(key: string): Promise<Choice> {
  const stored = await persistentStorage.getItem(key).catch(() => undefined);
  if (stored === null) await storeChoice(key, 'ON');
  return stored && stored !== 'ON' ? 'OFF' : 'ON';
}

/**
 * Whether a bill is to be paid automatically, kept on the device until its offer is accepted.
 * It counts as loading until the id is known, so nothing is ever stored under a key without one.
 */
export function useBillAutopayChoice(billerAccountPublicId: string | undefined) {
  const key = billerAccountPublicId ? toKey(billerAccountPublicId) : undefined;
  const [known, setKnown] = useState<{ key: string; choice: Choice }>();

  useEffect(() => {
    if (!key) return;
    // A choice made while the stored one loads is the newer of the two.
    void loadChoice(key).then((choice) =>
      setKnown((current) => (current?.key === key ? current : { key, choice })),
    );
  }, [key]);

  const setAutopayOn = (isOn: boolean) => {
    if (!key) return;
    const choice = isOn ? 'ON' : 'OFF';
    setKnown({ key, choice });
    void storeChoice(key, choice);
  };

  const choice = known?.key === key ? known?.choice : undefined;
  return { isAutopayOn: choice === 'ON', setAutopayOn, isLoading: choice === undefined };
}
