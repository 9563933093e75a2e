import { withTimeLimit } from '@qvo/utils/withTimeLimit';

const TIME_LIMIT_MS = 10_000;

/** Says what is wrong with an environment, or nothing when it is up. Sends no token or headers. */
export async function checkHealth(url: string): Promise<string | undefined> {
  try {
    const request = fetch(`${url}/actuator/health`).then((response) => response.json());
    const body: { status?: string } | null = await withTimeLimit(request, TIME_LIMIT_MS);
    if (body?.status === 'UP') return undefined;
    return `The environment at ${url} is not healthy. Status: ${body?.status ?? ''}`;
  } catch {
    return `Could not connect to ${url}. Please verify the environment is running.`;
  }
}
