import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Keyboard } from 'react-native';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

const CLOSED = -1;

interface Options {
  ref?: Ref<ModalHandle>;
  onOpen?: () => void;
  onDismiss?: () => void;
}

/**
 * Follows the library's sheet from `present` to its dismissal. The library takes a `dismiss` that
 * reaches it before the sheet has begun to rise for a lasting one and never shows the sheet again,
 * so such a call is dropped, or waits for the sheet to rise.
 */
export const useSheetState = ({ ref, onOpen, onDismiss }: Options) => {
  const sheetRef = useRef<BottomSheetModal>(null);
  const hasRisen = useRef(false);
  const mustClose = useRef(false);
  const lastIndex = useRef(CLOSED);
  const [isPresented, setIsPresented] = useState(false);

  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        Keyboard.dismiss();
        mustClose.current = false;
        setIsPresented(true);
        sheetRef.current?.present();
      },
      dismiss: () => {
        mustClose.current = true;
        if (hasRisen.current) sheetRef.current?.dismiss();
      },
    }),
    [],
  );

  const sheetCallbacks = {
    onAnimate: (_from: number, to: number) => {
      if (to === CLOSED || hasRisen.current) return;
      hasRisen.current = true;
      if (mustClose.current) sheetRef.current?.dismiss();
    },
    onChange: (index: number) => {
      if (lastIndex.current === CLOSED && index > CLOSED) onOpen?.();
      lastIndex.current = index;
      // A dismissal that met the sheet on its way up may have been overtaken by it.
      if (index > CLOSED && mustClose.current) sheetRef.current?.dismiss();
    },
    onDismiss: () => {
      hasRisen.current = false;
      lastIndex.current = CLOSED;
      setIsPresented(false);
      onDismiss?.();
    },
  };

  return { sheetRef, isPresented, sheetCallbacks };
};
