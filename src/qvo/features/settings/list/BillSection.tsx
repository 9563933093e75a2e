import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { BillsIcon } from '@qvo/assets/icons';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { Screens } from '@qvo/navigation/types';

import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from '../useOpenScreen';

export function BillSection() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  const { isCCOAUser } = useIsCCOAUser();
  if (!isCCOAUser) return null;
  return (
    <>
      <SettingsHeader displayTitle={t('bill')} testID="header-bill" />
      <SettingsListItem
        testID="settings-bill-payment-schedule"
        leftIcon={BillsIcon}
        displayTitle={t('billPaymentSchedule')}
        onSettingItemClicked={open(
          Analytics.Events.SETTINGS_BILL_PAYMENT_SCHEDULE_CLICKED,
          Screens.BILL_AND_PAYMENTS,
        )}
      />
    </>
  );
}
