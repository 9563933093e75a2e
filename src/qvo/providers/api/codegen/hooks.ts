/*
 * Turns an entry of the `endpoints` table into typed React Query functions. `createQuery` inspects
 * the endpoint once, when it is called, and its closures share what it found: they split
 * positional arguments into inputs and options, build the key and request, and pass the options to
 * `useQuery`. Endpoints with customer data go through a gate hook, the others through a plain
 * function. `createMutation` is simpler, since its inputs arrive later as the variables of each
 * call.
 */
import {
  useMutation,
  useQuery,
  type DataTag,
  type QueryClient,
  type QueryFunctionContext,
  type QueryKey,
  type UseMutationOptions,
  type UseMutationResult,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';

import { extendResult } from '../extendResult';
import { useAuthenticatedQueryOptions, useAuthenticatedSessionQueryOptions } from '../queryGates';
import {
  endpoints,
  type DataOf,
  type MutationOperation,
  type Operation,
  type ParamsOf,
  type PathParamName,
  type QueryOperation,
  type ResponseOf,
} from './endpoints';
import {
  getPathParamNames,
  sendRequest,
  toKeyPath,
  type AnyEndpoint,
  type AnyInputs,
  type PathParamValue,
} from './request';

/** The inputs of a query, in this order and only those that the endpoint has. */
type QueryInputs<Op extends Operation> = [
  ...([PathParamName<Op>] extends [never]
    ? []
    : [pathParams: { [Name in PathParamName<Op>]?: PathParamValue }]),
  ...([DataOf<Op>] extends [never] ? [] : [data: DataOf<Op> | undefined]),
  ...([ParamsOf<Op>] extends [never] ? [] : [params?: ParamsOf<Op>]),
];

/**
 * `queryKey` becomes optional because it can be derived from the inputs, and `enabled` is narrowed
 * to a plain boolean, so the function form is not accepted.
 */
type QueryOptions<Response, Data> = Omit<
  UseQueryOptions<Response, Error, Data>,
  'queryKey' | 'enabled'
> & { queryKey?: QueryKey; enabled?: boolean };

/** The cache's options that a hook over this endpoint can pass on. */
export type QueryOptionsOf<Op extends QueryOperation> = QueryOptions<
  ResponseOf<Op>,
  ResponseOf<Op>
>;

interface OptionsFunction<Op extends QueryOperation> {
  <Data = ResponseOf<Op>>(
    ...args: [...QueryInputs<Op>, options?: { query?: QueryOptions<ResponseOf<Op>, Data> }]
  ): UseQueryOptions<ResponseOf<Op>, Error, Data>;
}

interface QueryHook<Op extends QueryOperation> {
  <Data = ResponseOf<Op>>(
    ...args: [
      ...QueryInputs<Op>,
      options?: { query?: QueryOptions<ResponseOf<Op>, Data> },
      queryClient?: QueryClient,
    ]
  ): UseQueryResult<Data, Error> & { queryKey: QueryKey };
}

/**
 * The tag carries the response type, so cache reads such as `getQueryData` infer it from the key
 * alone.
 */
type KeyFunction<Op extends QueryOperation> = (
  ...inputs: QueryInputs<Op>
) => DataTag<QueryKey, ResponseOf<Op>, Error>;

/** Creates the query key function, the options function and the hook of a read endpoint. */
export function createQuery<Op extends QueryOperation>(
  operation: Op,
): [KeyFunction<Op>, OptionsFunction<Op>, QueryHook<Op>] {
  const endpoint: AnyEndpoint = endpoints[operation];
  const pathParamNames = getPathParamNames(endpoint.path);
  // Tests whether the property exists, not its value. This must agree with `QueryInputs`, or the
  // arguments would be read from the wrong positions.
  const hasData = 'data' in endpoint;
  const hasParams = 'params' in endpoint;
  // The session's own request cannot wait for the session.
  const useGate =
    operation === 'getSession' ? useAuthenticatedQueryOptions : useAuthenticatedSessionQueryOptions;

  // Arguments are positional, so each input the endpoint has is shifted off before the options are
  // read. With one path parameter and `params`, `[{ id: 7 }, { page: 2 }, { query }]` leaves `[{
  // query }]`. The copy keeps `args` intact, because callers here read the same array more than
  // once.
  const readArguments = (args: unknown[]) => {
    const rest = [...args];
    const inputs: AnyInputs = {
      pathParams: pathParamNames.length ? (rest.shift() as AnyInputs['pathParams']) : undefined,
      data: hasData ? rest.shift() : undefined,
      params: hasParams ? (rest.shift() as object | undefined) : undefined,
    };
    const [options, queryClient] = rest as [
      { query?: QueryOptions<unknown, unknown> }?,
      QueryClient?,
    ];
    return { inputs, query: options?.query, queryClient };
  };

  const getQueryKey = (...args: unknown[]): QueryKey => {
    const { pathParams, data, params } = readArguments(args).inputs;
    const path = toKeyPath(endpoint.path, pathParams);
    // An endpoint with data gets a two-part key even while the data is undefined.
    if (hasData) return [path, data];
    return params ? [path, params] : [path];
  };

  const readOptions = (args: unknown[]) => {
    const { inputs, query } = readArguments(args);
    const request = {
      queryKey: query?.queryKey ?? getQueryKey(...args),
      // Taking `signal` from the context tells React Query that it is used, so the fetch is
      // cancelled when its last observer unmounts.
      queryFn: ({ signal }: QueryFunctionContext) => sendRequest(operation, { ...inputs, signal }),
      meta: { isWrite: endpoint.method !== 'GET' },
    };
    return { inputs, query, request };
  };
  const useGatedOptions = (...args: unknown[]) => {
    const { query, request } = readOptions(args);
    // `request` is spread last, so the caller's `queryFn` and `meta` cannot replace the ones built
    // here, while `enabled` still reaches the gate.
    return useGate({ ...query, ...request });
  };
  const getOpenOptions = (...args: unknown[]) => {
    const { inputs, query, request } = readOptions(args);
    // A query by id stays disabled until the id is known.
    const hasIds = pathParamNames.every((name) => inputs.pathParams?.[name]);
    const { queryKey } = request;
    // Here the caller's options win over `request`. `queryKey` is set again because an explicit
    // `queryKey: undefined` in `query` would otherwise erase the derived key. An explicit
    // `enabled` also overrides the id check.
    return { ...request, ...query, queryKey, enabled: query?.enabled ?? hasIds };
  };
  // Chosen once per endpoint, not per render, so a component calls the same hooks in the same
  // order every time.
  const useOptions = isOpen(endpoint) ? getOpenOptions : useGatedOptions;

  const useEndpoint = (...args: unknown[]) => {
    const options = useOptions(...args);
    const result = useQuery(options, readArguments(args).queryClient);
    return extendResult(result, { queryKey: options.queryKey });
  };

  return [getQueryKey, useOptions, useEndpoint] as unknown as ReturnType<typeof createQuery<Op>>;
}

/** Whether an endpoint holds no customer data and needs no sign-in. */
function isOpen({ path }: AnyEndpoint): boolean {
  return !path.includes(':customerPublicId');
}

/**
 * The key may be left out when `Value` has no required property: `{ page?: number }` gives an
 * optional key, `{ id: string }` a required one.
 */
type Optional<Key extends string, Value> =
  Record<never, never> extends Value ? { [K in Key]?: Value } : { [K in Key]: Value };

/** The variables of a mutation, only those that the endpoint has. */
export type VariablesOf<Op extends Operation> = [
  PathParamName<Op> | DataOf<Op> | ParamsOf<Op>,
] extends [never]
  ? void
  : ([PathParamName<Op>] extends [never]
      ? unknown
      : { pathParams: Record<PathParamName<Op>, string | number> }) &
      ([DataOf<Op>] extends [never] ? unknown : { data: DataOf<Op> }) &
      ([ParamsOf<Op>] extends [never] ? unknown : Optional<'params', ParamsOf<Op>>);

type MutationOptions<Op extends MutationOperation, Context> = UseMutationOptions<
  ResponseOf<Op>,
  Error,
  VariablesOf<Op>,
  Context
>;

/** Creates the options function and the hook of a mutation endpoint. */
export function createMutation<Op extends MutationOperation>(operation: Op) {
  // `mutation` is spread after `mutationFn`, so a caller can replace the request. The key comes
  // last, so that a missing or empty one falls back to `[operation]`.
  const getOptions = <Context = unknown>({
    mutation,
  }: { mutation?: MutationOptions<Op, Context> } = {}): MutationOptions<Op, Context> => ({
    mutationFn: (variables) => {
      // An endpoint without inputs is called with no variables, and destructuring undefined would
      // throw.
      const { pathParams, data, params } = (variables ?? {}) as AnyInputs;
      return sendRequest(operation, { pathParams, data, params }) as Promise<ResponseOf<Op>>;
    },
    ...mutation,
    mutationKey: mutation?.mutationKey?.length ? mutation.mutationKey : [operation],
  });

  const useEndpoint = <Context = unknown>(
    options?: { mutation?: MutationOptions<Op, Context> },
    queryClient?: QueryClient,
  ): UseMutationResult<ResponseOf<Op>, Error, VariablesOf<Op>, Context> =>
    useMutation(getOptions(options), queryClient);

  return [getOptions, useEndpoint] as const;
}
