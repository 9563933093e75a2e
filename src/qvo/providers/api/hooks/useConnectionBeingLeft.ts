import { useState } from 'react';

import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import useProductConnection from './useProductConnection';

/** The home a mover leaves. The first one is kept: accepting the offer makes the new one active. */
export function useConnectionBeingLeft() {
  const { productConnection } = useProductConnection(ProductConnectionStatus.ACTIVE);
  const active = productConnection?.billerConnection;
  const [left, setLeft] = useState(active);
  if (!left && active) setLeft(active);
  return left;
}
