/*
 * Maps an identity user to the one that screens see; a creation time that is missing or unreadable
 * becomes undefined instead of an invalid Date.
 */
import type { IdentityUser } from '@qvo/services/identity/contract';

import type { AuthenticatedUser } from './AuthenticationContext';

export function toAuthenticatedUser(
  { uid, phoneNumber, metadata }: IdentityUser,
  isNewUser: boolean,
): AuthenticatedUser {
  return {
    id: uid,
    phone: phoneNumber,
    isNewUser,
    creationTime: toDate(metadata.creationTime),
  };
}

export function toDate(time: string | undefined): Date | undefined {
  const date = new Date(time ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}
