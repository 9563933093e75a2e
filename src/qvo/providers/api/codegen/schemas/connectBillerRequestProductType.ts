/*
 * Keeps the connect request's product types in step with product connections.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const ConnectBillerRequestProductType = ProductConnectionProductType;
export type ConnectBillerRequestProductType = ProductConnectionProductType;
