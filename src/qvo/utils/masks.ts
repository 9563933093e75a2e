/**
 * Lays a value into a mask: "#" takes its next character, anything else is written as it stands.
 * The text ends with the last character placed. A strip pattern (global) first removes what the
 * mask brings itself.
 */
export function applyMask(value: string, mask?: string, strip?: RegExp): string {
  const characters = strip ? value.replace(strip, '') : value;
  if (mask === undefined || characters === '') return characters;

  let masked = '';
  let next = 0;
  for (const slot of mask) {
    masked += slot === '#' ? characters.charAt(next++) : slot;
    if (next === characters.length) break;
  }
  return masked;
}
