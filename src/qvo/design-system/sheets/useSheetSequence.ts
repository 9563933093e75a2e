import { useCallback, useEffect, useRef, useState } from 'react';
import type { Ref } from 'react';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

/** Props of a sheet that its parent opens and closes. */
export interface SheetProps {
  ref?: Ref<ModalHandle>;
  onOpen?: () => void;
  onDismiss?: () => void;
}

/**
 * Shows one of several sheets at a time. Each finishes opening before it is closed, and closes before
 * the next one opens: a sheet that is interrupted mid-animation can get stuck on screen.
 */
export function useSheetSequence<Name extends string>(
  wanted: Name | undefined,
  onClosedByUser: (name: Name) => void,
) {
  // A new object each time, because the same sheet may need to reopen right away.
  const [shown, setShown] = useState<{ name: Name }>();
  const [hasOpened, setHasOpened] = useState(false);
  if (!shown && wanted) {
    setShown({ name: wanted });
    setHasOpened(false);
  }

  const handles = useRef<Partial<Record<Name, ModalHandle | null>>>({});
  useEffect(() => {
    if (shown) handles.current[shown.name]?.present();
  }, [shown]);
  const outdated = hasOpened && shown?.name !== wanted ? shown?.name : undefined;
  useEffect(() => {
    if (outdated) handles.current[outdated]?.dismiss();
  }, [outdated]);

  return useCallback(
    (name: Name): SheetProps => ({
      ref: (handle) => {
        handles.current[name] = handle;
      },
      onOpen: () => setHasOpened(true),
      onDismiss: () => {
        setShown(undefined);
        if (name === wanted) onClosedByUser(name);
      },
    }),
    [wanted, onClosedByUser],
  );
}
