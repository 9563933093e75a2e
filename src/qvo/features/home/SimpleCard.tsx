/*
 * Stacks an optional circle icon, a title with its description, and a row of up to two actions on
 * one surface. Texts and handlers come from the caller, and the card holds no state.
 */
import type { ReactNode } from 'react';

import { CardActions, type CardAction } from '@qvo/design-system/cards/CardActions';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CircleWithIcon, type CircleWithIconProps } from './CircleWithIcon';

const { stacks } = getTheme().spacing;

interface Props {
  /**
   * Anything other than 'brand', including no value, is drawn as the surface's 'base' variant.
   */
  variant?: 'brand' | 'default';
  title: string;
  /**
   * Rendered inside a Typography, so it should be text or a node that can sit within text, such as
   * RichText.
   */
  description?: ReactNode;
  circle?: CircleWithIconProps;
  /**
   * Either action is enough for the row of actions to appear.
   */
  leftCTA?: CardAction;
  rightCTA?: CardAction;
  testID?: string;
}

export function SimpleCard({
  variant,
  title,
  description,
  circle,
  leftCTA,
  rightCTA,
  testID,
}: Props) {
  return (
    <Surface
      variant={variant === 'brand' ? 'brand' : 'base'}
      radius="xl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={testID}
    >
      {circle && <CircleWithIcon {...circle} testID={`${testID}-circle`} />}
      <Stack space={stacks.spacing_25}>
        <Typography type="section.title">{title}</Typography>
        <Typography type="body.md">{description}</Typography>
      </Stack>
      {(leftCTA || rightCTA) && <CardActions left={leftCTA} right={rightCTA} testID={testID} />}
    </Surface>
  );
}
