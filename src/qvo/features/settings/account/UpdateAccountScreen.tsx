import { useTextParams } from '@qvo/navigation/useTextParams';

import { UpdateEmailPage } from './UpdateEmailPage';
import { UpdatePhonePage } from './UpdatePhonePage';

/** The account screen opens this route for the email; the emailed link opens it for the phone. */
export function UpdateAccountScreen() {
  const { type, token = '' } = useTextParams();
  return type === 'email' ? <UpdateEmailPage /> : <UpdatePhonePage token={token} />;
}
