/*
 * Runs one load from start to end: removes the old file, downloads the form, has it filled and
 * cached, and reports through the callbacks. A run ends with setPdf and setIsLoading(false), with
 * onError alone, or silently after an abort.
 */
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';

import { deleteAgreementFile } from '../agreementFiles';
import { fillPdf } from './fillPdf';

const logger = getLogger('PDFAgreementUtils');

interface Options {
  url: string | undefined;
  data: Record<string, unknown>;
  fileName: string;
  setPdf: (uri: string) => void;
  setIsLoading: (isLoading: boolean) => void;
  onError: () => void;
  /** Once aborted, nothing more is written or reported. */
  signal?: AbortSignal;
}

/** Downloads an agreement and fills in the customer's values. Never rejects. */
export async function getPdf({
  url,
  data,
  fileName,
  setPdf,
  setIsLoading,
  onError,
  signal,
}: Options): Promise<void> {
  let uri: string | undefined;
  try {
    // Comes before anything that can fail, so that a failed load leaves no earlier file to
    // download.
    deleteAgreementFile(fileName);
    if (!url) throw new Error('The agreement was not found.');
    const response = await fetch(url, { signal });
    if (!response.ok) throw new Error('Network response was not ok.');
    uri = await fillPdf(new Uint8Array(await response.arrayBuffer()), data, fileName, signal);
  } catch (error) {
    if (signal?.aborted) return;
    logger.warn('Uncaught error fetching pdf file from url', { message: getErrorMessage(error) });
  }
  // fillPdf gives undefined after an abort as well as after a failed write, so the abort is ruled
  // out before a missing uri counts as an error.
  if (signal?.aborted) return;
  if (!uri) return onError();
  setPdf(uri);
  setIsLoading(false);
}
