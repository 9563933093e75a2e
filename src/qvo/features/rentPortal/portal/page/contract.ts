/**
 * Props shared by the native and web pages; without a url, native shows a blank page.
 */
export interface PortalWebPageProps {
  url?: string;
  testID?: string;
}
