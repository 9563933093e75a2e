/** Keeps the browser from showing its own ring around a focused input. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;
