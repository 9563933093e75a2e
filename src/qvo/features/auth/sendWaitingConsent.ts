import { getUserId } from '@qvo/providers/api/client';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { UpdateSubscriptionsRequestChannel } from '@qvo/providers/api/codegen/schemas/updateSubscriptionsRequestChannel';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const { SMS_MARKETING_OPT_IN, SMS_MARKETING_OPT_IN_USER } = PersistKey;

const logger = getLogger('sendWaitingConsent');

async function send() {
  const userId = getUserId();
  const hasConsented = (await persistentStorage.getItem(SMS_MARKETING_OPT_IN)) === 'true';
  const giver = await persistentStorage.getItem(SMS_MARKETING_OPT_IN_USER);
  if (!hasConsented || !userId || giver !== userId) return;

  // Taken first: the customer may have withdrawn it before a lost request is repeated.
  await persistentStorage.removeItem(SMS_MARKETING_OPT_IN);
  if (getUserId() !== userId) return;
  const data = { channel: UpdateSubscriptionsRequestChannel.SMS_MARKETING, enabled: true };
  await callEndpoint('updateSubscriptions', { data });
}

let sending: Promise<void> | undefined;

/** Sends the consent to marketing texts of a customer whose account the sign-in could not read. */
export function sendWaitingConsent(): void {
  sending ??= send()
    .catch((error) => logger.error('The consent could not be sent', undefined, error))
    .finally(() => (sending = undefined));
}
