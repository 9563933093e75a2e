import { usePathname } from 'expo-router';
import { useState } from 'react';

import { PartnerEmbedFlowType, usePartnerEmbedFlow } from '../PartnerEmbedFlowProvider';
import { KELVO_ROOT } from './KelvoScreen';

const flowNames: Partial<Record<string, string>> = {
  [PartnerEmbedFlowType.Onboarding]: 'onboarding',
  [PartnerEmbedFlowType.Relink]: 'relink',
  [PartnerEmbedFlowType.Payment]: 'payment',
};

/** Keeps its first result, because the global path changes when a document covers the screen. */
export function usePartnerEmbedAnalyticsClientId(): string {
  const pathname = usePathname();
  const [client] = useState(() => {
    if (pathname.startsWith(KELVO_ROOT)) return 'kelvo';
    throw new Error(
      `[usePartnerEmbedClient] received an unhandled client; got pathname="${pathname}"`,
    );
  });
  return client;
}

/** The properties that the partner's events share. */
export function useSharedPartnerEmbedAnalyticsContext() {
  const client = usePartnerEmbedAnalyticsClientId();
  const type = usePartnerEmbedFlow()?.type;
  const flow = flowNames[type ?? ''];
  if (!flow) throw new Error(`received an unhandled PartnerEmbedFlowType; got type="${type}"`);
  return { client, flow };
}
