/*
 * Shows the file in a frame, which leaves rendering to the browser.
 */
import type { PdfViewerProps } from './contract';

export function PdfViewer({ uri, title, testID }: PdfViewerProps) {
  return <iframe src={uri} title={title} data-testid={testID} style={{ flex: 1, border: 0 }} />;
}
