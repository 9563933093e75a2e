import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import {
  CalendarSolidBlackIcon,
  CalendarSolidGrayIcon,
  DocumentChartBarIcon,
  PropertyGrayIcon,
  PropertyIcon,
} from '@qvo/assets/icons';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Screens } from '@qvo/navigation/types';
import { useGetP2PConnectionStatus } from '@qvo/providers/api/codegen/billers/billers';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { isMembershipInactive } from '../membership/isMembershipInactive';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from './useOpenScreen';

const { Events } = Analytics;
const { tokens } = getTheme().colors;

/** Whether the customer is waiting for a new landlord, with no rent being paid meanwhile. */
function useIsLandlordRelinkUnderWay(): boolean {
  const { isEpisodic } = useBillStatus();
  const pending = useProductConnection(ProductConnectionStatus.PENDING).productConnection
    ?.billerConnection;
  const billerAccountPublicId =
    pending?.billerType === BillerConnectionBillerType.P2P
      ? pending.billerAccountPublicId
      : undefined;
  const { data } = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  return Boolean(data?.step) && data?.flow === P2PConnectionStatusFlow.RELINK && isEpisodic;
}

export function RentSection() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  const { productStatus, productConnections } = useAccount();
  const { serviceIssueCode } = useBillStatus();
  const isRelinking = useIsLandlordRelinkUnderWay();

  const rent = productConnections.SPLIT_RENT;
  if (!rent || rent.status === ProductConnectionStatus.PENDING) return null;

  const isCanceled = productStatus === ProductConnectionStatus.CANCELED;
  const isScheduleLocked =
    isMembershipInactive(productStatus) || serviceIssueCode === 'P2P_DEACTIVATED' || isRelinking;
  return (
    <>
      <SettingsHeader displayTitle={t('rent')} testID="header-rent" />
      <SettingsListItem
        testID="settings-property"
        leftIcon={isCanceled ? PropertyGrayIcon : PropertyIcon}
        displayTitle={t('property')}
        disabled={isCanceled}
        onSettingItemClicked={open(
          Events.SETTINGS_PROPERTY_DETAILS_CLICKED,
          Screens.SETTINGS_PROPERTY,
        )}
      />
      <SettingsListItem
        testID="settings-rent-and-payments"
        leftIcon={isScheduleLocked ? CalendarSolidGrayIcon : CalendarSolidBlackIcon}
        leftIconColor={isScheduleLocked ? tokens['icon.brand.disabled'] : undefined}
        displayTitle={t('rentAndPayments')}
        disabled={isScheduleLocked}
        onSettingItemClicked={open(Events.SETTINGS_RENT_PAYENT_CLICKED, Screens.RENT_AND_PAYMENTS)}
      />
      <SettingsListItem
        testID="settings-rent-reporting"
        leftIcon={DocumentChartBarIcon}
        displayTitle={t('rentReporting')}
        onSettingItemClicked={open(Events.SETTINGS_RENT_REPORTING_CLICKED, Screens.RENT_REPORTING)}
      />
    </>
  );
}
