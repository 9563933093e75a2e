/**
 * Formats a value with a mask: "#" takes the value's next character, anything else is a literal.
 * The result ends at the last character placed. A global strip pattern first removes the mask's own
 * literals.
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
