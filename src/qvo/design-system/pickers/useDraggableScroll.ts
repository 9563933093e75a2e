import { useCallback } from 'react';
import type { Ref } from 'react';
import type { ScrollView } from 'react-native';

interface DraggableScrollOptions {
  outerRef?: Ref<ScrollView>;
  /** Without effect: a strip scrolls by touch alone. */
  initialScrollPosition?: number;
}

const assign = (ref: Ref<ScrollView>, scrollView: ScrollView | null) => {
  if (typeof ref === 'function') ref(scrollView);
  else if (ref) ref.current = scrollView;
};

/** The reference of a strip's scroll view. */
export const useDraggableScroll = ({ outerRef }: DraggableScrollOptions = {}) => {
  const refs = useCallback(
    (scrollView: ScrollView | null) => {
      if (outerRef) assign(outerRef, scrollView);
    },
    [outerRef],
  );
  return { refs };
};
