/*
 * Assembles the device member of the context from the analytics device ID, facts about the device,
 * update details, the embed flag and the campaign data. The result keeps its identity until a memo
 * dependency changes, which matters because the service is handed it from an effect that depends
 * on it.
 */
import { useMemo, useState } from 'react';

import { useUTMMarketingCampaignData } from '@qvo/analytics/campaign/CaptureMarketingCampaignData';
import { UTM_KEYS_OF_INTEREST } from '@qvo/analytics/campaign/marketingCampaignData';
import { useAnalyticsDeviceId } from '@qvo/analytics/deviceId';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { readDeviceFacts } from '@qvo/services/launchdarkly/launchdarkly';
import { updates } from '@qvo/services/updates/updates';

import { type ContextMember, LaunchDarklyContextKindDevice } from './contexts';

/** Undefined until analytics has a device ID. */
export function useDeviceContext(): ContextMember | undefined {
  const { deviceId } = useAnalyticsDeviceId();
  const { isEmbed } = useEmbed();
  const campaign = useUTMMarketingCampaignData();
  // The lazy initializer reads the facts once for each mounted component.
  const [facts] = useState(readDeviceFacts);

  return useMemo(() => {
    if (!deviceId) return undefined;
    const attributes = {
      ...facts,
      eas_is_embedded_launch: updates.isEmbeddedLaunch,
      eas_update_id: updates.updateId,
      session_is_embed: isEmbed,
      ...Object.fromEntries(UTM_KEYS_OF_INTEREST.map((key) => [key, campaign[key] || 'none'])),
    };
    // Undefined attributes are dropped while null is kept; a campaign key without a value has
    // already become 'none'.
    const known = Object.entries(attributes).filter(([, value]) => value !== undefined);
    return {
      kind: LaunchDarklyContextKindDevice,
      key: deviceId,
      ...Object.fromEntries(known),
    };
  }, [deviceId, facts, isEmbed, campaign]);
}
