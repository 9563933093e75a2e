import { createContext, useContext, useRef, type ReactNode, type RefObject } from 'react';
import { View, type LayoutChangeEvent, type ScrollView } from 'react-native';

import { scrollIntoView } from '@qvo/design-system/cards/scrollIntoView';
import { usePageContext } from '@qvo/design-system/page/PageContext';

/** The scroll view of the page content around it. */
export const PageScrollContext = createContext<RefObject<ScrollView | null> | undefined>(undefined);

/**
 * A section that opens within a page and has buttons at its end. When it opens or grows, the page
 * scrolls until they are above the footer.
 */
export function ShownWhole({ children }: { children: ReactNode }) {
  const scrollView = useContext(PageScrollContext);
  const { footerHeight } = usePageContext();
  const section = useRef<View>(null);
  const shownHeight = useRef(0);

  const show = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > shownHeight.current && scrollView?.current && section.current) {
      void scrollIntoView(scrollView.current, section.current, footerHeight);
    }
    shownHeight.current = height;
  };
  return (
    <View ref={section} onLayout={show}>
      {children}
    </View>
  );
}
