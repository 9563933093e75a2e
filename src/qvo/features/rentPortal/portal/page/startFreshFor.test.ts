/*
 * Runs the generated script as a function whose parameters shadow the browser's two storages, so
 * in-memory maps show what a portal would keep.
 */
import { startFreshFor } from './startFreshFor';

function createStorage() {
  const items = new Map<string, string>();
  return {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => items.set(key, value),
    clear: () => items.clear(),
  };
}

it("keeps a user's login at a portal, but never for the next user", () => {
  const [local, session] = [createStorage(), createStorage()];
  const openPage = (userId: string) =>
    new Function('localStorage', 'sessionStorage', startFreshFor(userId))(local, session);

  // This run finds no owner mark, so it clears both storages and writes one. The login has to be
  // stored afterwards.
  openPage('anna');
  [local, session].forEach((storage) => storage.setItem('login', 'anna'));
  openPage('anna');
  expect([local, session].map((storage) => storage.getItem('login'))).toEqual(['anna', 'anna']);

  openPage('ben');
  expect([local, session].map((storage) => storage.getItem('login'))).toEqual([null, null]);
});
