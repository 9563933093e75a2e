/*
 * Builds left-aligned header options from translation keys in the billDetails namespace. Each
 * title is a render function, so the text is looked up when the header draws.
 */
import { useTranslation } from 'react-i18next';

import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';

/** Header titles of the Orva bank account help pages. */
export function useBankAccountTitles() {
  const { t } = useTranslation('billDetails');
  const getTitle = (textKey: string): ScreenOptions => ({
    headerTitle: () => <HeaderTitle>{t(textKey)}</HeaderTitle>,
    headerTitleAlign: 'left',
  });
  return {
    accountDetails: getTitle('accountDetails.title'),
    howToVerify: getTitle('howToVerify.title'),
    needHelp: getTitle('needHelp.title'),
  };
}
