/*
 * Renders one row of the rent section, picking icon, value style and press behaviour from the
 * item's id. The caller supplies translated texts and the press handler; the row holds no state.
 * Test ids are built from the caller's prefix and the item's id, and the autopay link adds a
 * suffix for its state.
 */
import { ArrowPathIcon, BillsIcon, ChevronRightIcon, HouseIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Typography } from '@qvo/design-system/theme/Typography';

import { SummaryRow } from '../SummaryRow';

export const RentSectionListItemId = {
  ESTIMATED_RENT: 'estimated-rent',
  RENT: 'rent',
  RENT_AUTO_PAY: 'rent-autopay',
  SCHEDULE: 'schedule',
} as const;

export interface RentSectionItem {
  id: (typeof RentSectionListItemId)[keyof typeof RentSectionListItemId];
  title: string;
  value?: string;
  onPress?: () => void;
  /** The autopay link's label while autopay is on. It names the state, not the action. */
  enableAutopay?: string;
  /**
   * The link's label while autopay is off; like its counterpart, it describes the state.
   */
  disableAutopay?: string;
  /**
   * Read by the schedule row alone; other rows ignore it.
   */
  hideChevron?: boolean;
}

interface Props {
  item: RentSectionItem;
  /** The prefix of the row's test id. */
  testID: string;
  autopayEnabled?: boolean;
}

export function RentSectionListItem({ item, testID: prefix, autopayEnabled = false }: Props) {
  const { id, title, value, onPress } = item;
  const testID = `${prefix}-${id}`;
  // Its test id carries no item id, so two rows with the same prefix share it.
  const chevron = <ChevronRightIcon width={24} height={24} testID={`${prefix}-arrow`} />;

  switch (id) {
    case RentSectionListItemId.ESTIMATED_RENT:
      return (
        <SummaryRow Icon={HouseIcon} title={title} testID={testID} onPress={onPress}>
          <Typography type="number" testID={`${testID}-value`}>
            {value}
          </Typography>
          {chevron}
        </SummaryRow>
      );
    // Plain information: an onPress on this item is not passed on, and no chevron hints at one.
    case RentSectionListItemId.RENT:
      return (
        <SummaryRow Icon={HouseIcon} title={title} testID={testID}>
          <Typography type="number">{value}</Typography>
        </SummaryRow>
      );
    case RentSectionListItemId.SCHEDULE:
      return (
        <SummaryRow Icon={BillsIcon} title={title} testID={testID} onPress={onPress}>
          <Typography
            type="body.hyperlink"
            color="tokens.text.link.inline"
            testID={`${testID}-value`}
          >
            {value}
          </Typography>
          {!item.hideChevron && chevron}
        </SummaryRow>
      );
    // Here the link takes the press, not the row. Its test id names the current state: with the
    // prefix "rent-and-payment" and autopay on it is "rent-and-payment-rent-autopay-enable", and
    // pressing it starts turning autopay off.
    case RentSectionListItemId.RENT_AUTO_PAY:
      return (
        <SummaryRow Icon={ArrowPathIcon} title={title} testID={testID}>
          <LinkButton
            size="smWithoutPadding"
            hitSlop={16}
            color={autopayEnabled ? 'jewelPurple' : 'destructive'}
            label={autopayEnabled ? item.enableAutopay : item.disableAutopay}
            testID={`${testID}-${autopayEnabled ? 'enable' : 'disable'}`}
            onPress={onPress}
          />
        </SummaryRow>
      );
  }
}
