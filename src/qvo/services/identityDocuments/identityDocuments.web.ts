/*
 * Replaces the camera with a page of choices, each of which resolves to the handler to call.
 * Submitting reports the token to the sandbox first, and a falsy answer selects `onError`.
 */
import { openVendorPage, reportToSandbox, takeLong } from '../bankLink/vendorPage';
import type { CaptureIdentityDocument } from './contract';

export const captureIdentityDocument: CaptureIdentityDocument = (token, { onSuccess, onError }) => {
  const submit = async () => ((await reportToSandbox(token)) ? onSuccess : onError);
  openVendorPage('Your identity document', {
    'Submit pictures': submit,
    'Submit after a while': async () => {
      await takeLong();
      return submit();
    },
    'Give up': async () => onError,
  });
};
