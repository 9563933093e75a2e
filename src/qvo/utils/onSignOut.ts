/**
 * Makes a user-change handler that cleans up after the last user. It also does so when the app
 * starts without one: it may have been closed before a sign-out got this far.
 */
export function onSignOut(cleanUp: () => void) {
  return ({ user }: { user: unknown }) => {
    if (!user) cleanUp();
  };
}
