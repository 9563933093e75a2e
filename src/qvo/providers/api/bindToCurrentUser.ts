/** A new object for each sign-in, so signing in again as the same user counts as a change. */
let session: object | undefined;

export function noteUserChange(isSignedIn: boolean): void {
  session = isSignedIn ? {} : undefined;
}

/**
 * Returns a check that throws once the user who is signed in now has signed out, so their late
 * work never reaches the next user's cache or account. For a signed-out user it never throws.
 */
export function bindToCurrentUser(): () => void {
  const sessionAtStart = session;
  return () => {
    if (sessionAtStart && sessionAtStart !== session) {
      throw new Error('The user who started this request has signed out');
    }
  };
}
