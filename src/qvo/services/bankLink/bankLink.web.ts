/*
 * Plays the bank link on a local vendor page. Each choice on it resolves to the callback that ends
 * the link, either success or a way of leaving. The token set by `create` is read when a linking
 * choice runs.
 */
import type { BankLink, BankLinkEvent } from './contract';
import { openVendorPage, reportToSandbox, takeLong } from './vendorPage';

const listeners = new Set<(event: BankLinkEvent) => void>();
let token = '';

export const bankLink: BankLink = {
  create: (options) => {
    token = options.token;
  },
  open: ({ onSuccess, onExit }) => {
    // Listeners hear the event before `onExit` runs. Without a code they get EXIT and the handler
    // gets `undefined`.
    const leave = (errorCode?: string) => () => {
      const event = { name: errorCode ? 'ERROR' : 'EXIT', errorCode };
      listeners.forEach((listener) => listener(event));
      onExit(errorCode ? { errorCode } : undefined);
    };
    const link = async () =>
      (await reportToSandbox(token)) ? onSuccess : leave('INTERNAL_SERVER_ERROR');

    openVendorPage('Your bank', {
      'Link accounts': link,
      'Link after a while': async () => {
        // The token is reported only after the delay.
        await takeLong();
        return link();
      },
      'Close the link': async () => leave(),
      'Fail with INVALID_LINK_TOKEN': async () => leave('INVALID_LINK_TOKEN'),
    });
  },
  onEvent: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
