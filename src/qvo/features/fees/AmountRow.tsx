import type { ReactNode } from 'react';

import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface AmountRowProps {
  label?: string;
  /** Sits right after the label, such as an info button. */
  accessory?: ReactNode;
  /** A second line under the label. */
  detail?: ReactNode;
  amount: ReactNode;
  isSubdued?: boolean;
  /** The first line of a card. */
  isTitle?: boolean;
}

/** One line of a breakdown: a label on the left and its amount on the right. */
export function AmountRow({
  label,
  accessory,
  detail,
  amount,
  isSubdued,
  isTitle,
}: AmountRowProps) {
  const color = isSubdued ? 'tokens.text.subdued' : 'tokens.text.default';
  return (
    <Columns space={stacks.spacing_100} alignY="center">
      <Column>
        <Columns space={stacks.spacing_25} alignY="center">
          {label !== undefined && (
            <Typography
              type={isTitle ? 'section.title' : 'body'}
              color={color}
              style={{ flexShrink: 1 }}
            >
              {label}
            </Typography>
          )}
          {accessory}
        </Columns>
        {detail}
      </Column>
      <Typography type={isTitle ? 'title.number' : 'number'} color={color}>
        {amount}
      </Typography>
    </Columns>
  );
}
