/** Hosts the sheets of a stack that is a native modal, which would cover the app's own host. */
export { BottomSheetModalProvider as StackSheetHost } from '@gorhom/bottom-sheet';
