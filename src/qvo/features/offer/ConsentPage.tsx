import type { ReactNode, Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

/** The lowest screen, at the normal text size, that shows a box above the footer. */
const LOWEST_WITH_FOOTER = 720;

interface Props {
  /** The scroll view. */
  ref?: Ref<KeyboardAwareScrollViewRef>;
  fillHeight?: boolean;
  /** Ends with the boxes to tick. */
  children: ReactNode;
  /** The button that waits for them. */
  footer: ReactNode;
}

/** On a small screen the button follows the boxes, or it would be gray with no reason in sight. */
export function ConsentPage({ ref, fillHeight, children, footer }: Props) {
  const { height, fontScale } = useWindowDimensions();
  const hasFooter = height >= LOWEST_WITH_FOOTER * fontScale;
  return (
    <Page>
      <Page.Content ref={ref} fillHeight={fillHeight}>
        <Stack
          space={stacks.spacing_150}
          paddingBottom={stacks.spacing_100}
          sizing={fillHeight ? 'fluid' : undefined}
        >
          {children}
          {!hasFooter && footer}
        </Stack>
      </Page.Content>
      {hasFooter && <Page.Footer shadow>{footer}</Page.Footer>}
    </Page>
  );
}
