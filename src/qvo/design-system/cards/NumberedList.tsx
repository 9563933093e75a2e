/*
 * Numbers its children from 1 and sets each beside a circle with its number. The children are
 * first turned into a flat array, then one Box is made for each entry inside a Stack, which also
 * gets the optional divider. Styles given by the caller are spread after the defaults, so they can
 * replace margins and even test IDs.
 */
import { Children } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { Stack } from '@qvo/design-system/layout/Stack';
import type { StackProps } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** The largest number that its circle has room for. */
const LARGEST_FONT_SCALE = 1.1;

const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  circle: {
    width: spacing.spacing_150,
    height: spacing.spacing_150,
    borderRadius: radius.lg,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens['base.onSurface'],
  },
  number: { lineHeight: 25 },
}));

interface NumberedListProps {
  /** One node for each step. */
  children?: ReactNode;
  useDivider?: boolean;
  listStyles?: Omit<StackProps, 'children'>;
  stepStyles?: Omit<BoxProps, 'children'>;
  /** The style of the circles; `color` is the color path of the numbers. */
  numberStyles?: StyleProp<ViewStyle & { color?: ColorPath }>;
  testID?: string;
}

/** A list of numbered steps. */
export const NumberedList = ({
  children,
  useDivider = false,
  listStyles,
  stepStyles,
  numberStyles,
  testID,
}: NumberedListProps) => {
  // The color is split off because it belongs to the number's Typography, while the rest styles
  // the circle. `flatten` merges an array of styles first, and `?? {}` covers the case where no
  // style was given.
  const { color = 'tokens.text.onDark', ...circleStyle } = StyleSheet.flatten(numberStyles) ?? {};

  // `Children.toArray` drops null, undefined and booleans, so a step left out by a condition
  // leaves no gap: A, false, B are numbered 1 and 2. A fragment counts as one step, however many
  // children it has.
  return (
    <Stack
      marginTop={stacks.spacing_50}
      divider={useDivider ? <Divider testID={testID && `${testID}-divider`} /> : undefined}
      testID={testID}
      {...listStyles}
    >
      {Children.toArray(children).map((step, index) => (
        <Box
          key={index}
          direction="row"
          marginY={stacks.spacing_50}
          testID={testID && `${testID}-step-${index + 1}`}
          {...stepStyles}
        >
          <Box width={24} marginRight={stacks.spacing_75} alignX="center">
            <FloatBox top={0} style={[styles.circle, circleStyle]}>
              <Typography
                type="number"
                weight="bold"
                color={color}
                maxFontSizeMultiplier={LARGEST_FONT_SCALE}
                style={styles.number}
              >
                {index + 1}
              </Typography>
            </FloatBox>
          </Box>
          <Box sizing="fluid">{step}</Box>
        </Box>
      ))}
    </Stack>
  );
};
