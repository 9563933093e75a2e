const MIN_TOUCH_TARGET = 44;

/** The `hitSlop` that makes a control of this size easy to hit without changing its look. */
export const getHitSlop = (side: number) => Math.max(0, (MIN_TOUCH_TARGET - side) / 2);
