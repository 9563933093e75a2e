const consentManagement = { onUserChanged: () => {} };

/** The phone asks for no cookie consent, so a change of the user changes none. */
export const useConsentManagement = () => consentManagement;
