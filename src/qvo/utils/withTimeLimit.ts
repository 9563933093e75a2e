export class TimeLimitError extends Error {
  override name = 'TimeLimitError';
}

/**
 * Rejects with a `TimeLimitError` if `work` has not settled in time. The work is not canceled, so an
 * API request should set `timeoutMs` in the endpoint table instead, which aborts it.
 */
export async function withTimeLimit<T>(work: Promise<T>, limitMs: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TimeLimitError(`Timed out after ${limitMs} ms`)), limitMs);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
