// Written by `npm run generate` from the artwork; change that instead.

import type { Drawing } from './icons/drawing';

export type { Drawing, DrawingProps } from './icons/drawing';

/**
 * Types for the partner icon index in partnerIcons.js. The names are matched to its getters by
 * hand of the generator alone, so a name present in one file and not the other would type-check
 * yet read as undefined, or exist without a type.
 */
export const ArrowChevronUpIcon: Drawing;
export const ArrowChevronDownIcon: Drawing;
export const RedXIcon: Drawing;
export const CheckboxIconCheckmark: Drawing;
export const TimelineEllipsisIcon: Drawing;
export const RadioIconSelectedEnabledImage: Drawing;
export const RadioIconUnselectedEnabledImage: Drawing;
export const RadioIconSelectedDisabledImage: Drawing;
export const RadioIconUnselectedDisabledImage: Drawing;
export const OrvaLogoImage: Drawing;
