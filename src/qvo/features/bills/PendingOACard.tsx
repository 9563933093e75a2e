/*
 * Draws a placeholder in the shape of the payment method the user will get, with dots where the
 * numbers would be. The pay type from the bill status context picks the layout: a card with the
 * customer's name, or a bank account with routing and account labels. No real number is passed in
 * or read here.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { MastercardSimple } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useBillStatusContext } from '@qvo/providers/billStatus/BillStatusProvider';

import PlaceholderDots from './PlaceholderDots';

const { stacks } = getTheme().spacing;

const styles = createStyleSheet(({ colors, radius }) => ({
  cardNumberDot: { height: 42 },
  bar: {
    width: 50,
    height: 5,
    borderRadius: radius.full,
    backgroundColor: colors.tokens['surface.callout'],
  },
}));

/**
 * Takes optional text, so a card whose customer name has not arrived yet still renders, with the
 * label left empty.
 */
const Label = ({ children }: { children?: string }) => (
  <Typography type="body.sm" color="tokens.text.subdued">
    {children}
  </Typography>
);

/** A locked card or bank account, shown until the first payment funds it. */
export function PendingOACard({
  customerName,
  testID = 'pending-oa-card',
}: {
  customerName?: string;
  testID?: string;
}) {
  const { t } = useTranslation('oaCard');
  const { payType } = useBillStatusContext();
  // The two layouts exclude each other, and any other pay type leaves the surface without content.
  // The customer name is the one personal value here, which is why it sits inside the session
  // replay mask while the dots do not.
  return (
    <Surface padding={stacks.spacing_100} testID={testID}>
      {payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD && (
        <>
          <SessionReplayMaskAll>
            <Label>{customerName}</Label>
          </SessionReplayMaskAll>
          <PlaceholderDots style={styles.cardNumberDot} />
          <Columns alignX="between" alignY="center">
            <Columns space={stacks.spacing_25}>
              <Box style={styles.bar} />
              <Box style={styles.bar} />
            </Columns>
            <MastercardSimple />
          </Columns>
        </>
      )}
      {payType === BillStatusOrvaVozezarePayType.STANDARD_DDA && (
        <Box gap={stacks.spacing_25}>
          <Label>{t('routingNumberLabel')}</Label>
          <PlaceholderDots />
          <Label>{t('accountNumberLabel')}</Label>
          <PlaceholderDots />
        </Box>
      )}
    </Surface>
  );
}
