import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

/** The property the renter is moving out of. Only true until the new offer is accepted. */
export function useConnectionBeingLeft() {
  const { productConnection: active } = useProductConnection(ProductConnectionStatus.ACTIVE);
  const { productConnection: first } = useProductConnection();
  return (active ?? first)?.billerConnection;
}
