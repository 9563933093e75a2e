/*
 * Draws the payments of a schedule as rows, with a marker column on the left and the heading,
 * status pill, amount and line items on the right. The component reads the payments, toTimeline
 * turns them into rows, and both halves of a row are drawn from the same row object. What a
 * marker, connector or pill should be is settled there; this code maps those answers to looks. The
 * connectors of neighbouring rows meet to form one line.
 */
import { View } from 'react-native';

import { CheckCircleIcon } from '@qvo/assets/icons';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';

import { toTimeline, type TimelineRow } from './paymentTimeline';

const { colors, spacing } = getTheme();
const { tokens } = colors;
const { stacks } = spacing;

const CIRCLE_SIZE = 20;
const DOT_SIZE = 14;
/**
 * Larger than the 20-point circle on purpose: the icon covers the ring, reaching 2 points beyond
 * it on each side. It is positioned absolutely, so its size does not widen the column.
 */
const CHECK_SIZE = 24;
/**
 * The two colours are used for circles and connectors alike, so the line and its markers change
 * together.
 */
const reached = tokens['action.primary.pressed.inactive'];
const ahead = tokens['border.subdued'];

/**
 * Markers state just their difference from the base circle: complete and started keep it as it is,
 * next has a thinner border, and later takes the colour of what lies ahead.
 */
const styles = createStyleSheet(({ radius }) => ({
  timeline: { width: CIRCLE_SIZE, alignItems: 'center' },
  connector: {
    base: { flex: 1, width: 2 },
    variants: { state: { done: { backgroundColor: reached }, open: { backgroundColor: ahead } } },
  },
  circle: {
    base: {
      width: CIRCLE_SIZE,
      height: CIRCLE_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.lg,
      borderWidth: 2,
      borderColor: reached,
    },
    variants: {
      marker: {
        complete: {},
        started: {},
        next: { borderWidth: 1 },
        later: { borderColor: ahead },
      },
    },
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: radius.full,
    backgroundColor: tokens['surface.brand.dark'],
  },
  check: { position: 'absolute' },
}));

/**
 * One entry for each pill label. Scheduled is empty and so leaves the Pill at its own defaults,
 * but the key must exist for the lookup.
 */
const pillLooks = {
  Complete: { backgroundColor: tokens['surface.brand.subdued'], color: 'tokens.text.default' },
  Scheduled: {},
  Overdue: { backgroundColor: tokens['surface.warning.medium'], color: 'tokens.text.default' },
} as const;

interface Props {
  billerAccountPublicId: string;
  product: ProductConnectionCategoryType;
  testID?: string;
}

/** The loan's payments on a vertical timeline, in the server's order. */
export function PaymentStatusTracker({ billerAccountPublicId, product, testID }: Props) {
  // The pages that show this tracker call the same hook with the same arguments and render it
  // after their schedule has been read. A new caller should do likewise, since nothing here
  // handles loading or failure.
  const { nonMembershipPayments } = usePaymentStatus({ billerAccountPublicId }, { product });
  return (
    <Box testID={testID}>
      {toTimeline(nonMembershipPayments).map((row) => (
        <Columns key={row.payment.id} space={stacks.spacing_75}>
          <Timeline {...row} />
          <PaymentLines {...row} />
        </Columns>
      ))}
    </Box>
  );
}

/**
 * Both connectors have flex 1, so the circle stays halfway down the row however many line items
 * stand beside it. A started payment gets neither dot nor check, just the ring in the reached
 * colour.
 */
const Timeline = ({ marker, above, below }: TimelineRow) => (
  <View style={styles.timeline}>
    <View style={styles.resolve('connector', { state: above })} />
    <View style={styles.resolve('circle', { marker })}>
      {marker === 'next' && <View style={styles.dot} />}
      {marker === 'complete' && (
        <View style={styles.check}>
          <CheckCircleIcon
            width={CHECK_SIZE}
            height={CHECK_SIZE}
            color={tokens['icon.brand.subdued']}
          />
        </View>
      )}
    </View>
    <View style={styles.resolve('connector', { state: below })} />
  </View>
);

/**
 * The vertical spacing is padding inside the row, not a gap between rows, because a gap would
 * break the timeline. The heading is tested with a ternary since it can be '': with && the bare
 * string would land among views, where React Native does not accept text.
 */
const PaymentLines = ({ payment, heading, pill, amount }: TimelineRow) => (
  <Column gap={stacks.spacing_25} paddingY={stacks.spacing_75}>
    <Columns space={stacks.spacing_50} alignY="center">
      <Inline sizing="fluid" space={stacks.spacing_50} alignY="center">
        {heading ? <Typography type="header.sm">{heading}</Typography> : null}
        {pill && <Pill label={pill} {...pillLooks[pill]} />}
      </Inline>
      <Typography type="number">{formatDollarAmount(amount)}</Typography>
    </Columns>
    {payment.lineItems?.map(({ displayTitle, amountCents }, index) => (
      <Columns key={index} space={stacks.spacing_50}>
        <Column>
          <Typography type="body.sm" color="tokens.text.subdued">
            {displayTitle}
          </Typography>
        </Column>
        <Typography type="body.sm" color="tokens.text.subdued">
          {formatDollarAmount(amountCents)}
        </Typography>
      </Columns>
    ))}
  </Column>
);
