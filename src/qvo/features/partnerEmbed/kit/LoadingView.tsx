/*
 * Shows a spinner with an optional title and message taken from a translation namespace.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';

import { LoadingSpinner } from './LoadingSpinner';
import { Typography } from './Typography';

export function LoadingView({ contentNamespace }: { contentNamespace?: string }) {
  const { t } = useTranslation(contentNamespace);
  // Without a namespace nothing is looked up, so texts of the default namespace can't appear. A
  // missing key gives an empty string, and that line is then left out.
  const read = (key: string) => (contentNamespace ? t(key, { defaultValue: '' }) : '');
  const title = read('title');
  const message = read('message');

  return (
    <Stack space={4} align="center" paddingTop={16} paddingX={4}>
      <LoadingSpinner testID="loading-spinner" />
      {title ? <Typography type="hero.sm">{title}</Typography> : null}
      {message ? <Typography align="center">{message}</Typography> : null}
    </Stack>
  );
}
