import { Dimensions } from 'react-native';
import type { ScrollView, View } from 'react-native';

/** The room kept free below an opened section. */
const BOTTOM_ROOM = 100;

/** What the types of the scroll view leave out. */
interface ScrollViewParts {
  getInnerViewRef(): View | null;
  getNativeScrollRef(): View | null;
}

const measure = (view: View) =>
  new Promise<{ top: number; bottom: number }>((resolve) => {
    view.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height }));
  });

/** Scrolls, if needed, until the end of the section is visible. */
export const scrollIntoView = async (scrollView: ScrollView, section: View, footerHeight = 0) => {
  const parts = scrollView as unknown as ScrollViewParts;
  const content = parts.getInnerViewRef();
  const viewport = parts.getNativeScrollRef();
  if (!content || !viewport) return;

  const { bottom } = await measure(section);
  const hidden = bottom - (Dimensions.get('window').height - Math.max(BOTTOM_ROOM, footerHeight));
  if (hidden <= 0) return;

  const scrolled = (await measure(viewport)).top - (await measure(content)).top;
  scrollView.scrollTo({ y: scrolled + hidden, animated: true });
};
