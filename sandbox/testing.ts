import { createSandbox } from './createSandbox';
import { idToken } from './identity';
import { ROOT } from './wire';

export const DAY = new Date('2026-03-10T15:00:00Z');

interface Answer<T> {
  status: number;
  ok: boolean;
  data: T;
  error?: { code: string; message: string; data?: Record<string, unknown> };
}

/** A sandbox with a clock to move, and its clients. */
export const setUp = (now = DAY) => {
  const clock = { now };
  const sandbox = createSandbox({ now: () => clock.now });

  const request = async <T = unknown>(path: string, init: RequestInit = {}) => {
    const response = await sandbox.app.request(path, init);
    return { ...(await response.json()), status: response.status } as Answer<T>;
  };
  const post = (body: unknown): RequestInit => ({ method: 'POST', body: JSON.stringify(body) });
  const flip = (name: string, body: unknown = {}) => request(`${ROOT}/admin/${name}`, post(body));

  const signIn = (phone: string) => {
    const userId = `user-${phone.replace(/\D/g, '')}`;
    const headers = { Authorization: `Bearer ${idToken({ userId, phone })}` };
    const at = (path: string) => `${ROOT}/${userId}${path}`;
    return {
      userId,
      get: <T>(path: string) => request<T>(at(path), { headers }),
      post: <T>(path: string, body: unknown = {}) =>
        request<T>(at(path), { ...post(body), headers }),
    };
  };
  const billerAccounts = ({ userId }: { userId: string }) =>
    Object.keys(sandbox.state.people[userId]?.billerAccounts ?? {});
  return { ...sandbox, clock, request, flip, signIn, billerAccounts };
};
