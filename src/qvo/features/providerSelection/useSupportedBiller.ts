import { useGetSupportedBiller } from '@qvo/providers/api/codegen/billers/billers';
import type { ParamsOf, ResponseOf } from '@qvo/providers/api/codegen/endpoints';

export type SupportedBiller = NonNullable<
  ResponseOf<'getSupportedBiller'>['supportedBillers']
>[number];

interface Options {
  params?: ParamsOf<'getSupportedBiller'>;
  enabled?: boolean;
}

/** The billers that a user can connect. */
export function useSupportedBiller({ params, enabled = true }: Options = {}) {
  const { data, isLoading, error, refetch } = useGetSupportedBiller(params, { query: { enabled } });
  return { billers: data?.supportedBillers, isLoading, error, refetchSupportedBillers: refetch };
}
