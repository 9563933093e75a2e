/** The side of the label that the box is on. */
export const HorizontalPosition = { LEFT: 'left', RIGHT: 'right' } as const;
export type HorizontalPosition = (typeof HorizontalPosition)[keyof typeof HorizontalPosition];

/** How the box and its label line up. */
export const VerticalPosition = { TOP: 'top', CENTER: 'center', BOTTOM: 'bottom' } as const;
export type VerticalPosition = (typeof VerticalPosition)[keyof typeof VerticalPosition];
