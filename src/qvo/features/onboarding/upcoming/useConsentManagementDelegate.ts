interface ConsentManagementDelegate {
  status: 'ready' | 'unavailable';
  prompt: () => Promise<void>;
}

const delegate: ConsentManagementDelegate = { status: 'unavailable', prompt: async () => {} };

/** Lets people choose their cookies, which the phone has none of. */
export const useConsentManagementDelegate = () => delegate;
