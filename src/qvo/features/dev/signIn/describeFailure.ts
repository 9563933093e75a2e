/** An HTTP failure has a status, a server error has a message. What is missing stays empty. */
export function describeFailure(error: unknown): string {
  const { status, statusText, message } = (error ?? {}) as Record<string, unknown>;
  return `Status: ${status ?? ''} ${statusText ?? ''},  ${message ?? ''}`;
}
