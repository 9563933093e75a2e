/*
 * Keeps a list of the open sheets in the order they opened, and marks whatever lies behind the
 * front one as covered. A sheet calls `useSheetFrame` with its open state, which adds its ID to
 * the nearest host's list and removes it on close or unmount. With `[a, b]` the page and `a` are
 * covered; once `b` closes, `a` is in front again.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createContext, useCallback, useContext, useEffect, useId, useMemo, useState } from 'react';
import type { Dispatch, ReactNode, SetStateAction } from 'react';

import { Behind } from '@qvo/design-system/sheets/Behind';

interface OpenSheets {
  /** The sheet in front comes last. */
  ids: readonly string[];
  setIds: Dispatch<SetStateAction<readonly string[]>>;
}

/**
 * Outside a host nothing is registered, so a sheet there counts neither as covered nor as in
 * front.
 */
const OpenSheetsContext = createContext<OpenSheets>({ ids: [], setIds: () => {} });

/** Hosts bottom sheets. While one is open, a screen reader finds that sheet alone. */
export const SheetHost = ({ children }: { children: ReactNode }) => {
  const [ids, setIds] = useState<readonly string[]>([]);
  return (
    <OpenSheetsContext value={useMemo(() => ({ ids, setIds }), [ids])}>
      <BottomSheetModalProvider>
        <Behind isCovered={ids.length > 0}>{children}</Behind>
      </BottomSheetModalProvider>
    </OpenSheetsContext>
  );
};

/** The frame of a sheet, which covers everything that opened before it. */
export const useSheetFrame = (isOpen: boolean) => {
  const id = useId();
  const { ids, setIds } = useContext(OpenSheetsContext);
  useEffect(() => {
    if (!isOpen) return undefined;
    // The updater form matters when two sheets open in the same commit: each adds to the latest
    // list, so neither ID is lost.
    setIds((open) => [...open, id]);
    return () => setIds((open) => open.filter((other) => other !== id));
  }, [id, isOpen, setIds]);

  // The identity must stay stable, because a new component type on each render would remount the
  // sheet's content and lose its state. `SheetFrame` reads the list from the context itself, so it
  // still updates.
  const Frame = useCallback(
    ({ children }: { children?: ReactNode }) => <SheetFrame id={id}>{children}</SheetFrame>,
    [id],
  );
  return { Frame, isInFront: ids.at(-1) === id };
};

const SheetFrame = ({ id, children }: { id: string; children: ReactNode }) => {
  const { ids } = useContext(OpenSheetsContext);
  // A sheet that is not in the list yet, or no longer, is not treated as covered.
  const isCovered = ids.includes(id) && ids.at(-1) !== id;
  return (
    <Behind isCovered={isCovered} role="dialog" aria-modal={!isCovered}>
      {children}
    </Behind>
  );
};
