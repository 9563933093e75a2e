import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

/** Maps auth error codes to messages, with a fallback for all other errors. */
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
