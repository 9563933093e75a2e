/*
 * Draws a bill's steps as a vertical timeline, optionally inside a card with a header and a
 * subtitle. RentTracker lays out one row per step, with a Bullet and its connecting line on the
 * left and StepContent on the right. It keeps no state and does no sorting: the order of
 * paymentSteps decides both the order on screen and the numbers in the bullets.
 */
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmountRow } from '@qvo/features/fees/AmountRow';

const { stacks } = getTheme().spacing;

/**
 * The line takes the height that its bullet leaves free in the column, so it grows with the text
 * of the step beside it.
 */
const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  bullet: {
    width: spacing.spacing_150,
    height: spacing.spacing_150,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: tokens['surface.brand.dark'] },
  ring: { borderWidth: 2, borderColor: tokens['surface.brand.dark'] },
  dot: { width: spacing.spacing_75, height: spacing.spacing_75, borderRadius: radius.full },
  line: { flex: 1, width: 2, backgroundColor: tokens['border.subdued'] },
}));

/**
 * The id serves as the React key, so it has to be unique within one tracker.
 */
export interface RentTrackerStep {
  id: string;
  title: string;
  subtitle?: string;
  /** Stands at the right of the title. */
  estimatedAmount?: string;
  lineItems?: { label: string; amount: string }[];
}

/**
 * 'solid' draws a ring around a dot, and 'none' removes the whole left column, including the
 * connecting line.
 */
type BulletType = 'numbered' | 'solid' | 'none';

/**
 * Whatever isn't 'numbered' gets the ring, so the caller has to leave the bullet out for 'none'.
 * The place counts from zero: the first step has place 0 and shows 1.
 */
function Bullet({ type, place }: { type: BulletType; place: number }) {
  return type === 'numbered' ? (
    <Box style={[styles.bullet, styles.filled]}>
      <Typography type="body.sm.bold" color="tokens.text.onDark">
        {place + 1}
      </Typography>
    </Box>
  ) : (
    <Box style={[styles.bullet, styles.ring]}>
      <Box style={[styles.dot, styles.filled]} />
    </Box>
  );
}

/**
 * An empty amount or subtitle takes up no row. The amount is subdued while it stands alone, and
 * takes the default color as the heading of line items below it.
 */
function StepContent({
  step: { title, subtitle, estimatedAmount, lineItems = [] },
}: {
  step: RentTrackerStep;
}) {
  return (
    <>
      <Stack horizontal space={stacks.spacing_50} align="top">
        <Box sizing="fluid">
          <Typography weight="semibold">{title}</Typography>
        </Box>
        {estimatedAmount ? (
          <Typography color={lineItems.length > 0 ? undefined : 'tokens.text.subdued'}>
            {estimatedAmount}
          </Typography>
        ) : null}
      </Stack>
      {subtitle ? (
        <Typography type="body.md" color="tokens.text.subdued">
          {subtitle}
        </Typography>
      ) : null}
      {lineItems.map(({ label, amount }, index) => (
        <AmountRow key={index} label={label} amount={amount} isSubdued />
      ))}
    </>
  );
}

/**
 * A header is shown only if it has text and hideHeader isn't set.
 */
interface Props {
  paymentSteps: RentTrackerStep[];
  header?: string;
  subtitle?: string;
  hideHeader?: boolean;
  /** Hides the subtitle, which warns that amounts may still change. */
  hasActualBalance?: boolean;
  isLoading?: boolean;
  bulletType?: BulletType;
  renderWithoutCard?: boolean;
  testID?: string;
}

/** A timeline of what happens to a bill this month. */
export function RentTracker({
  paymentSteps,
  header,
  subtitle,
  hideHeader,
  hasActualBalance,
  isLoading,
  bulletType = 'numbered',
  renderWithoutCard = false,
  testID = 'rent-tracker',
}: Props) {
  // Without steps there would be an empty card with a header, so nothing is rendered until they
  // have loaded.
  if (isLoading || paymentSteps.length === 0) return null;
  // Without the card, the outline, radius and padding go, while the gap between the parts stays.
  const card = renderWithoutCard
    ? {}
    : ({ variant: 'outlined', radius: 'xl', padding: stacks.spacing_100 } as const);

  return (
    <Surface {...card} gap={stacks.spacing_100} testID={testID}>
      {header && !hideHeader ? (
        <Typography type="section.title" testID={`${testID}-title`}>
          {header}
        </Typography>
      ) : null}
      {subtitle && !hasActualBalance ? (
        <Typography type="body.md" color="tokens.text.subdued" testID={`${testID}-subtitle`}>
          {subtitle}
        </Typography>
      ) : null}
      <Box>
        {paymentSteps.map((step, place) => {
          // The last step has nothing to connect to, so it gets neither a line nor the space below
          // that separates it from a next step.
          const isLast = place === paymentSteps.length - 1;
          return (
            <Box
              key={step.id}
              direction="row"
              gap={stacks.spacing_75}
              testID={`${testID}-step-${place}`}
            >
              {bulletType !== 'none' && (
                <Box alignX="center">
                  <Bullet type={bulletType} place={place} />
                  {!isLast && <Box style={styles.line} />}
                </Box>
              )}
              <Stack
                sizing="fluid"
                space={stacks.spacing_25}
                paddingBottom={isLast ? 0 : stacks.spacing_125}
              >
                <StepContent step={step} />
              </Stack>
            </Box>
          );
        })}
      </Box>
    </Surface>
  );
}
