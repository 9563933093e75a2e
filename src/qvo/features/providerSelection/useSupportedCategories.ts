import { useGetSupportedCategories } from '@qvo/providers/api/codegen/billers/billers';
import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';

interface Options {
  params?: ParamsOf<'getSupportedCategories'>;
  enabled?: boolean;
}

export function useSupportedCategories({ params, enabled = true }: Options = {}) {
  const { data, isLoading, error, refetch } = useGetSupportedCategories(params, {
    query: { enabled },
  });
  return { categories: data, isLoading, error, refetch };
}
