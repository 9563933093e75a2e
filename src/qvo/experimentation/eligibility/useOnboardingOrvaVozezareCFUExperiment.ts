/*
 * Assigns a user in onboarding to an arm of the experiment and keeps that arm stable. Eligibility
 * enables the fetch of stored onboarding data; a valid stored arm wins, and otherwise the variant
 * is read from the experiment and saved by an effect. Ineligible users, and eligible ones still
 * loading, get control without an assignment being read.
 */
import { useEffect, useMemo, useRef } from 'react';

import {
  OnboardingOrvaVozezareCfuExperiment,
  OnboardingOrvaVozezareCfuVariantValue,
  useExperimentation,
} from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useAccountOnboardingData } from '@qvo/providers/api/hooks/useAccountOnboardingData';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

interface Options {
  /** Overrides the flow from context. */
  userOnboardingFlow?: UserOnboardingFlow;
  /**
   * Drops the biller condition alone; flow, embed and category still have to match.
   */
  skipOrvaVozezareCheck?: boolean;
  refetchOnMount?: boolean;
}

const { Control, PushToCFU, ChoiceOfCFU } = OnboardingOrvaVozezareCfuVariantValue;
const OUT_OF_NETWORK = 'out of network';

const logger = getLogger('useOnboardingOrvaVozezareCFUExperiment');

function useIsEligible({ userOnboardingFlow, skipOrvaVozezareCheck = false }: Options): boolean {
  const flow = useUserOnboardingFlow();
  const { isEmbed } = useEmbed();
  const { categoryType } = useProduct();
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);

  const { billerType, billerName } = productConnection?.billerConnection ?? {};
  // The name is compared in lower case, so "Out of Network" matches; a missing name doesn't.
  const isOutOfNetwork =
    billerType === BillerConnectionBillerType.ORVA_VOZEZARE &&
    billerName?.toLowerCase() === OUT_OF_NETWORK;
  return (
    (userOnboardingFlow ?? flow.userOnboardingFlow) === UserOnboardingFlow.ONBOARDING &&
    !isEmbed &&
    categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
    (skipOrvaVozezareCheck || isOutOfNetwork)
  );
}

/** The variant stored on the server, if it is valid. */
function readStickyArm(state: unknown): string | undefined {
  // Nothing has been stored yet, which is normal for a first visit and so isn't logged.
  if (state === undefined) return undefined;
  const variant = (state as { variant?: unknown } | null)?.variant;
  // Null is what gets saved when no variant was assigned. Reading it as control keeps that user
  // there, even if the experiment would assign an arm later.
  if (variant === null) return Control;
  // Just the stored value is lowered, so the enum values must be in lower case to match. An
  // unknown value is logged and yields undefined, which leads to a fresh assignment.
  const arm = Object.values(OnboardingOrvaVozezareCfuVariantValue).find(
    (value) => typeof variant === 'string' && value === variant.toLowerCase(),
  );
  if (!arm) logger.warn(`Invalid sticky variant: ${variant}`);
  return arm;
}

const describeArm = (arm: string, isLoading: boolean) => ({
  isLoading,
  enabled: arm !== Control,
  routeToCFUIntro: arm === PushToCFU || arm === ChoiceOfCFU,
  shouldPushToCFU: arm === PushToCFU,
  presentChoiceOfCFU: arm === ChoiceOfCFU,
  variant: arm,
});

/** The first assigned variant is stored on the server, so it is the same on every device. */
export function useOnboardingOrvaVozezareCFUExperiment(options: Options = {}) {
  const { getExperimentAssignedVariant } = useExperimentation();
  const isEligible = useIsEligible(options);
  const {
    isFetchingOnboardingData: isLoading,
    currentAccountOnboardingData: onboardingData,
    mergeOnboardingData,
  } = useAccountOnboardingData({
    enabled: isEligible,
    refetchOnMount: options.refetchOnMount ?? false,
  });

  const resolved = useMemo(() => {
    // Returning before the experiment is read avoids exposing a user who may turn out to have a
    // stored arm.
    if (!isEligible || isLoading) return { arm: Control };
    const sticky = readStickyArm(onboardingData?.storedData?.oaCfuExperimentState);
    if (sticky) {
      logger.info(`Restored sticky variant: ${sticky}`);
      return { arm: sticky };
    }
    const assigned = getExperimentAssignedVariant(OnboardingOrvaVozezareCfuExperiment);
    logger.info(`Resolved variant from Amplitude: ${assigned}`);
    // If the read failed, a write would wipe the stored data.
    return {
      arm: assigned ?? Control,
      toKeep: onboardingData !== undefined && { variant: assigned ?? null },
    };
  }, [isEligible, isLoading, onboardingData, getExperimentAssignedVariant]);

  // Remembers the object last sent, by identity. The effect also reruns when `mergeOnboardingData`
  // changes, and the same `resolved` must not be saved twice.
  const lastKept = useRef<object>(undefined);
  useEffect(() => {
    const { toKeep } = resolved;
    if (!toKeep || toKeep === lastKept.current) return;
    lastKept.current = toKeep;
    // A failed save is logged and not thrown, so onboarding goes on with the assigned arm.
    mergeOnboardingData({ oaCfuExperimentState: toKeep }).catch((error) =>
      logger.error(`Failed to persist sticky variant: ${toKeep.variant}`, undefined, error),
    );
  }, [resolved, mergeOnboardingData]);

  // The arm is control while loading, so callers must wait for `isLoading` to end before routing
  // on it.
  return describeArm(resolved.arm, isEligible && isLoading);
}
