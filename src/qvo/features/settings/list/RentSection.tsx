/*
 * Shows the rent rows of the settings list for customers with a rent connection that is past the
 * pending stage. The status of that connection, the service issue code and the landlord's link
 * status together decide which rows are locked. A locked row stays visible, but is disabled and
 * has a gray icon. Rent reporting has no lock, so it stays open even after the rent is canceled.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import {
  CalendarSolidBlackIcon,
  CalendarSolidGrayIcon,
  DocumentChartBarIcon,
  PropertyGrayIcon,
  PropertyIcon,
} from '@qvo/assets/icons';
import { Screens } from '@qvo/navigation/types';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePendingP2PStatus } from '@qvo/providers/api/hooks/usePendingP2PStatus';

import { isMembershipInactive } from '../membership/isMembershipInactive';
import { OtherHomeItem } from './OtherHomeItem';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from '../useOpenScreen';

const { Events } = Analytics;

export function RentSection() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  // Reads the rent connection itself, whatever product is current, so the section also shows to a
  // customer who is in another product.
  const rent = useAccount().productConnections.SPLIT_RENT;
  const { serviceIssueCode, isEpisodic } = useBillStatus();
  const { p2pConnectionStatus: landlord } = usePendingP2PStatus();

  if (!rent || rent.status === ProductConnectionStatus.PENDING) return null;

  // All three parts must hold: a step is set, the flow is RELINK and `isEpisodic` is true. With a
  // step in the RELINK flow but `isEpisodic` false, this doesn't lock the schedule.
  const isRelinking =
    Boolean(landlord?.step) && landlord?.flow === P2PConnectionStatusFlow.RELINK && isEpisodic;
  // Property details lock only on cancellation, so a rent with another problem, such as
  // P2P_DEACTIVATED, keeps them open while the schedule is locked.
  const isPropertyLocked = rent.status === ProductConnectionStatus.CANCELED;
  // Any one of these is enough to lock the schedule, and the icon and `disabled` below both follow
  // this value so that they can't disagree.
  const isScheduleLocked =
    isMembershipInactive(rent.status) || serviceIssueCode === 'P2P_DEACTIVATED' || isRelinking;
  return (
    <>
      <SettingsHeader displayTitle={t('rent')} testID="header-rent" />
      <OtherHomeItem categoryType={ProductConnectionCategoryType.SPLIT_RENT} />
      <SettingsListItem
        testID="settings-property"
        leftIcon={isPropertyLocked ? PropertyGrayIcon : PropertyIcon}
        displayTitle={t('property')}
        disabled={isPropertyLocked}
        onSettingItemClicked={open(
          Events.SETTINGS_PROPERTY_DETAILS_CLICKED,
          Screens.SETTINGS_PROPERTY,
        )}
      />
      <SettingsListItem
        testID="settings-rent-and-payments"
        leftIcon={isScheduleLocked ? CalendarSolidGrayIcon : CalendarSolidBlackIcon}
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
