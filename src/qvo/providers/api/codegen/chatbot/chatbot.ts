/*
 * Offers the chatbot reply as a query for the signed-in customer.
 */
import { createQuery } from '../hooks';

export const [
  getGetChatbotResponseQueryKey,
  useGetChatbotResponseQueryOptions,
  useGetChatbotResponse,
] = createQuery('getChatbotResponse');
