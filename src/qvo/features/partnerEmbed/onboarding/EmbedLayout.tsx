import { getProductFlowRootScreen } from '@qvo/navigation/ProductFlowProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { ProductFlow } from '@qvo/navigation/types';
import { isInIframe } from '@qvo/utils/embedding';

import { EmbedShell } from '../EmbedShell';
import { PartnerEmbedFlowProvider } from '../PartnerEmbedFlowProvider';
import { SessionGate } from '../SessionGate';
import { EmbedDispatcher } from './EmbedDispatcher';

/** The rent onboarding inside a partner's page. */
export function EmbedLayout() {
  // No host will ever respond. Leaving also replaces the product flow that this path has stored.
  if (!isInIframe()) return <Redirect href={getProductFlowRootScreen(ProductFlow.SPLIT_RENT)} />;

  return (
    <PartnerEmbedFlowProvider>
      <EmbedShell>
        <SessionGate>
          <EmbedDispatcher />
        </SessionGate>
      </EmbedShell>
    </PartnerEmbedFlowProvider>
  );
}
