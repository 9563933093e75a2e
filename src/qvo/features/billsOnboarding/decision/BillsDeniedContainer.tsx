/*
 * Shows the fixed page for a declined bill: an icon, a title and a subtitle, with no button of its
 * own.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Page } from '@qvo/design-system/page/Page';

import { StepHeading } from '../shared/StepHeading';

export function BillsDeniedContainer() {
  // The prefix makes deniedHeader resolve to multiBill.deniedHeader in the denied namespace.
  const { t } = useTranslation('denied', { keyPrefix: 'multiBill' });
  return (
    <Page testID="onboarding-bills-denied-screen">
      <Page.Content fillHeight alignY="center">
        <StepHeading
          image={<BellWithWarning />}
          title={t('deniedHeader')}
          subtitle={t('deniedSubheader')}
          testIDPrefix="denied"
        />
      </Page.Content>
    </Page>
  );
}
