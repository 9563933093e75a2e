import { PersistKey } from '@qvo/utils/storage/persistKeys';

const ids = { first: 'installation-1' };

/** Starts the app's stores afresh over what the device holds. */
function start(stored: Record<string, string> = {}) {
  jest.resetModules();
  const { deviceStorage: storage } = jest.requireActual<
    typeof import('@qvo/services/deviceStorage/deviceStorage')
  >('@qvo/services/deviceStorage/deviceStorage');
  for (const [key, text] of Object.entries(stored)) void storage.setItem(key, text);
  return {
    storage,
    session: jest.requireActual<typeof import('./useSessionUuidStore')>('./useSessionUuidStore'),
    installation: jest.requireActual<typeof import('./useAppInstallationIdStore')>(
      './useAppInstallationIdStore',
    ),
    registry: jest.requireActual<typeof import('./createAuthenticatedStore')>(
      './createAuthenticatedStore',
    ),
  };
}

const settle = () => new Promise(process.nextTick);
const record = (state: object) => JSON.stringify({ state, version: 0 });

it('reads a session before and after it has loaded, whatever the record holds', async () => {
  const { session } = start({ [PersistKey.SESSION_UUID]: record({ sessionUuid: 's-1' }) });
  const store = session.useSessionUuidStore;
  expect(store.getState().hasHydrated).toBe(false);
  expect(await session.getSessionUuid()).toBe('s-1');
  await settle();
  expect(store.getState()).toMatchObject({
    sessionUuid: 's-1',
    isValidateSessionEnabled: null,
    hasHydrated: true,
  });
});

it.each(['{broken', '"text"', '{"state":"text"}', '{"state":null,"version":3}'])(
  'starts from the initial values over the record %s',
  async (text) => {
    const { session } = start({ [PersistKey.SESSION_UUID]: text });
    expect(await session.getSessionUuid()).toBeUndefined();
    await settle();
    expect(session.useSessionUuidStore.getState()).toMatchObject({
      isValidateSessionEnabled: null,
      hasHydrated: true,
    });
  },
);

it('keeps what was set while the stored record still loaded', async () => {
  const { session, storage } = start({
    [PersistKey.SESSION_UUID]: record({ sessionUuid: 'old', emailStepUp: 'a***@example.com' }),
  });
  session.useSessionUuidStore.getState().setSessionUuid('new');
  await settle();
  const expected = { sessionUuid: 'new', emailStepUp: 'a***@example.com', hasHydrated: true };
  expect(session.useSessionUuidStore.getState()).toMatchObject(expected);
  const stored = JSON.parse((await storage.getItem(PersistKey.SESSION_UUID))!);
  expect(stored).toEqual({ state: { ...expected, isValidateSessionEnabled: null }, version: 0 });
});

describe('sign-out', () => {
  it('resets the session, on the device too, and keeps the installation id', async () => {
    const { session, installation, registry, storage } = start({
      [PersistKey.SESSION_UUID]: record({ sessionUuid: 's-1', isValidateSessionEnabled: true }),
      [PersistKey.APP_INSTALLATION_ID]: record({ appInstallationId: ids.first }),
    });
    await settle();
    registry.onUserChanged({ user: { id: 'u' } });
    expect(session.useSessionUuidStore.getState().sessionUuid).toBe('s-1');

    registry.onUserChanged({ user: null });
    await settle();
    expect(session.useSessionUuidStore.getState().sessionUuid).toBeUndefined();
    expect(await storage.getItem(PersistKey.SESSION_UUID)).toBe(
      record({ isValidateSessionEnabled: null, hasHydrated: true }),
    );
    expect(await installation.getAppInstallationId()).toBe(ids.first);
  });

  it('leaves nothing of the former user behind when it overtakes the loading', async () => {
    const { session, registry } = start({
      [PersistKey.SESSION_UUID]: record({ sessionUuid: 's-1' }),
    });
    registry.onUserChanged({ user: null });
    await settle();
    expect(session.useSessionUuidStore.getState().sessionUuid).toBeUndefined();
  });
});

it('makes the installation id once and lets early callers wait for it', async () => {
  const { installation, storage } = start();
  const id = await installation.waitForAppInstallationId();
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  await settle();

  const stored = (await storage.getItem(PersistKey.APP_INSTALLATION_ID))!;
  const { installation: next } = start({ [PersistKey.APP_INSTALLATION_ID]: stored });
  expect(await next.waitForAppInstallationId()).toBe(id);
});
