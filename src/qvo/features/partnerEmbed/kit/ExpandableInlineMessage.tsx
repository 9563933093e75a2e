/*
 * Shows an icon beside a message on a tinted panel, with optional further content below. It holds
 * no state and has no press handling: the parent decides through `isExpanded` when the second part
 * appears.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';

import { TextOrContent } from './TextOrContent';

/** The partner's design has this one color outside its palette. */
const PANEL_COLOR = '#F4F6FA';

interface Props {
  Icon: Drawing;
  children: ReactNode;
  isExpanded: boolean;
  /**
   * Needs `isExpanded` as well; with either one missing, no extra element is rendered and the
   * panel adds no gap for it.
   */
  expandedContent?: ReactNode;
  testID?: string;
}

export const ExpandableInlineMessage = ({
  Icon,
  children,
  isExpanded,
  expandedContent,
  testID,
}: Props) => (
  <Stack space={3} padding={3} radius="lg" style={{ backgroundColor: PANEL_COLOR }} testID={testID}>
    <Stack horizontal space={3} align="center">
      <Icon />
      <Stack horizontal space={3} align="center" sizing="fluid">
        <TextOrContent selectable={false}>{children}</TextOrContent>
      </Stack>
    </Stack>
    {isExpanded && expandedContent ? <TextOrContent>{expandedContent}</TextOrContent> : null}
  </Stack>
);
