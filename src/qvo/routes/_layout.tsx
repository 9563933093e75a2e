export { AppEntryLayout as default } from '@qvo/shell/AppEntryLayout';
export { ErrorBoundary } from '@qvo/shell/error/ErrorBoundary';
