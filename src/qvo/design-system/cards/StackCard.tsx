/*
 * Draws an outlined, clipped card and hands its children to a Stack as rows with a divider between
 * them. Children.toArray first drops null, undefined and booleans, so a row left out by a
 * condition is not counted as one. Each element is cloned with an index key and a style that
 * replaces its own; plain text passes through unchanged.
 */
import { Children, cloneElement, isValidElement } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface StackCardProps {
  children?: ReactNode;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

interface StackCardTileProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One outlined card with several rows. */
export const StackCard = ({ children, containerStyles, testID }: StackCardProps) => (
  <Surface variant="outlined" radius="md" clipped style={containerStyles} testID={testID}>
    <Stack divider={<Divider />}>
      {Children.toArray(children).map((child, index) =>
        isValidElement<StackCardTileProps>(child)
          ? // The card alone has rounded corners.
            cloneElement(child, { key: `stack-card-tile-${index}`, style: { borderRadius: 0 } })
          : child,
      )}
    </Stack>
  </Surface>
);

/**
 * Must hand `style` on to its Box, since that is how StackCard squares the corners of a row.
 */
const StackCardTile = ({ children, style }: StackCardTileProps) => (
  <Box paddingX={stacks.spacing_50} paddingY={stacks.spacing_100} style={style}>
    {children}
  </Box>
);

StackCard.Tile = StackCardTile;
