// Under Metro, the ES module build cannot load the old tslib that it depends on.
import { PDFDocument } from 'pdf-lib/cjs';

import { orvaFonts } from '@qvo/assets/fonts';
import { files } from '@qvo/services/files/files';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';

import { writeAgreementFile } from '../agreementFiles';
import { readTrueType } from './readTrueType';

const logger = getLogger('PDFAgreementUtils');

type Fontkit = Parameters<PDFDocument['registerFontkit']>[0];

const toText = (value: unknown): string => {
  if (typeof value === 'object' && value !== null) throw new Error('A form field only takes text.');
  return String(value ?? '');
};

/** Fills and flattens a PDF form and caches it. Resolves to the file's URI, if writing it worked. */
export async function fillPdf(
  bytes: Uint8Array,
  values: Record<string, unknown>,
  fileName: string,
  signal?: AbortSignal,
): Promise<string | undefined> {
  const pdf = await PDFDocument.load(bytes);
  const form = pdf.getForm();
  for (const [key, value] of Object.entries(values)) {
    try {
      form.getTextField(key).setText(toText(value));
    } catch {
      logger.warn(`PDF form field "${key}" not found in document, skipping`);
    }
  }

  // The fonts built into PDF lack many of the letters in customers' names.
  pdf.registerFontkit({ create: readTrueType } as unknown as Fontkit);
  const font = await pdf.embedFont(await files.readAsset(orvaFonts['ABCDiatype-Regular']));
  form.updateFieldAppearances(font);
  form.flatten();
  const filled = await pdf.save();

  // A page that has closed must not overwrite the file of the page that is open now.
  if (signal?.aborted) return undefined;
  try {
    return decodeURIComponent(writeAgreementFile(fileName, filled));
  } catch (error) {
    logger.warn(getErrorMessage(error));
    return undefined;
  }
}
