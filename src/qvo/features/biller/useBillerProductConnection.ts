import { useGetAccount } from '@qvo/providers/api/codegen/account/account';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** The product connection behind one connected bill: its status and the id of its offer. */
export function useBillerProductConnection(
  billerAccountPublicId: string | undefined,
  status?: ProductConnectionStatus,
) {
  const { categoryType } = useProduct();
  const account = useGetAccount({ categoryType });

  const productConnection = billerAccountPublicId
    ? account.data?.productConnections?.find(
        (connection) =>
          connection.billerConnection?.billerAccountPublicId === billerAccountPublicId &&
          (!status || connection.status === status),
      )
    : undefined;

  return { account, productConnection, isLoading: account.isLoading };
}
