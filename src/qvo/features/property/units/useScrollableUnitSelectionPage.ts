import { useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useScrollableUnitSelectionPage');

const SMALL_PAGE = 250;
const LOW_FIELD = 2 / 3;
const SHORT_LIST = 0.2;
const QUIET_MS = 2_000;

interface Measurements {
  pageHeight: number;
  /** Top edge of the filter field in the window. */
  fieldTop: number;
  listHeight: number;
}

/** Whether the list is too small to scroll on its own, with the measurements for the log. */
export function checkListRoom({ pageHeight, fieldTop, listHeight }: Measurements) {
  const signs = [
    pageHeight < SMALL_PAGE,
    fieldTop > LOW_FIELD * pageHeight,
    listHeight < SHORT_LIST * pageHeight,
  ];
  const lengths = [pageHeight, fieldTop, listHeight].map(Math.floor);
  return {
    isTooSmall: signs.includes(true),
    state: [...lengths, signs.map(Number).join('')].join(','),
  };
}

/** Layout fires often, so only the last measurement is logged. */
let waitingLine: { text: string; timer: ReturnType<typeof setTimeout> } | undefined;

function logLine() {
  if (!waitingLine) return;
  clearTimeout(waitingLine.timer);
  logger.info(waitingLine.text);
  waitingLine = undefined;
}

function logLater(text: string) {
  clearTimeout(waitingLine?.timer);
  waitingLine = { text, timer: setTimeout(logLine, QUIET_MS) };
}

/** Scrolls the whole page when the list has no room. Never switches back, so the keyboard causes no jumps. */
export function useScrollableUnitSelectionPage(searchField: RefObject<View | null>) {
  const [removeScrollView, setRemoveScrollView] = useState(true);
  const measured = useRef<Partial<Measurements>>({});
  const hasSwitched = useRef(false);

  const take = (changed: Partial<Measurements>) => {
    measured.current = { ...measured.current, ...changed };
    const { pageHeight, fieldTop, listHeight } = measured.current;
    const isKnown = pageHeight && fieldTop !== undefined && listHeight !== undefined;
    if (!isKnown || hasSwitched.current) return;

    const { isTooSmall, state } = checkListRoom({ pageHeight, fieldTop, listHeight });
    if (!isTooSmall) {
      logLater(`skipped adding ScrollView to UnitSelectionPage; state=${state}`);
      return;
    }
    logLine();
    logger.info(`adding ScrollView to UnitSelectionPage; setting to true, with state=${state}`);
    hasSwitched.current = true;
    setRemoveScrollView(false);
  };

  return {
    removeScrollView,
    onPageLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      take({ pageHeight: nativeEvent.layout.height }),
    onSearchTextEntryLayout: () =>
      searchField.current?.measureInWindow((_x, fieldTop) => take({ fieldTop })),
    onSearchResultsLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      take({ listHeight: nativeEvent.layout.height }),
  };
}
