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
 * Tracks the library's sheet from `present` to its dismissal. If `dismiss` is called before the open
 * animation starts, the library never shows that sheet again, so an early call is deferred.
 */
export const useSheetState = ({ ref, onOpen, onDismiss }: Options) => {
  const sheetRef = useRef<BottomSheetModal>(null);
  const hasStartedOpening = useRef(false);
  const mustClose = useRef(false);
  const lastIndex = useRef(CLOSED);
  const [isPresented, setIsPresented] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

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
        if (hasStartedOpening.current) sheetRef.current?.dismiss();
      },
    }),
    [],
  );

  const sheetCallbacks = {
    onAnimate: (_from: number, to: number) => {
      if (to === CLOSED || hasStartedOpening.current) return;
      hasStartedOpening.current = true;
      if (mustClose.current) sheetRef.current?.dismiss();
    },
    onChange: (index: number) => {
      if (lastIndex.current === CLOSED && index > CLOSED) {
        setIsOpen(true);
        onOpen?.();
      }
      lastIndex.current = index;
      if (index === CLOSED) return;
      // With reduced motion the sheet opens without calling `onAnimate`.
      hasStartedOpening.current = true;
      // The open animation can override a dismiss that was called while it ran.
      if (mustClose.current) sheetRef.current?.dismiss();
    },
    onDismiss: () => {
      hasStartedOpening.current = false;
      lastIndex.current = CLOSED;
      setIsPresented(false);
      setIsOpen(false);
      onDismiss?.();
    },
  };

  return { sheetRef, isPresented, isOpen, sheetCallbacks };
};
