import { useTextParams } from '@qvo/navigation/useTextParams';

/** The verification that the route names. Links reach these screens too, so not every text is an id. */
export function useVerificationIdParam(): string | undefined {
  const { verificationId = '' } = useTextParams();
  return /^[\w-]+$/.test(verificationId) ? verificationId : undefined;
}
