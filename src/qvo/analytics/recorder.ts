export interface RecordedCall {
  service: string;
  call: string;
  args: unknown[];
}

const MAX_CALLS = 1000;

/** Kept on the global object, where a browser run can read it too. */
const holder = globalThis as { orvaRecordedCalls?: RecordedCall[] };

/** The calls made to the local stand-ins of outside services, oldest first. */
export const recordedCalls = (service: string) =>
  (holder.orvaRecordedCalls ?? []).filter((recorded) => recorded.service === service);

export function recordCall(service: string, call: string, ...args: unknown[]): void {
  const calls = (holder.orvaRecordedCalls ??= []);
  calls.push({ service, call, args });
  if (calls.length > MAX_CALLS) calls.shift();
}

export function clearRecordedCalls(): void {
  holder.orvaRecordedCalls = [];
}
