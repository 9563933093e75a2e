/** Hosts the sheets of a stack that is a native modal, which would cover the app's own host. */
export { SheetHost as StackSheetHost } from '@qvo/design-system/sheets/SheetHost';
