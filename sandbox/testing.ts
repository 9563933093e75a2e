/*
 * Drives a sandbox by handing requests straight to its app, and judges the bills that were not
 * paid. Clients from `signIn` send their calls through `request`, which joins the HTTP status to
 * the JSON answer. They share one state and one clock, so a test moves time by assigning
 * `clock.now`.
 */
import { rowsOf } from './billing';
import { createSandbox } from './createSandbox';
import { idToken } from './identity';
import type { Person } from './state';
import type { Bill } from './types';
import { ROOT } from './wire';

export const DAY = new Date('2026-03-10T15:00:00Z');

interface Answer<T> {
  status: number;
  ok: boolean;
  data: T;
  error?: { code: string; message: string; data?: Record<string, unknown> };
}

/** What is wrong with a bill that Orva did not pay: nothing is owed for it, and nothing kept. */
export function findUncoveredFaults(person: Person, bill: Bill): string[] {
  const rows = rowsOf(person, bill);
  const charged = rows
    .flatMap(({ transactions }) => transactions)
    .filter((entry) => entry.transactionType === 'CHARGE' && entry.transactionStatus === 'SUCCESS')
    .reduce((sum, { amountCents = 0 }) => sum + amountCents, 0);
  // Refund rows count in full whatever their status: charges of 5000 beside a refund of 5000
  // balance, and without that row the fault reads "keeps 5000 for nothing".
  const refunded = rows
    .filter(({ category }) => category === 'REFUND')
    .reduce((sum, { totalAmountCents }) => sum + totalAmountCents, 0);
  const isAsked = rows.some(({ status }) => status !== 'COMPLETE');
  return [
    ...(charged === refunded ? [] : [`keeps ${charged - refunded} for nothing`]),
    ...(isAsked ? ['asks for a payment of a bill that was not paid'] : []),
  ];
}

/** A sandbox with a clock to move, and its clients. */
export const setUp = (now = DAY) => {
  const clock = { now };
  const sandbox = createSandbox({ now: () => clock.now });

  const request = async <T = unknown>(path: string, init: RequestInit = {}) => {
    const response = await sandbox.app.request(path, init);
    // The status comes last so that it wins over a `status` field in the body.
    return { ...(await response.json()), status: response.status } as Answer<T>;
  };
  const post = (body: unknown): RequestInit => ({ method: 'POST', body: JSON.stringify(body) });
  const flip = (name: string, body: unknown = {}) => request(`${ROOT}/admin/${name}`, post(body));

  const signIn = (phone: string, referringSource = '') => {
    const userId = `user-${phone.replace(/\D/g, '')}`;
    const headers = {
      Authorization: `Bearer ${idToken({ userId, phone })}`,
      'X-Orva-App-Referring-Source': referringSource,
    };
    const at = (path: string) => `${ROOT}/${userId}${path}`;
    return {
      userId,
      get: <T>(path: string) => request<T>(at(path), { headers }),
      // Inside this literal `post` still means the outer helper, which sets the method and the
      // JSON body; the headers are added to those.
      post: <T>(path: string, body: unknown = {}) =>
        request<T>(at(path), { ...post(body), headers }),
    };
  };
  const billerAccounts = ({ userId }: { userId: string }) =>
    Object.keys(sandbox.state.people[userId]?.billerAccounts ?? {});
  return { ...sandbox, clock, request, flip, signIn, billerAccounts };
};
