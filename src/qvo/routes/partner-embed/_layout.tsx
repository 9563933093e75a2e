export { PartnerEmbedLayoutWrapper as default } from '@qvo/shell/PartnerEmbedLayoutWrapper';
export { ErrorBoundary } from '@qvo/shell/error/ErrorBoundary';
