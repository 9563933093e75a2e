import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { getMaskedPhone } from '@qvo/utils/phone/phone';

/** The number that the current code was sent to, as people write it. */
export const useAttemptPhone = () =>
  getMaskedPhone(useAuthentication().phoneAuthAttempt?.phone ?? '', 'US');
