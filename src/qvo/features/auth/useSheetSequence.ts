import { useCallback, useEffect, useRef, useState } from 'react';
import type { Ref } from 'react';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

/** What a sheet takes that is opened and closed from outside. */
export interface SheetProps {
  ref?: Ref<ModalHandle>;
  onOpen?: () => void;
  onDismiss?: () => void;
}

/**
 * Shows one of several sheets at a time. Each is left to rise before it is closed, and to go before
 * the next one rises: a sheet that is disturbed on its way may stay for good.
 */
export function useSheetSequence<Name extends string>(
  wanted: Name | undefined,
  onClosedByUser: (name: Name) => void,
) {
  // A record of its own for each time, since the same sheet may have to rise again at once.
  const [shown, setShown] = useState<{ name: Name }>();
  const [hasRisen, setHasRisen] = useState(false);
  if (!shown && wanted) {
    setShown({ name: wanted });
    setHasRisen(false);
  }

  const handles = useRef<Partial<Record<Name, ModalHandle | null>>>({});
  useEffect(() => {
    if (shown) handles.current[shown.name]?.present();
  }, [shown]);
  const outdated = hasRisen && shown?.name !== wanted ? shown?.name : undefined;
  useEffect(() => {
    if (outdated) handles.current[outdated]?.dismiss();
  }, [outdated]);

  return useCallback(
    (name: Name): SheetProps => ({
      ref: (handle) => {
        handles.current[name] = handle;
      },
      onOpen: () => setHasRisen(true),
      onDismiss: () => {
        setShown(undefined);
        if (name === wanted) onClosedByUser(name);
      },
    }),
    [wanted, onClosedByUser],
  );
}
