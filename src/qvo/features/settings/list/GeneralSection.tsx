/*
 * Renders the opening block of the settings list, from the account row to the referral row.
 * Account, payment methods and notifications are there for everyone, while membership and referral
 * depend on the customer's product and eligibility. The hooks at the top gather the account,
 * payment and fee data, from which the membership row gets its renewal text and status pill. Each
 * row's press handler comes from `open`, which pairs an analytics event with a screen.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import {
  BellIcon,
  CreditCardSettingsIcon,
  HeartShareIcon,
  IdentificationIcon,
  UserIcon,
} from '@qvo/assets/icons';
import { Pill } from '@qvo/design-system/cards/Pill';
import { TransactionPill } from '@qvo/design-system/cards/TransactionPill';
import { TransactionPillContentType } from '@qvo/design-system/cards/useTransactionPillContentTemplate';
import { getTheme } from '@qvo/design-system/theme/theme';
import { getRenewalDate } from '@qvo/features/fees/membershipFeeDate';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useIncentives } from '@qvo/features/referrals/useIncentives';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { formatDollarAmount } from '@qvo/utils/money';

import { MembershipStatusPill } from '../membership/MembershipStatusPill';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { useOpenScreen } from '../useOpenScreen';

const {
  SettingsAccountClickedAnalyticsEvent,
  SettingsMembershipClickedAnalyticsEvent,
  SettingsPaymentMethodClickedAnalyticsEvent,
  SettingsNotificationsClickedAnalyticsEvent,
} = AnalyticsV2.SettingsEvents;

const { tokens } = getTheme().colors;

export function GeneralSection() {
  // The first namespace is the default, so plain keys are looked up in `settings`; `renewsOn` has
  // to name `membership` through `ns`.
  const { t } = useTranslation(['settings', 'membership']);
  // `open` is called while rendering and its result becomes the press handler. The event creators
  // passed to it therefore run on each render, not on a press, and should stay free of side
  // effects.
  const open = useOpenScreen();
  const { categoryType } = useProduct();
  // Asks for fresh account data on mount, as the email pill, the membership status and the renewal
  // date all depend on it.
  const { billerAccountPublicId, productStatus, hasUnverifiedEmail } = useAccount({
    refetchOnMount: true,
  });
  const { isBillsCustomer } = useMultiBillAccount();
  // Needed here only for the renewal date.
  const { payments } = usePaymentStatus({ billerAccountPublicId });
  // The argument is true only for a deactivated membership. The resulting count goes to the status
  // pill, next to the status itself.
  const { unpaidMmfCount } = useMmfEnforcement(
    productStatus === ProductConnectionStatus.DEACTIVATED,
  );
  // `OtherSection` reads the same flag the other way round: eligible customers get the referral
  // row here, the others get the plain share row there.
  const { isIncentivesEligible, amountPerReferral } = useIncentives();

  // Either condition is enough to hide the row: a customer whose current product is the move-in
  // loan doesn't see it, and neither does a bills customer, whatever product is open.
  const hasMembership = categoryType !== ProductConnectionCategoryType.MOVE_IN && !isBillsCustomer;
  // Only an ACTIVE membership has a renewal date to show. For another status, such as DEACTIVATED,
  // the payments aren't looked at, and the `renewalDate &&` in the row below keeps the "renews on"
  // words from appearing without a date.
  const renewalDate =
    productStatus === ProductConnectionStatus.ACTIVE ? getRenewalDate(payments) : '';

  return (
    <>
      <SettingsHeader isFirst displayTitle={t('general')} testID="header-general" />
      <SettingsListItem
        testID="settings-account"
        leftIcon={UserIcon}
        displayTitle={t('account')}
        pill={
          hasUnverifiedEmail && (
            <Pill
              label={t('verifyEmail')}
              backgroundColor={tokens['surface.warning.medium']}
              color="tokens.text.default"
              testID="verify-email-pill"
            />
          )
        }
        onSettingItemClicked={open(SettingsAccountClickedAnalyticsEvent(), Screens.ACCOUNT)}
      />
      {hasMembership && (
        <SettingsListItem
          testID="settings-membership"
          leftIcon={IdentificationIcon}
          displayTitle={t('membership')}
          subText={renewalDate && `${t('renewsOn', { ns: 'membership' })} ${renewalDate}`}
          pill={
            <MembershipStatusPill productStatus={productStatus} unpaidMmfCount={unpaidMmfCount} />
          }
          onSettingItemClicked={open(SettingsMembershipClickedAnalyticsEvent(), Screens.MEMBERSHIP)}
        />
      )}
      <SettingsListItem
        testID="settings-payment-methods"
        leftIcon={CreditCardSettingsIcon}
        displayTitle={t('paymentMethods')}
        onSettingItemClicked={open(
          SettingsPaymentMethodClickedAnalyticsEvent(),
          Screens.SETTINGS_PAYMENT_METHODS,
        )}
      />
      <SettingsListItem
        testID="settings-notifications"
        leftIcon={BellIcon}
        displayTitle={t('notifications')}
        onSettingItemClicked={open(
          SettingsNotificationsClickedAnalyticsEvent(),
          Screens.NOTIFICATIONS,
        )}
      />
      {isIncentivesEligible && (
        <SettingsListItem
          testID="settings-refer-a-friend"
          leftIcon={HeartShareIcon}
          displayTitle={t('referOrva')}
          pill={
            <TransactionPill
              contentType={TransactionPillContentType.REFER_A_FRIEND}
              creditAmountLabel={formatDollarAmount(amountPerReferral, { showCents: false })}
              testID="refer-a-friend-pill"
            />
          }
          onSettingItemClicked={open(
            Analytics.Events.SETTINGS_REFERRAL_CARD_CLICKED,
            Screens.REFER_A_FRIEND,
            'navigate',
          )}
        />
      )}
    </>
  );
}
