/*
 * Turns the stored SMS marketing choice into a consent value for the create request and a function
 * that subscribes afterwards. Subscribing is attempted once: the choice is reset whether or not
 * the request succeeds.
 */
import { useUpdateSubscriptions } from '@qvo/providers/api/codegen/account/account';
import { UpdateSubscriptionsRequestChannel } from '@qvo/providers/api/codegen/schemas/updateSubscriptionsRequestChannel';
import type { Logger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/**
 * Storage holds texts, so 'true' and 'false' are mapped to booleans, and an unknown text becomes
 * undefined.
 */
const CONSENTS: Record<string, boolean | undefined> = { true: true, false: false };

/** The opt-in from sign-in, which can be sent only once the account exists. */
export function useSmsMarketingOptIn(logger: Logger, failure: string) {
  const [optIn = '', , reset] = usePersistentState({
    key: PersistKey.SMS_MARKETING_OPT_IN,
    defaultValue: 'false',
  });
  const { mutateAsync: updateSubscriptions } = useUpdateSubscriptions();
  const consent = CONSENTS[optIn];

  /** Never rejects, so it cannot block the sign-up. */
  const subscribe = async () => {
    // Without consent nothing is sent and the stored choice stays as it is.
    if (!consent) return;
    try {
      await updateSubscriptions({
        data: { channel: UpdateSubscriptionsRequestChannel.SMS_MARKETING, enabled: true },
      });
    } catch (error) {
      logger.error(failure, undefined, error);
    }
    // Not awaited, and with its own catch, so a storage failure is only a warning.
    reset().catch((error) => logger.warn('The choice could not be reset', undefined, error));
  };
  return { consent, subscribe };
}
