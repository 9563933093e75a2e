import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';
import { Modal, StyleSheet } from 'react-native';
import type { ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { FullScreenModalContext } from '@qvo/design-system/sheets/fullScreenModalContext';
import { useIsScreenFocused } from '@qvo/design-system/sheets/useIsScreenFocused';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

export interface FullScreenModalProps extends Pick<
  ModalProps,
  | 'animationType'
  | 'children'
  | 'onShow'
  | 'presentationStyle'
  | 'statusBarTranslucent'
  | 'testID'
  | 'transparent'
> {
  ref?: Ref<ModalHandle>;
  /** Open while it is true, or between `present` and `dismiss` of the ref. */
  visible?: boolean;
  /** Shows also while the screen that holds it lacks the focus. */
  screenFocusAgnostic?: boolean;
  /** Called by the system's back action, which does nothing else. */
  onRequestClose?: () => void;
}

/**
 * A window of its own over the whole app. It has a gesture root and a host for bottom sheets,
 * since those of the app lie behind it.
 */
export const FullScreenModal = ({
  ref,
  visible = false,
  screenFocusAgnostic = false,
  onRequestClose,
  testID,
  children,
  ...modalProps
}: FullScreenModalProps) => {
  const [isPresented, setIsPresented] = useState(false);
  const isScreenFocused = useIsScreenFocused();
  useImperativeHandle(
    ref,
    () => ({ present: () => setIsPresented(true), dismiss: () => setIsPresented(false) }),
    [],
  );

  return (
    <Modal
      {...modalProps}
      visible={(visible || isPresented) && (screenFocusAgnostic || isScreenFocused)}
      onRequestClose={() => onRequestClose?.()}
    >
      <FullScreenModalContext.Provider value>
        <GestureHandlerRootView testID={testID} style={styles.content}>
          <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
        </GestureHandlerRootView>
      </FullScreenModalContext.Provider>
    </Modal>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
