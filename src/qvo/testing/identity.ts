import { createFakeIdentity } from '@qvo/providers/authentication/testing/fakeIdentity';

/** The identity service that every test signs in against. */
export const fakeIdentity = createFakeIdentity();
export const { identity } = fakeIdentity;
