const TOKEN_SERVICE = 'http://localhost:8080';

interface LocalToken {
  token?: string;
  message?: string;
}

/** Asks the support tool's token service on this device for a customer's sign-in token. */
export async function getLocalToken(customerPublicId: string): Promise<LocalToken> {
  const url = `${TOKEN_SERVICE}/token/${encodeURIComponent(customerPublicId)}`;
  // Each platform words a transport failure differently.
  const response = await fetch(url).catch((cause) => {
    throw new Error('Local token request failed', { cause });
  });
  const body: LocalToken | null = await response.json().catch(() => null);

  const { ok, status, statusText } = response;
  if (!ok) {
    const message = body?.message || statusText || 'Local token request failed';
    throw Object.assign(new Error(message), { status, statusText });
  }
  if (!body) throw new Error('Local token request returned an empty response');
  return body;
}

export const isServiceUnreachable = (error: unknown) =>
  (error as { status?: number }).status === 404 || String(error).includes('request failed');

/** Throws when the token is not a JSON Web Token. */
export function readClaims(token: string): Record<string, unknown> {
  const base64 = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
  const padded = base64.padEnd(Math.ceil(base64.length / 4) * 4, '=');
  return JSON.parse(atob(padded)).claims ?? {};
}
