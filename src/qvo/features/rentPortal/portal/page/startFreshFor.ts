const OWNER_KEY = 'app-renter';

/** Tells two users apart without telling the portal who they are. */
const toMark = (userId: string) =>
  [...userId].reduce((mark, letter) => (mark * 31 + letter.charCodeAt(0)) | 0, 7);

/**
 * A script for each page of a portal. Sign-out can't empty a site's own storage, which may hold a
 * login, so the next user's first page does.
 */
export const startFreshFor = (userId: string) => `try {
  const owner = '${toMark(userId)}';
  if (localStorage.getItem('${OWNER_KEY}') !== owner) {
    localStorage.clear();
    sessionStorage.clear();
    localStorage.setItem('${OWNER_KEY}', owner);
  }
} catch {}
true;`;
