/**
 * Leaves one provider string that a token request can name.
 */
export const ChatbotTokenRequestProvider = Object.freeze({
  LORIKEET: 'LORIKEET',
});
export type ChatbotTokenRequestProvider = keyof typeof ChatbotTokenRequestProvider;
