/*
 * Shows the rent part of home for one month, followed by the referral card and the payment
 * methods. If any read for the month failed, Month gives way to a NotLoaded notice, while the
 * sections below it remain. Within Month, flags from the home object choose between a link to the
 * rent details and the full bill status.
 */
import { useTranslation } from 'react-i18next';

import { ChevronRightIcon } from '@qvo/assets/icons';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Surface } from '@qvo/design-system/cards/Surface';
import { getTheme } from '@qvo/design-system/theme/theme';
import { PaymentMethods } from '@qvo/features/paymentMethods/PaymentMethods';
import { ReferAFriendCTACard } from '@qvo/features/referrals/ReferAFriendCTACard';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';

import { BillStatus } from '../BillStatus';
import { BillStatusContent } from '../BillStatusContent';
import { PaymentItems } from '../payments/PaymentItems';
import { FullOrvaButton } from '../rentStatus/FullOrvaButton';
import { RentStatusCard } from '../rentStatusCard/RentStatusCard';
import type { HomeState } from '../state/useHomePage';

const { colors, spacing } = getTheme();
/**
 * The const assertion keeps 'outlined' and 'lg' as literal types; widened to string, they could be
 * refused by Surface when spread into it.
 */
const outlined = {
  variant: 'outlined',
  radius: 'lg',
  padding: spacing.stacks.spacing_100,
} as const;

/** A covered month of rent: its status, payments and payment methods. */
export function RentSections({ home }: { home: HomeState }) {
  // Payment methods sit outside the check for unread data, so a user can still reach them when the
  // month could not be read.
  return (
    <>
      {home.unreadMonth.length > 0 ? <NotLoaded reads={home.unreadMonth} /> : <Month home={home} />}
      {home.showReferralCard && <ReferAFriendCTACard onPressCta={home.onPressReferAFriendCTA} />}
      <Surface {...outlined} testID="home-payment-methods-section">
        <PaymentMethods showChangeButton />
      </Surface>
    </>
  );
}

/**
 * Must be rendered only when unreadMonth is empty, as it does not check for failed reads itself.
 */
function Month({ home }: { home: HomeState }) {
  const { t } = useTranslation('rentStatusCard');

  // The details row replaces BillStatus as a whole, including the button to pay in full. When
  // BillStatus is shown, its content is dropped if the rent status card is enabled. The payment
  // list comes last in either case.
  return (
    <>
      {home.rentStatusCardProps && (
        <RentStatusCard {...home.rentStatusCardProps} testID="home-rent-status-card" />
      )}
      {home.showRentDetails ? (
        <Surface {...outlined} testID="home-rent-details-section">
          <ListItem
            label={t('rentDetails')}
            trailing={
              <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
            }
            onPress={home.onRentDetailsPress}
            testID="home-rent-details"
          />
        </Surface>
      ) : (
        <BillStatus {...home.billStatusProps} elevated testID="home-bill-status">
          {home.canShowPayRentWithOrvaButton && <FullOrvaButton />}
          {!home.isRentStatusCardEnabled && (
            <BillStatusContent
              {...home.billStatusContentProps}
              shouldHideOAMessagingCard={home.shouldHideOAMessagingCard}
              testID="bill-status-content"
            />
          )}
        </BillStatus>
      )}
      <PaymentItems {...home.paymentItemsProps} />
    </>
  );
}
