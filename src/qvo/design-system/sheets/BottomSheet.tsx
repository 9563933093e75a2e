import { BottomSheetBackdrop, BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type {
  BottomSheetBackdropProps,
  BottomSheetBackgroundProps,
  BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { AnalyticsV2 } from '@varno/analytics';
import { useCallback } from 'react';
import type { ReactNode, Ref } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { Box } from '@qvo/design-system/layout/Box';
import { BottomSheetLayout } from '@qvo/design-system/sheets/BottomSheetLayout';
import type { BottomSheetLayoutProps } from '@qvo/design-system/sheets/BottomSheetLayout';
import { useSheetFrame } from '@qvo/design-system/sheets/SheetHost';
import { useBackPress } from '@qvo/design-system/sheets/useBackPress';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useSheetState } from '@qvo/design-system/sheets/useSheetState';
import { SheetTitleContext, useSheetTitle } from '@qvo/design-system/sheets/useSheetTitle';
import { useStickyFooter } from '@qvo/design-system/sheets/useStickyFooter';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

const { ModalBackdropClickedAnalyticsEvent } = AnalyticsV2.ModalNavigationEvents;

const LARGEST_WINDOW_SHARE = 0.85;
/** On a small phone a tall sheet would end in the middle of its first button. */
const SMALL_WINDOW = { height: 640, share: 0.95 };

type Layout = Omit<BottomSheetLayoutProps, 'testID'>;

type Variant =
  | ({ variant: 'selection' | 'content' } & Layout)
  | ({ variant: 'status'; icon?: ReactNode } & Omit<Layout, 'headerContent'>)
  | ({ variant: 'marketing'; image?: ReactNode } & Omit<Layout, 'headerContent' | 'titleType'>)
  | ({ variant: 'info'; nudge?: ReactNode } & Omit<Layout, 'bodyAlign' | 'children'>)
  | {
      /** Nothing but `children`, over an optional sticky footer. */
      variant: 'custom';
      children?: ReactNode;
      footerContent?: ReactNode;
    };

interface SheetProps {
  ref?: Ref<ModalHandle>;
  /** Set on the scrollable content; the children's test ids are derived from it. */
  testID?: string;
  /** Whether the user may close the sheet without one of its buttons. Default true. */
  dismissable?: boolean;
  onOpen?: () => void;
  /** Called after every close, whatever caused it. */
  onDismiss?: () => void;
  /** Overrides hardware Back, which by default closes a dismissable sheet. */
  onBackPress?: () => void;
  /** Default true. */
  trackBackdropClickedEvent?: boolean;
  /** What happens to a sheet that is already open; by default it stays below this one. */
  stackBehavior?: BottomSheetModalProps['stackBehavior'];
}

export type BottomSheetProps = SheetProps & Variant;

const styles = createStyleSheet(({ colors, spacing }) => ({
  background: {
    backgroundColor: colors.tokens['surface.default'],
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  grabberArea: { alignItems: 'center', paddingVertical: spacing.spacing_50 },
  grabber: {
    width: 72,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: colors.tokens['icon.subdued'],
  },
}));

// The library's own background and backdrop are further stops for a screen reader.
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.background]} pointerEvents={pointerEvents} />
);
const silent = { accessible: false, accessibilityLabel: null, accessibilityRole: null };

const SheetContent = ({ testID, ...props }: Variant & { testID?: string }) => {
  switch (props.variant) {
    case 'selection':
    case 'content':
      return <BottomSheetLayout {...props} testID={testID} />;
    case 'status':
      return <BottomSheetLayout {...props} headerContent={props.icon} testID={testID} />;
    case 'marketing':
      return (
        <BottomSheetLayout
          {...props}
          headerContent={props.image}
          titleType="hero.sm.expressive"
          testID={testID}
        />
      );
    case 'info':
      return (
        <BottomSheetLayout {...props} bodyAlign="left" testID={testID}>
          {!!props.nudge && <Box testID={testID && `${testID}-nudge`}>{props.nudge}</Box>}
        </BottomSheetLayout>
      );
    case 'custom':
      return props.children;
    default:
      return null;
  }
};

/**
 * A panel over the dimmed screen, as tall as its content, opened and closed through its ref. It is
 * rendered in the nearest modal host, so its content cannot read contexts provided below that host.
 */
export const BottomSheet = ({
  ref,
  testID,
  dismissable = true,
  onOpen,
  onDismiss,
  onBackPress,
  trackBackdropClickedEvent = true,
  // The library's own default, `switch`, unmounts the other sheet and loses its input.
  stackBehavior = 'push',
  ...content
}: BottomSheetProps) => {
  const { height } = useWindowDimensions();
  const share = height < SMALL_WINDOW.height ? SMALL_WINDOW.share : LARGEST_WINDOW_SHARE;
  const insets = useSafeAreaInsets();
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();
  const { sheetRef, isPresented, isOpen, sheetCallbacks } = useSheetState({
    ref,
    onOpen,
    onDismiss,
  });
  const { Frame, isInFront } = useSheetFrame(isOpen);
  const takeTitle = useSheetTitle(isInFront);
  const footer = useStickyFooter(content.variant === 'custom' ? content.footerContent : undefined);

  useBackPress(isPresented, () => {
    if (onBackPress) onBackPress();
    else if (dismissable) sheetRef.current?.dismiss();
  });

  const handleBackdropPress = useCallback(() => {
    if (trackBackdropClickedEvent) {
      logEvent(ModalBackdropClickedAnalyticsEvent({ screen, closed: dismissable }));
    }
    if (dismissable) sheetRef.current?.dismiss();
  }, [dismissable, logEvent, screen, sheetRef, trackBackdropClickedEvent]);

  const Backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        {...silent}
        opacity={0.5}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={dismissable ? 'close' : 'none'}
        onPress={handleBackdropPress}
      />
    ),
    [dismissable, handleBackdropPress],
  );
  const Grabber = useCallback(
    () => (
      <View
        testID={testID && `${testID}-grabber`}
        accessible
        accessibilityRole="button"
        accessibilityLabel="Close"
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={() => sheetRef.current?.dismiss()}
        style={styles.grabberArea}
      >
        <View style={styles.grabber} />
      </View>
    ),
    [sheetRef, testID],
  );

  return (
    <BottomSheetModal
      ref={sheetRef}
      {...sheetCallbacks}
      enableDynamicSizing
      maxDynamicContentSize={share * height}
      enablePanDownToClose={dismissable}
      handleComponent={dismissable ? Grabber : null}
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      containerComponent={Frame}
      footerComponent={footer.StickyFooter}
      stackBehavior={stackBehavior}
      // As one accessible element the sheet would hide its buttons from the screen reader.
      {...silent}
    >
      <BottomSheetScrollView
        testID={testID}
        contentContainerStyle={{ paddingBottom: footer.height ?? insets.bottom }}
      >
        <SheetTitleContext value={takeTitle}>
          <SheetContent {...content} testID={testID} />
        </SheetTitleContext>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
};
