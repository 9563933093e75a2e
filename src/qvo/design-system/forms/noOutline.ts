/** Keeps a browser from drawing a ring of its own around a focused input. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;
