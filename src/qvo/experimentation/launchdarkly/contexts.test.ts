/*
 * Exercises the pure context helpers on plain objects: finding the device and user in a context,
 * replacing them, and moving a user's creation time onto the device. The cases cover contexts of a
 * single kind, multi-kind ones and none at all.
 */
import { extractKnownContextKinds, replaceMembers, transformContext } from './contexts';

const device = { kind: 'device', key: 'd' };
const user = { kind: 'user', key: 'u' };

it.each([
  ['a device alone', device, { device, user: undefined }],
  ['both', { kind: 'multi', device, user }, { device, user }],
  ['a user without a key', { kind: 'multi', device, user: { kind: 'user' } }, { device }],
  ['nothing', undefined, {}],
])('finds the known members of %s', (_, context, expected) => {
  expect(extractKnownContextKinds(context)).toEqual(expected);
});

it('replaces the members of a context of any shape', () => {
  expect(replaceMembers(undefined, { device })).toEqual({ kind: 'multi', device });
  expect(replaceMembers(device, { user })).toEqual({ kind: 'multi', device, user });
  // toStrictEqual, unlike toEqual, tells a missing user from a user key that holds undefined, so
  // this proves that the key is gone.
  const withoutUser = replaceMembers({ kind: 'multi', device, user }, { user: undefined });
  expect(withoutUser).toStrictEqual({ kind: 'multi', device });
});

/**
 * The device starts with a stale time in each row, so the rows that expect no time also prove that
 * the old one is removed.
 */
const marked = { ...device, user_firebase_creation_time: 'before' };
const createdAt = (firebase_creation_time: unknown) => ({ ...user, firebase_creation_time });

it.each([
  ['a date', createdAt(new Date(0)), '1970-01-01T00:00:00.000Z'],
  ['the text of a date', createdAt('2026-01-02T03:04:05Z'), '2026-01-02T03:04:05.000Z'],
  ['no date', createdAt(new Date(Number.NaN)), undefined],
  ['nothing', user, undefined],
  ['nobody', undefined, undefined],
])('targets the device by the creation time when that is %s', (_, member, time) => {
  const context = transformContext({
    kind: 'multi',
    device: marked,
    ...(member && { user: member }),
  });

  expect(context).toStrictEqual({
    kind: 'multi',
    device: { ...device, ...(time && { user_firebase_creation_time: time }) },
    ...(member && { user }),
  });
});
