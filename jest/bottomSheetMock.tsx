/*
 * Lets tests open, use and close bottom sheets without native code or animation. A sheet's handle
 * and its backdrop both end in one function that moves between two positions and fires the
 * callbacks. Two contexts tie the parts together: one gives the backdrop its sheet's close
 * function, the other tells a sheet whether a portal host is above it.
 */
import type {
  BottomSheetBackdropProps,
  BottomSheetFooterProps,
  BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { Portal, PortalProvider } from '@gorhom/portal';
import { createContext, Fragment, useContext, useImperativeHandle, useRef, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

const CLOSED = -1;
const OPEN = 0;

/**
 * One fixed object serves for all animated values, as nothing moves here.
 */
const noPosition = { value: 0 } as BottomSheetBackdropProps['animatedIndex'];

/**
 * Without a sheet around it, a backdrop gets this empty function and closes nothing.
 */
const CloseContext = createContext(() => {});
const HostContext = createContext(false);

interface ModalProps extends BottomSheetModalProps {
  ref?: Ref<{ present: () => void; dismiss: () => void }>;
  children: ReactNode;
}

/**
 * Stands in for the library's sheet, whose own mock neither closes nor calls back. This one shows
 * its parts while it is open only, and reports each opening and closing at once.
 */
export const BottomSheetModal = ({
  ref,
  children,
  handleComponent: Handle,
  backdropComponent: Backdrop,
  footerComponent: Footer,
  containerComponent: Container = Fragment,
  onAnimate,
  onChange,
  onDismiss,
}: ModalProps) => {
  const [isOpen, setIsOpen] = useState(false);
  // Kept beside the state because a ref changes at once, so a second `present` before the next
  // render is seen as a repeat.
  const index = useRef(CLOSED);

  // Opening calls `onAnimate(-1, 0)` and then `onChange(0)`. Closing calls `onAnimate(0, -1)`,
  // `onChange(-1)` and last `onDismiss`. Dismissing a closed sheet calls none of them.
  const moveTo = (next: number) => {
    if (next === index.current) return;
    onAnimate?.(index.current, next, 0, 0);
    index.current = next;
    setIsOpen(next === OPEN);
    onChange?.(next, 0, 0);
    if (next === CLOSED) onDismiss?.();
  };
  const dismiss = () => moveTo(CLOSED);
  // Runs before the early return below, so a closed sheet still has a handle to open it.
  useImperativeHandle(ref, () => ({ present: () => moveTo(OPEN), dismiss }));

  const hasHost = useContext(HostContext);

  if (!isOpen) return null;
  // The provider is part of what goes through the portal, so the backdrop can still read it at the
  // host.
  const sheet = (
    <CloseContext.Provider value={dismiss}>
      <Container>
        {Backdrop && <Backdrop animatedIndex={noPosition} animatedPosition={noPosition} />}
        {Handle && <Handle animatedIndex={noPosition} animatedPosition={noPosition} />}
        {children}
        {Footer && <Footer animatedFooterPosition={noPosition} />}
      </Container>
    </CloseContext.Provider>
  );
  return hasHost ? <Portal>{sheet}</Portal> : sheet;
};

interface BackdropProps {
  accessible?: boolean | null;
  pressBehavior?: 'close' | 'none';
  onPress?: () => void;
}

/** Found by its test id; as in the library, a press does nothing at all with the behaviour `none`. */
export const BottomSheetBackdrop = ({ accessible, pressBehavior, onPress }: BackdropProps) => {
  const close = useContext(CloseContext);
  const handlePress = () => {
    if (pressBehavior === 'none') return;
    onPress?.();
    // Comes after `onPress`, so that handler runs while the sheet is still open.
    close();
  };
  return (
    <Pressable
      testID="bottom-sheet-backdrop"
      accessible={accessible ?? undefined}
      onPress={handlePress}
    />
  );
};

export const BottomSheetFooter = ({
  children,
}: BottomSheetFooterProps & { children: ReactNode }) => <View>{children}</View>;

export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => (
  <PortalProvider>
    <HostContext value>{children}</HostContext>
  </PortalProvider>
);
export const BottomSheetScrollView = ScrollView;
export const BottomSheetView = View;

export { TextInput as BottomSheetTextInput } from 'react-native';
