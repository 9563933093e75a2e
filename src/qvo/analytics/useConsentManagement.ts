// The app sets no cookies, so there is no consent to manage and every operation does nothing.

interface ConsentManagementDelegate {
  status: 'ready' | 'unavailable';
  consent: undefined;
  consentSource: undefined;
  isCookieConsentBannerShown: boolean;
  prompt: () => Promise<void>;
  hide: () => Promise<void>;
  /** Returns the function that unsubscribes the listener. */
  onConsentChanged: (listener: () => void) => () => void;
}

const consentManagement = { onUserChanged: () => {} };

const delegate: ConsentManagementDelegate = {
  status: 'unavailable',
  consent: undefined,
  consentSource: undefined,
  isCookieConsentBannerShown: false,
  prompt: async () => {},
  hide: async () => {},
  onConsentChanged: () => () => {},
};

export const useConsentManagement = () => consentManagement;

export const useConsentManagementDelegate = () => delegate;
