/*
 * Shows how far the payment of a bill has come, as bars that are either full or empty. A split
 * bill gets two bars side by side, and a bill with a single payment gets one through the `PIF`
 * variant. Both variants spread their step into the same `Bar`, which alone decides color, fill
 * and label.
 */
import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

export interface ProgressStep {
  isFilled: boolean;
  hasError?: boolean;
  label?: string;
}

interface Props {
  first: ProgressStep;
  second: ProgressStep;
  testID?: string;
}

/** One bar for each of a split bill's two payments. */
export const MultiBillBillerProgress = ({
  first,
  second,
  testID = 'multi-bill-biller-card-progress',
}: Props) => (
  <Columns testID={testID}>
    <Bar {...first} align="left" testID={`${testID}-first`} />
    <Bar {...second} align="right" testID={`${testID}-second`} />
  </Columns>
);

/** The single bar of a bill that is paid in full. */
const MultiBillBillerProgressPIF = ({
  testID = 'multi-bill-biller-card-progress-pif',
  ...step
}: ProgressStep & { testID?: string }) => (
  <Columns testID={testID}>
    <Bar {...step} align="center" testID={`${testID}-progress`} labelTestID={`${testID}-label`} />
  </Columns>
);

// Hung on the main component so that callers reach both variants through one import, as
// `<MultiBillBillerProgress.PIF />`.
MultiBillBillerProgress.PIF = MultiBillBillerProgressPIF;

type BarProps = ProgressStep & {
  align: TypographyProps['align'];
  testID: string;
  labelTestID?: string;
};

/**
 * An error changes only the colors: a step with `hasError` and `isFilled: false` still has
 * progress 0. A missing or empty label renders no text. The label's test ID follows the bar's, so
 * "x-first" gives "x-first-label".
 */
const Bar = ({
  isFilled,
  hasError,
  label,
  align,
  testID,
  labelTestID = `${testID}-label`,
}: BarProps) => (
  <Column gap={stacks.spacing_25}>
    <ProgressBar
      progress={isFilled ? 1 : 0}
      width="100%"
      height={4}
      color={colors.tokens[hasError ? 'surface.critical.dark' : 'surface.success.dark']}
      testID={testID}
    />
    {label ? (
      <Typography
        type="body.sm"
        align={align}
        color={hasError ? 'tokens.text.critical' : 'tokens.text.default'}
        testID={labelTestID}
      >
        {label}
      </Typography>
    ) : null}
  </Column>
);
