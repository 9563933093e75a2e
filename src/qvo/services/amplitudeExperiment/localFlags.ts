import { localBackend } from '@qvo/config/localBackend';

/** The sandbox's response for both flag services. */
export interface LocalFlags {
  /** On or off; an object means a flag that is on and has a payload. */
  flags: Readonly<Record<string, unknown>>;
  experiments: Readonly<Record<string, string>>;
}

const TIMEOUT_IN_MS = 10_000;

const { sandbox } = localBackend;

/** Without a local backend every flag is off and everyone is in the control group. */
export async function loadLocalFlags(): Promise<LocalFlags> {
  if (!sandbox) return { flags: {}, experiments: {} };

  const controller = new AbortController();
  const timeout = setTimeout(() => controller.abort(), TIMEOUT_IN_MS);
  try {
    const response = await fetch(`${sandbox}/sandbox/flags`, { signal: controller.signal });
    if (!response.ok) throw new Error(`the flags were refused with status ${response.status}`);
    return await response.json();
  } finally {
    clearTimeout(timeout);
  }
}
