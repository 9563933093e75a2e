import { files } from '@qvo/services/files/files';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';
import { onSignOut } from '@qvo/utils/onSignOut';

const logger = getLogger('PDFAgreementUtils');

const MIME_TYPE = 'application/pdf';

/** The titles written since their page last opened. Any other file may be someone else's contract. */
const written = new Set<string>();

const toFileName = (title: string) => `${title}.pdf`;

export function writeAgreementFile(title: string, bytes: Uint8Array): string {
  const uri = files.writeToCache(toFileName(title), bytes);
  written.add(title);
  return uri;
}

export function deleteAgreementFile(title: string): void {
  written.delete(title);
  files.deleteFromCache(toFileName(title));
}

/** Saves the filled agreement to a folder of the user's choice, or else offers to share it. */
export async function downloadPDF(title: string, onError?: () => void): Promise<void> {
  try {
    if (!written.has(title)) throw new Error('The agreement has not been loaded.');
    const folder = await files.requestFolder();
    if (!folder) return await files.share(toFileName(title), { title, mimeType: MIME_TYPE });

    const base64 = await files.readFromCacheAsBase64(toFileName(title));
    await files
      .saveToFolder(folder, { title, mimeType: MIME_TYPE, base64 })
      .catch((error) => logger.error('Failed to save the agreement', undefined, error));
  } catch (error) {
    logger.warn(getErrorMessage(error));
    onError?.();
  }
}

export const deleteAgreementFilesOnSignOut = onSignOut(() => {
  written.clear();
  files.clearCache();
});
