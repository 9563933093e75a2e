import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { getMaskedPhone } from '@qvo/utils/phone/phone';

/** The formatted number that the current code was sent to. */
export const useAttemptPhone = () =>
  getMaskedPhone(useAuthentication().phoneAuthAttempt?.phone ?? '', 'US');
