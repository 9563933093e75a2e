/*
 * Wraps the app's one LaunchDarkly client in functions that look it up in a module-level holder on
 * each call. initialize creates and stores it, teardownLaunchDarklyClient closes and forgets it,
 * and the calls that need a client throw while the holder is empty. Results that report trouble
 * from starting or identifying are logged here and still returned to the caller.
 */
import type {
  EvaluationDetail,
  IdentifyResult,
  InitializationResult,
  LaunchDarklyClient,
  LaunchDarklyContext,
} from '@qvo/services/launchdarkly/contract';
import { LDClientFactory } from '@qvo/services/launchdarkly/launchdarkly';
import { getLogger } from '@qvo/utils/logger';

import { LDClientSingletonHolderFactory } from './singletonHolder';

const logger = getLogger('useLaunchDarklyClient[native]');

const holder = LDClientSingletonHolderFactory<LaunchDarklyClient>({
  onTeardownHandler: async (client) => {
    await client.close();
    logger.info('SDKShutdown: successful');
  },
});

export const teardownLaunchDarklyClient = holder.teardown;

function logIdentifyResult(label: string, result: IdentifyResult): void {
  if (result.status === 'shed') logger.warn(`${label}: shed`);
  if (result.status === 'error') logger.error(`${label}: failed`, undefined, result.error);
  if (result.status === 'timeout') {
    logger.error(`${label}: timed out after ${result.timeout} seconds`);
  }
}

async function initialize(
  context: LaunchDarklyContext,
  hasObservability = false,
): Promise<InitializationResult | { status: 'previously-initialized' }> {
  if (holder.isSet()) return { status: 'previously-initialized' };
  // Stored before the first await, so a second call cannot create a second client.
  const client = holder.set(LDClientFactory(hasObservability));
  // Not awaited, since readiness is what waitForInitialization reports. Being sheddable, it can
  // resolve to 'shed', which is logged as a warning.
  void client
    .identify(context, { sheddable: true })
    .then((result) => logIdentifyResult('SDKInitIdentify', result));

  const result = await client.waitForInitialization();
  if (result.status === 'failed') logger.error('SDKInit: failed', undefined, result.error);
  if (result.status === 'timeout') logger.info('SDKInit: timed out');
  return result;
}

async function identify(
  context: LaunchDarklyContext,
  { style }: { style?: 'partial' | 'full' } = {},
): Promise<IdentifyResult> {
  const isPartial = style === 'partial';
  // Only the partial style may be shed; a call without a style is treated as a full one.
  const result = await holder.get().identify(context, { sheddable: isPartial });
  logIdentifyResult(isPartial ? 'SDKIdentifyPartial' : 'SDKIdentifyNew', result);
  return result;
}

function variationDetail(key: string, defaultValue: unknown): EvaluationDetail {
  const { value, reason } = holder.get().variationDetail(key, defaultValue);
  return {
    value,
    reason: reason && { kind: reason.kind, inExperiment: reason.inExperiment },
  };
}

async function flush(): Promise<void> {
  const { result, error } = await holder.get().flush();
  // The SDK can report a failed flush in its result; throwing turns that into a rejection, which
  // the service catches and logs.
  if (!result && error) throw error;
}

/**
 * One object for the whole module, so the hook's result keeps its identity across renders.
 */
const client = {
  isSet: holder.isSet,
  initialize,
  identify,
  // Looked up inside the function because holder.get would throw while this module loads.
  getContext: () => holder.get().getContext(),
  variationDetail,
  track: (event: string, data?: Readonly<Record<string, unknown>>) =>
    holder.get().track(event, data),
  flush,
};

/** Only `isSet` and `initialize` may be called before the client exists. */
export const useLaunchDarklyClient = () => client;
