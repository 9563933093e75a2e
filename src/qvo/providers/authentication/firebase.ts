import { identity } from '@qvo/services/identity/identity';

export const { signInWithPhoneNumber, signOut, onAuthStateChanged, isNewUser } = identity;

let lastChange: Promise<unknown> = Promise.resolve();
/** Set while an attempt to sign in anonymously has not succeeded. */
let lacksIdentity = false;

/** Runs sign-ins one after the other: an anonymous one that ends late would replace a real user. */
export function queueSignIn<T>(signIn: () => Promise<T>): Promise<T> {
  const result = lastChange.then(signIn);
  lastChange = result.catch(() => {});
  return result;
}

/** Resolves once all pending sign-ins have settled. */
export async function waitForPendingSignIns(): Promise<void> {
  await lastChange;
}

export const signInWithCustomToken = (token: string) =>
  queueSignIn(() => identity.signInWithCustomToken(token));

/** Does nothing if a user has signed in meanwhile. */
export const signInAnonymously = () =>
  queueSignIn(async () => {
    lacksIdentity = !identity.getCurrentUser();
    if (!lacksIdentity) return;
    await identity.signInAnonymously();
    lacksIdentity = false;
  });

/** Retries a failed anonymous sign-in, which happens on a first start without a network. */
export async function retryAnonymousSignIn(): Promise<void> {
  if (lacksIdentity) await signInAnonymously();
}

export async function getCurrentIdToken(forceRefresh = false): Promise<string | undefined> {
  await retryAnonymousSignIn();
  return identity.getIdToken(forceRefresh);
}

export function getCurrentUserId(): string | undefined {
  return identity.getCurrentUser()?.uid;
}
