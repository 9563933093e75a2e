/** A random (version 4) UUID. Hermes only provides random bytes. */
export function randomUuid(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const hex = Array.from(bytes, (byte, index) => {
    // The high half becomes the version digit 4: 0xab gives 0x4b.
    if (index === 6) return (byte & 0x0f) | 0x40;
    // The top two bits become 10, the variant: 0xff gives 0xbf.
    if (index === 8) return (byte & 0x3f) | 0x80;
    return byte;
  }).map((byte) => byte.toString(16).padStart(2, '0'));
  // Byte ranges; at two digits a byte they give groups of 8-4-4-4-12.
  return [
    [0, 4],
    [4, 6],
    [6, 8],
    [8, 10],
    [10, 16],
  ]
    .map(([start, end]) => hex.slice(start, end).join(''))
    .join('-');
}
