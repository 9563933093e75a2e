import { isRecord } from '@qvo/utils/isRecord';

import { orvaApiClient } from '../client';
import { HttpError } from '../errors';
import {
  endpoints,
  type DataOf,
  type Operation,
  type ParamsOf,
  type PathParamName,
  type ResponseOf,
} from './endpoints';

export type PathParamValue = string | number | null | undefined;

/** Any endpoint, as the hook builders see it. */
export interface AnyEndpoint {
  method: string;
  kind: string;
  path: string;
  data?: unknown;
  params?: unknown;
  response: unknown;
  timeoutMs?: number;
  isUsable?: (response: Record<string, unknown>) => boolean;
  toKnown?: (response: Record<string, unknown>) => Record<string, unknown>;
}

export interface AnyInputs {
  pathParams?: Record<string, PathParamValue>;
  data?: unknown;
  params?: object;
  signal?: AbortSignal;
}

/** The members that the endpoint has, each as its own input. */
type Inputs<Op extends Operation> = ([PathParamName<Op>] extends [never]
  ? unknown
  : { pathParams: Record<PathParamName<Op>, PathParamValue> }) &
  ([DataOf<Op>] extends [never] ? unknown : { data: DataOf<Op> }) &
  ([ParamsOf<Op>] extends [never] ? unknown : { params?: ParamsOf<Op> });

const PLACEHOLDER = /{(\w+)}/g;

export function getPathParamNames(path: string): string[] {
  return Array.from(path.matchAll(PLACEHOLDER), ([, name]) => name!);
}

/**
 * The path with its params filled in, for a query key. Keys are also built while a param is still
 * missing, so this never throws.
 */
export function toKeyPath(path: string, pathParams?: Record<string, PathParamValue>): string {
  return path.replace(PLACEHOLDER, (_, name: string) => encodeSegment(pathParams?.[name]));
}

/** The path to send. A value that would reach another endpoint is rejected. */
function toRequestPath(path: string, pathParams?: Record<string, PathParamValue>): string {
  return path.replace(PLACEHOLDER, (_, name: string) => {
    const segment = encodeSegment(pathParams?.[name]);
    if (['', '.', '..'].includes(segment)) throw new Error(`${path} needs a value for ${name}`);
    return segment;
  });
}

function encodeSegment(value: PathParamValue): string {
  try {
    return encodeURIComponent(value ?? '');
  } catch {
    // A lone surrogate, which no valid ID contains.
    return '';
  }
}

/** Sends the request of any endpoint. */
export async function sendRequest(
  operation: Operation,
  { pathParams, data, params, signal }: AnyInputs,
): Promise<unknown> {
  const endpoint: AnyEndpoint = endpoints[operation];
  const { method, path, timeoutMs, isUsable, toKnown } = endpoint;
  const url = toRequestPath(path, pathParams);
  const response = await orvaApiClient({ url, method, data, params, signal, timeoutMs });
  if (isUsable && !(isRecord(response) && isUsable(response))) {
    throw new HttpError(502, 'Malformed response');
  }
  if (toKnown && isRecord(response)) return toKnown(response);
  return response ?? (endpoint.kind === 'query' ? endpoint.response : undefined);
}

/** Calls an endpoint outside the hooks, for instance to fetch into the cache on demand. */
export function callEndpoint<Op extends Operation>(
  operation: Op,
  inputs: Inputs<Op> & { signal?: AbortSignal },
): Promise<ResponseOf<Op>> {
  return sendRequest(operation, inputs);
}
