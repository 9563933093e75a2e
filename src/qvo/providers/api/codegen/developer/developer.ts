/*
 * Offers the mutation that creates a sign-in token for development.
 */
import { createMutation } from '../hooks';

export const [getCreateDevAuthTokenMutationOptions, useCreateDevAuthToken] =
  createMutation('createDevAuthToken');
