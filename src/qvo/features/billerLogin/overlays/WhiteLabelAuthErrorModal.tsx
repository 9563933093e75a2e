import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { Typography } from '@qvo/design-system/theme/Typography';

import { hasMultipleAccounts } from './chooseOverlay';

interface Props {
  visible: boolean;
  errorDetails?: string;
  onGoToBills: () => void;
}

export function WhiteLabelAuthErrorModal({ visible, errorDetails, onGoToBills }: Props) {
  const { t } = useTranslation('whiteLabelLogin');
  const reason = hasMultipleAccounts(errorDetails) ? 'multipleAccountsErrorModal' : 'errorModal';

  return (
    <FullScreenModal visible={visible} onRequestClose={onGoToBills} testID="error-modal">
      <Page backgroundColor="lighter">
        <Page.Content fillHeight alignX="center" alignY="center" gap={4}>
          <BellWithWarning />
          <Typography type="page.title" align="center">
            {t('errorModal.title')}
          </Typography>
          <Typography align="center">{t(`${reason}.description`)}</Typography>
        </Page.Content>
        <Page.Footer>
          <Button
            label={t('errorModal.goToBillsButton')}
            onPress={onGoToBills}
            testID="go-to-bills-button"
          />
        </Page.Footer>
      </Page>
    </FullScreenModal>
  );
}
