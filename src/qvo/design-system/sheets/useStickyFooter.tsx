import { BottomSheetFooter } from '@gorhom/bottom-sheet';
import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { create } from 'zustand';

import { Box } from '@qvo/design-system/layout/Box';

interface FooterState {
  content: ReactNode;
  height: number;
}

const createFooter = (initialContent: ReactNode) => {
  const useFooter = create<FooterState>(() => ({ content: initialContent, height: 0 }));

  const StickyFooter = (props: BottomSheetFooterProps) => {
    const content = useFooter((state) => state.content);
    const insets = useSafeAreaInsets();
    return (
      <BottomSheetFooter {...props}>
        <Box
          style={{ paddingBottom: insets.bottom }}
          onLayout={({ nativeEvent }) => useFooter.setState({ height: nativeEvent.layout.height })}
        >
          {content}
        </Box>
      </BottomSheetFooter>
    );
  };

  return { useFooter, StickyFooter };
};

/**
 * The sheet's footer component and its measured height. The library takes a component, not an
 * element: creating a new one on every render would reset the state of its buttons.
 */
export const useStickyFooter = (content: ReactNode) => {
  const [{ useFooter, StickyFooter }] = useState(() => createFooter(content));
  useLayoutEffect(() => useFooter.setState({ content }), [useFooter, content]);
  const height = useFooter((state) => state.height);
  return { StickyFooter: content ? StickyFooter : undefined, height: content ? height : undefined };
};
