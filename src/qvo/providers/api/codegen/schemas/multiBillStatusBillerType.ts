/*
 * Multi-bill statuses compare directly with biller connection types, being one object.
 */
import { BillerConnectionBillerType } from './billerConnectionBillerType';

export const MultiBillStatusBillerType = BillerConnectionBillerType;
export type MultiBillStatusBillerType = BillerConnectionBillerType;
