import { useTextParams } from '@qvo/navigation/useTextParams';

/** A deep link can set this param and it ends up in a request path, so it is validated. */
export function useVerificationIdParam(): string | undefined {
  const { verificationId = '' } = useTextParams();
  return /^[\w-]+$/.test(verificationId) ? verificationId : undefined;
}
