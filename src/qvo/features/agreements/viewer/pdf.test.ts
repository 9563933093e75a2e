/*
 * Runs loading, filling, downloading and sign-out against an in-memory cache, with only the
 * network and the file service replaced. pdf-lib and the font reader do their real work, so the
 * first test can search the finished page for glyph ids. The last tests use the download itself to
 * check that no earlier file can still be had.
 */
import { readFileSync } from 'node:fs';
import { decodePDFRawStream, PDFDocument, PDFRawStream } from 'pdf-lib/cjs';

import { files } from '@qvo/services/files/files';

import { deleteAgreementFilesOnSignOut, downloadPDF } from '../agreementFiles';
import { getPdf } from './getPdf';
import { readTrueType } from './readTrueType';

// Jest hoists this call above the imports, so the factory cannot use variables such as cache. The
// object starts empty and beforeEach fills it.
jest.mock('@qvo/services/files/files', () => ({ files: {} }));

const TITLE = 'Credit Line Agreement';
const font = new Uint8Array(
  readFileSync(
    'node_modules/@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf',
  ),
);
const cache = new Map<string, Uint8Array>();

/**
 * Takes the place of fetch, so each load gets a new Response, whose body can be read only once.
 */
async function blankForm() {
  const pdf = await PDFDocument.create();
  const page = pdf.addPage();
  for (const name of ['name', 'creditLimit']) pdf.getForm().createTextField(name).addToPage(page);
  return new Response(new Uint8Array(await pdf.save()));
}

async function open(data: Record<string, unknown>, signal?: AbortSignal) {
  const callbacks = { setPdf: jest.fn(), setIsLoading: jest.fn(), onError: jest.fn() };
  await getPdf({ url: 'https://example.com/a.pdf', data, fileName: TITLE, signal, ...callbacks });
  return callbacks;
}

beforeEach(() => {
  cache.clear();
  globalThis.fetch = blankForm;
  Object.assign(files, {
    readAsset: async () => font,
    // Map.set returns the map, which is truthy, so the expression gives the uri.
    writeToCache: (name: string, bytes: Uint8Array) =>
      cache.set(name, bytes) && `file:///${encodeURIComponent(name)}`,
    deleteFromCache: (name: string) => cache.delete(name),
    clearCache: () => cache.clear(),
    readFromCacheAsBase64: async () => 'bytes',
    requestFolder: jest.fn(async () => 'content://folder'),
    saveToFolder: jest.fn(async () => {}),
    share: jest.fn(async () => {}),
  });
});

it('draws accented names and numbers into the page, skipping unknown fields', async () => {
  const { setPdf } = await open({ unknown: 'x', name: 'Łukasz Nguyễn', creditLimit: 1500 });
  // The fake cache returns the name with %20 for each space. The plain spaces expected here come
  // from the decoding in fillPdf.
  expect(setPdf).toHaveBeenCalledWith(`file:///${TITLE}.pdf`);

  const pdf = await PDFDocument.load(cache.get(`${TITLE}.pdf`)!);
  // Flattening draws the fields into the page and removes them from the form.
  expect(pdf.getForm().getFields()).toEqual([]);
  // Text in an embedded font is stored as hex glyph ids, not as letters, so all decoded streams
  // are joined and searched for ids.
  const content = pdf.context
    .enumerateIndirectObjects()
    .map(([, object]) =>
      object instanceof PDFRawStream
        ? Buffer.from(decodePDFRawStream(object).decode()).toString('latin1')
        : '',
    )
    .join('')
    .toLowerCase();
  for (const text of ['Nguyễn', 'Łukasz', '1500']) {
    const ids = readTrueType(font)
      .layout(text)
      .glyphs.map(({ id }) => id);
    // Without this check, letters that the font lacks would pass as zeros on both sides.
    expect(ids).not.toContain(0);
    // Each id takes four hex digits, so glyph 26 is searched for as 001a.
    expect(content).toContain(ids.map((id) => id.toString(16).padStart(4, '0')).join(''));
  }
});

it('saves to the chosen folder, and shares without one', async () => {
  await open({});
  await downloadPDF(TITLE);
  expect(files.saveToFolder).toHaveBeenCalledWith('content://folder', {
    title: TITLE,
    mimeType: 'application/pdf',
    base64: 'bytes',
  });
  expect(files.share).not.toHaveBeenCalled();

  jest.mocked(files.requestFolder).mockResolvedValue(undefined);
  await downloadPDF(TITLE);
  expect(files.share).toHaveBeenCalledTimes(1);
});

// Each case is an event after which the contract loaded just before must be gone: the download
// reports an error without asking for a folder, and the cache is empty.
it.each<[string, () => Promise<unknown>]>([
  [
    'a failed load',
    async () => {
      globalThis.fetch = async () => new Response('', { status: 500 });
      expect((await open({})).onError).toHaveBeenCalledTimes(1);
    },
  ],
  [
    'a load whose page has closed',
    async () => {
      // The abort comes after getPdf has deleted the old file, which it does before its first
      // await. The fake fetch ignores the signal, so the load runs on until fillPdf checks it and
      // writes nothing.
      const request = new AbortController();
      const loading = open({}, request.signal);
      request.abort();
      expect((await loading).onError).not.toHaveBeenCalled();
    },
  ],
  [
    'a sign-out',
    async () => [{ id: 'a' }, null].forEach((user) => deleteAgreementFilesOnSignOut({ user })),
  ],
])('never hands out the earlier contract after %s', async (_, happen) => {
  await open({ name: 'Ann' });
  await happen();

  const onError = jest.fn();
  await downloadPDF(TITLE, onError);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(files.requestFolder).not.toHaveBeenCalled();
  expect(cache.size).toBe(0);
});
