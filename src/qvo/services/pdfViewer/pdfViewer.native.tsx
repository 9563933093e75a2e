/*
 * Renders a local PDF natively in the free space of its parent; `title` is not used.
 */
import PdfRendererView from 'react-native-pdf-renderer';

import type { PdfViewerProps } from './contract';

export function PdfViewer({ uri, onError, testID }: PdfViewerProps) {
  return <PdfRendererView source={uri} onError={onError} testID={testID} style={{ flex: 1 }} />;
}
