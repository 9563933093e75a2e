/*
 * Shows the household bill rows of the settings list: a link to the bills home for customers who
 * are now in another product, and the payment schedule for CCOA users. The two conditions are
 * independent, so either row can appear without the other.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { BillsIcon } from '@qvo/assets/icons';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { Screens } from '@qvo/navigation/types';

import { OtherHomeItem, useHasOtherHome } from './OtherHomeItem';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from '../useOpenScreen';

/** All household bills share one home. */
const { UTILITIES } = ProductConnectionCategoryType;

export function BillSection() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  const { isCCOAUser } = useIsCCOAUser();
  const hasOtherHome = useHasOtherHome(UTILITIES);
  // `OtherHomeItem` makes the same check for itself, but it is needed here too: without it the
  // header would stand above no rows.
  if (!isCCOAUser && !hasOtherHome) return null;
  return (
    <>
      <SettingsHeader displayTitle={t('bill')} testID="header-bill" />
      <OtherHomeItem categoryType={UTILITIES} />
      {isCCOAUser && (
        <SettingsListItem
          testID="settings-bill-payment-schedule"
          leftIcon={BillsIcon}
          displayTitle={t('billPaymentSchedule')}
          onSettingItemClicked={open(
            Analytics.Events.SETTINGS_BILL_PAYMENT_SCHEDULE_CLICKED,
            Screens.BILL_AND_PAYMENTS,
          )}
        />
      )}
    </>
  );
}
