interface CellChange {
  /** The code before the change. */
  code: string;
  /** The index of the cell whose text changed. */
  cell: number;
  /** The cell's new text. */
  text: string;
  /** The number of digits in a complete code. */
  length: number;
}

/** The code after a cell's text has changed; undefined rejects the change. */
export function applyCellChange({ code, cell, text, length }: CellChange): string | undefined {
  if (!/^\d*$/.test(text)) return undefined;
  if (text === '') return code.slice(0, -1);
  if (text.length === 1) {
    // Over a complete code the digit can only have replaced the last one.
    return code.length < length ? code + text : code.slice(0, -1) + text;
  }

  // A digit typed before the focus has moved is appended to the one its cell already shows.
  const shown = code.charAt(cell);
  const isQuickDigit = shown !== '' && text.length === 2 && text.startsWith(shown);
  return isQuickDigit ? (code + text.slice(1)).slice(0, length) : text.slice(0, length);
}
