/**
 * Parses the binary tables of a TrueType font into the object that pdf-lib embeds it from. The
 * table directory gives the offsets, the character map becomes a Map from code point to glyph id,
 * and layout combines that map with the width table. Numbers are read as big-endian, the DataView
 * default.
 */
interface Glyph {
  id: number;
  codePoints: number[];
  advanceWidth: number;
}

const MISSING_GLYPH = 0;
const WINDOWS_UNICODE_MAP = 0x0003_0001;

function readTableOffsets(font: DataView): Record<string, number> {
  const offsets: Record<string, number> = {};
  for (let index = 0; index < font.getUint16(4); index++) {
    // The directory follows a 12-byte header, with 16 bytes per table. Record 2 starts at 12 + 32
    // = 44, and its offset field is at 52.
    const record = 12 + 16 * index;
    const tag = String.fromCharCode(...[0, 1, 2, 3].map((byte) => font.getUint8(record + byte)));
    offsets[tag] = font.getUint32(record + 8);
  }
  return offsets;
}

/** Glyph ids by code point, from the format 4 subtable that every Windows-ready font has. */
function readCharacterMap(font: DataView, cmap: number): Map<number, number> {
  // Encoding records start 4 bytes into cmap and take 8 bytes each: the platform and encoding ids,
  // read here as one number, then the subtable's offset.
  const record = Array.from(
    { length: font.getUint16(cmap + 2) },
    (_, index) => cmap + 4 + 8 * index,
  ).find((offset) => font.getUint32(offset) === WINDOWS_UNICODE_MAP);
  if (record === undefined) throw new Error('The font has no Unicode character map.');

  const table = cmap + font.getUint32(record + 4);
  const arrayLength = font.getUint16(table + 6);
  const ids = new Map<number, number>();
  // arrayLength is twice the number of segments, so segment is a byte offset into parallel arrays
  // of 16-bit ends, starts, deltas and range offsets. Two padding bytes after the ends make it 16
  // instead of 14 for the starts.
  for (let segment = 0; segment < arrayLength; segment += 2) {
    const end = font.getUint16(table + 14 + segment);
    const startAt = table + 16 + arrayLength + segment;
    const start = font.getUint16(startAt);
    const delta = font.getInt16(startAt + arrayLength);
    const rangeAt = startAt + 2 * arrayLength;
    const range = font.getUint16(rangeAt);
    for (let code = start; code <= end && code < 0xffff; code++) {
      // A range offset counts from its own position. When it is 0, the code itself is the base:
      // code 65 with delta -29 gives glyph 36.
      const base = range ? font.getUint16(rangeAt + range + 2 * (code - start)) : code;
      // A 0 in the glyph array means no glyph, so the code stays out of the map. The mask wraps
      // the sum to 16 bits.
      if (!range || base) ids.set(code, (base + delta) & 0xffff);
    }
  }
  return ids;
}

/**
 * Reads what pdf-lib needs to embed a whole TrueType font, one glyph per character. It stands in
 * for fontkit, whose text shaping and subsetting would add 900 KB to the app's bytecode.
 */
export function readTrueType(bytes: Uint8Array) {
  // The bytes may be a view into a larger buffer, so its offset and length have to go along.
  const font = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const { cmap, head, hhea, hmtx } = readTableOffsets(font);
  if (!cmap || !head || !hhea || !hmtx) throw new Error('The file is not a TrueType font.');

  const ids = readCharacterMap(font, cmap);
  // Glyphs past the last metric share its width.
  const lastMetric = font.getUint16(hhea + 34) - 1;
  const glyphForCodePoint = (codePoint: number): Glyph => {
    const id = ids.get(codePoint) ?? MISSING_GLYPH;
    // Entries take 4 bytes, width first. With 100 metrics, glyph 250 reads entry 99, at hmtx +
    // 396.
    const advanceWidth = font.getUint16(hmtx + 4 * Math.min(id, lastMetric));
    return { id, codePoints: [codePoint], advanceWidth };
  };
  const [minX, minY, maxX, maxY] = [36, 38, 40, 42].map((offset) => font.getInt16(head + offset));

  return {
    unitsPerEm: font.getUint16(head + 18),
    ascent: font.getInt16(hhea + 4),
    descent: font.getInt16(hhea + 6),
    bbox: { minX, minY, maxX, maxY },
    italicAngle: 0,
    head: { macStyle: { italic: false } },
    post: { isFixedPitch: false },
    characterSet: [...ids.keys()],
    glyphForCodePoint,
    // NFC joins a letter and its combining accent into one code point where one exists, since each
    // code point gets its own glyph.
    layout: (text: string) => ({
      glyphs: [...text.normalize('NFC')].map((letter) =>
        glyphForCodePoint(letter.codePointAt(0) ?? 0),
      ),
    }),
  };
}
