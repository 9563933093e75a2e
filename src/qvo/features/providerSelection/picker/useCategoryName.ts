/*
 * Returns a memoized function that translates a category and falls back to the raw category if
 * there is no translation.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

export function useCategoryName() {
  const { t } = useTranslation('selectProvider');
  return useCallback(
    (category: string) => t(`categoryHeaders.${category}`, { defaultValue: category }),
    [t],
  );
}
