/*
 * Starts an evaluation with the same product types that a connection holds.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const InitiateEvaluateOfferRequestProductType = ProductConnectionProductType;
export type InitiateEvaluateOfferRequestProductType = ProductConnectionProductType;
