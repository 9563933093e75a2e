/*
 * Wraps the generated query and adds its whole response to the result as `categories`, which stays
 * undefined until data arrives or while `enabled` is false without cached data.
 */
import { useGetSupportedCategories } from '@qvo/providers/api/codegen/billers/billers';
import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';
import { extendResult } from '@qvo/providers/api/extendResult';

interface Options {
  params?: ParamsOf<'getSupportedCategories'>;
  enabled?: boolean;
}

export function useSupportedCategories({ params, enabled = true }: Options = {}) {
  const query = useGetSupportedCategories(params, { query: { enabled } });
  return extendResult(query, { categories: query.data });
}
