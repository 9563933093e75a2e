/*
 * Shows the line items of a bill in an accordion, with an optional link that explains rent
 * changes. Two hooks supply items, and the product's category picks which result is used; after
 * that both kinds of bill are rendered alike. Labels and amounts are printed as the hooks return
 * them, so any formatting has to happen there.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HomeEvent } from '@qvo/analytics/eventValues';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Accordion } from '@qvo/design-system/cards/Accordion';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useBillBreakdown } from './useBillBreakdown';
import { useBillDetails } from './useBillDetails';
import { WhyDidMyRentChangeModal } from './WhyDidMyRentChangeModal';

const { stacks } = getTheme().spacing;

/**
 * BillBreakdown tests only whether a variant is set, not which one, so a second entry here would
 * show the rent change link as well.
 */
export const BillBreakdownVariant = { GuidedResolution: 'guidedResolution' } as const;

interface Props {
  billPayDate?: string;
  /**
   * An empty title falls back to the translated header, just like a missing one.
   */
  title?: string;
  /**
   * Also the prefix for the ids of the rows: rent-balance-details gives
   * rent-balance-details-line-item-0-amount for the first amount.
   */
  testID?: string;
  /** Adds the link that explains a change in rent. */
  variant?: (typeof BillBreakdownVariant)[keyof typeof BillBreakdownVariant];
}

/** The collapsible line items of a rent or move-in bill. Renders nothing until there are some. */
export function BillBreakdown({ billPayDate, title, testID, variant }: Props) {
  const { t } = useTranslation('billDetails');
  const { logEvent } = useAnalytics();
  const rent = useBillDetails({ billPayDate });
  // Hooks cannot be called conditionally, so both run for either kind of bill.
  const moveIn = useBillBreakdown(billPayDate);
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;

  const { lineItems } = isMoveIn ? moveIn : rent;
  // Stands after the hooks so that their order stays the same once items arrive. It also means
  // that the accordion first mounts with the real count: two items start open, a single one starts
  // closed.
  if (lineItems.length === 0) return null;

  // The event does not say whether the press opened or closed the accordion.
  const logToggle = () =>
    void logEvent(Analytics.Events.BALANCE_DETAIL_CLICKED, {
      object_type: HomeEvent.RENT_BREAKDOWN,
    });

  return (
    <Accordion
      title={<Typography weight="semibold">{title || t('billBreakdown.header')}</Typography>}
      defaultOpen={lineItems.length > 1}
      renderWithoutCard
      toggleIconTopRight={false}
      onPress={logToggle}
      testID={testID}
    >
      <Stack
        space={stacks.spacing_50}
        paddingTop={stacks.spacing_50}
        testID={`${testID}-line-items`}
      >
        {lineItems.map(({ label, amount }, index) => (
          <Columns key={`line-item-${index}`} space={stacks.spacing_100}>
            <Column>
              <Typography color="tokens.text.subdued" testID={`${testID}-line-item-${index}-label`}>
                {label}
              </Typography>
            </Column>
            <Typography color="tokens.text.subdued" testID={`${testID}-line-item-${index}-amount`}>
              {amount}
            </Typography>
          </Columns>
        ))}
        {variant ? <RentChangeLink /> : null}
      </Stack>
    </Accordion>
  );
}

/**
 * Owns the modal's ref, so this state exists only where the link is shown. The modal stays mounted
 * beside the link and is opened through the ref.
 */
function RentChangeLink() {
  const { t } = useTranslation('billDetails');
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <Box alignX="left">
      <LinkText
        type="body.hyperlink"
        onPress={openModal}
        testID="bill-breakdown-why-did-my-rent-change-cta"
      >
        {t('whyDidMyRentChange')}
      </LinkText>
      <WhyDidMyRentChangeModal ref={modalRef} handleClose={closeModal} />
    </Box>
  );
}
