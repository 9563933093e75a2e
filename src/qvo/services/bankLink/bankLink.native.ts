import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';

import { localBackend } from '@qvo/config/localBackend';
import { getLogger } from '@qvo/utils/logger';
import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { bankLink as standIn } from './bankLink.web';
import type { BankLink, BankLinkEvent, BankLinkHandlers } from './contract';

const LOADING_LIMIT_MS = 30_000;

const logger = getLogger('bankLink');

const listeners = new Set<(event: BankLinkEvent) => void>();
let token = '';

/** The SDK may both report an exit and reject; the first of them counts. */
function callOnce({ onSuccess, onExit }: BankLinkHandlers): BankLinkHandlers {
  let isDone = false;
  const once =
    <Args extends unknown[]>(handler: (...args: Args) => void) =>
    (...args: Args) => {
      if (isDone) return;
      isDone = true;
      handler(...args);
    };
  return { onSuccess: once(onSuccess), onExit: once(onExit) };
}

const plaidLink: BankLink = {
  create: (options) => {
    token = options.token;
  },
  // An SDK session is used up when it closes, so each open creates a new one.
  open: async (handlers) => {
    const { onSuccess, onExit } = callOnce(handlers);
    try {
      const loading = createPlaidLinkSession({
        token,
        onSuccess: () => onSuccess(),
        onExit: ({ error }) => onExit(error),
        onEvent: ({ eventName, metadata }) => {
          const { errorCode, errorMessage, errorType, linkSessionId } = metadata;
          const event = { name: eventName, errorCode, errorMessage, errorType, linkSessionId };
          listeners.forEach((listener) => listener(event));
        },
      });
      // Without a connection the SDK waits for good.
      const session = await withTimeLimit(loading, LOADING_LIMIT_MS);
      await session.open();
    } catch (error) {
      logger.error('the bank link did not open', undefined, error);
      onExit({ errorCode: 'NOT_OPENED' });
    }
  },
  onEvent: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

// The sandbox's link tokens mean nothing to the real service.
export const bankLink = localBackend.sandbox ? standIn : plaidLink;
