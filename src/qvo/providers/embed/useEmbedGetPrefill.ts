import { useGetEmbedResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useEmbed } from './EmbedProvider';

/** What the partner knows about the resident. Only requested when the app is embedded. */
export function useEmbedGetPrefill(enabled = true) {
  const { isEmbed } = useEmbed();
  const { categoryType } = useProduct();
  const { data, isFetched, isLoading, isError } = useGetEmbedResidentPrefill(
    { categoryType },
    { query: { enabled: isEmbed && enabled } },
  );
  return { data, isFetched, isLoading, isError };
}
