/*
 * Wraps the generated query and adds its list to the result as `billers`. Until a response has
 * arrived `billers` is undefined, which callers must keep apart from an empty list.
 */
import { useGetSupportedBiller } from '@qvo/providers/api/codegen/billers/billers';
import type { ParamsOf, ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { extendResult } from '@qvo/providers/api/extendResult';

export type SupportedBiller = NonNullable<
  ResponseOf<'getSupportedBiller'>['supportedBillers']
>[number];

interface Options {
  params?: ParamsOf<'getSupportedBiller'>;
  enabled?: boolean;
}

/** The billers that a user can connect. */
export function useSupportedBiller({ params, enabled = true }: Options = {}) {
  const query = useGetSupportedBiller(params, { query: { enabled } });
  return extendResult(query, { billers: query.data?.supportedBillers });
}
