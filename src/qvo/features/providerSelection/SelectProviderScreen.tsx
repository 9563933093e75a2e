import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

import { SelectProvider } from './picker/SelectProvider';

/** The picker under the bills tab's own header. */
export const SelectProviderScreen = ({ children: title }: { children?: ReactNode }) => (
  <Page backgroundColor="lighter" removeScrollView testID="select-provider-screen">
    <Page.Content sizing="fluid" gap={4} paddingBottom={0}>
      {title}
      <SelectProvider />
    </Page.Content>
  </Page>
);

/** The picker in the bills sign-up, whose header has no title. */
export function SelectProviderContainer() {
  const { t } = useTranslation('headers');
  return (
    <SelectProviderScreen>
      <Typography type="page.title" align="center">
        {t('bills.selectProvider')}
      </Typography>
    </SelectProviderScreen>
  );
}
