import { HeaderShownContext } from 'expo-router/react-navigation';
import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Modal, StyleSheet } from 'react-native';
import type { ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { TabBarHeightContext } from '@qvo/design-system/page/tabBarHeight';
import { FullScreenModalContext } from '@qvo/design-system/sheets/fullScreenModalContext';
import { SheetHost } from '@qvo/design-system/sheets/SheetHost';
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
  /** Stay visible even while the parent screen is not focused. */
  screenFocusAgnostic?: boolean;
  /** Called on hardware Back, which does not close the modal by itself. */
  onRequestClose?: () => void;
}

/** Lets a sheet inside the modal handle the modal's Back presses. */
const useBackHandlers = () => {
  const handlers = useRef<(() => void)[]>([]);
  const context = useMemo(
    () => ({
      takeBack: (handleBack: () => void) => {
        handlers.current = [...handlers.current, handleBack];
        return () => {
          handlers.current = handlers.current.filter((handler) => handler !== handleBack);
        };
      },
    }),
    [],
  );
  return { handlers, context };
};

/**
 * A native modal over the whole app. It has its own gesture root and bottom sheet host, because
 * the app's are behind it.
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
  const { handlers, context } = useBackHandlers();
  useImperativeHandle(
    ref,
    () => ({ present: () => setIsPresented(true), dismiss: () => setIsPresented(false) }),
    [],
  );

  return (
    <Modal
      {...modalProps}
      visible={(visible || isPresented) && (screenFocusAgnostic || isScreenFocused)}
      onRequestClose={() => (handlers.current.at(-1) ?? onRequestClose)?.()}
    >
      <FullScreenModalContext.Provider value={context}>
        {/* It covers the header and the tab bar, so a page inside must avoid the system bars itself. */}
        <HeaderShownContext value={false}>
          <TabBarHeightContext value={0}>
            <GestureHandlerRootView testID={testID} style={styles.content}>
              <SheetHost>{children}</SheetHost>
            </GestureHandlerRootView>
          </TabBarHeightContext>
        </HeaderShownContext>
      </FullScreenModalContext.Provider>
    </Modal>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
