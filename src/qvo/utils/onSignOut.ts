/** Makes a user-change handler that does nothing when the app starts signed out. */
export function onSignOut(cleanUp: () => void) {
  let wasSignedIn = false;
  return ({ user }: { user: unknown }) => {
    const isSignOut = wasSignedIn && !user;
    wasSignedIn = Boolean(user);
    if (isSignOut) cleanUp();
  };
}
