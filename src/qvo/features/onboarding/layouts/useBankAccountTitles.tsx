import { useTranslation } from 'react-i18next';

import { Typography } from '@qvo/design-system/theme/Typography';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';

/** Header titles of the Orva bank account help pages. */
export function useBankAccountTitles() {
  const { t } = useTranslation('billDetails');
  const getTitle = (textKey: string): ScreenOptions => ({
    headerTitle: () => <Typography type="page.title">{t(textKey)}</Typography>,
  });
  return {
    accountDetails: getTitle('accountDetails.title'),
    howToVerify: getTitle('howToVerify.title'),
    needHelp: getTitle('needHelp.title'),
  };
}
