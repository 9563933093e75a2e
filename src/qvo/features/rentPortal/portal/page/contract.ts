export interface PortalWebPageProps {
  /** Without an address nothing is loaded. */
  url?: string;
  testID?: string;
}
