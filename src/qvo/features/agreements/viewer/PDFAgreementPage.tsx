/*
 * Has a PDF filled in and shows the resulting local file. A change of url, values, name or
 * callback aborts the load in progress and starts a new one, with the spinner showing until that
 * one delivers.
 */
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { PdfViewer } from '@qvo/services/pdfViewer/pdfViewer';

import { getPdf } from './getPdf';

const NO_VALUES = {};

interface Props {
  url?: string;
  data?: Record<string, unknown>;
  fileName: string;
  onError: () => void;
}

export function PDFAgreementPage({ url, data, fileName, onError }: Props) {
  const insets = useSafeAreaInsets();
  const [pdf, setPdf] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);

  // Dependencies are compared by reference, so a data object rebuilt with equal values still
  // causes a new download.
  useEffect(() => {
    const request = new AbortController();
    void getPdf({
      url,
      data: data ?? NO_VALUES,
      fileName,
      setPdf,
      setIsLoading,
      onError,
      signal: request.signal,
    });
    return () => {
      request.abort();
      // The next load deletes the file that is showing.
      setIsLoading(true);
    };
  }, [url, data, fileName, onError]);

  // A failed load leaves isLoading true, so the spinner stays until the parent reacts to onError.
  if (isLoading || !pdf) return <FullScreenLoadingSpinner />;
  return (
    <Box sizing="fluid" style={{ paddingBottom: insets.bottom }}>
      <PdfViewer uri={pdf} title={fileName} onError={onError} testID="agreement-pdf" />
    </Box>
  );
}
