import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

/** Gives the text for a failure of the identity service, or the fallback for every other failure. */
export function useAuthError(fallback: string) {
  const { t } = useTranslation('authErrors');
  const getErrorContent = useCallback(
    (error: unknown) => {
      const { code } = (error ?? {}) as { code?: string };
      return code ? t(code, { defaultValue: fallback }) : fallback;
    },
    [t, fallback],
  );
  return { getErrorContent };
}
