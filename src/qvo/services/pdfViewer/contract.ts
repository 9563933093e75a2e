export interface PdfViewerProps {
  /** A local file, without percent-escapes. */
  uri: string;
  title: string;
  onError: () => void;
  testID?: string;
}
