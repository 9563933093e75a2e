import type { BillerConnection } from '@qvo/providers/api/codegen/models';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';

export const withIntegrationPrefix = (system: string) =>
  `${BillerConnectionBillerType.DIRECT_INTEGRATION}_${system.toUpperCase()}`;

/** Names the billing system where the bill is read from one, and otherwise the way it is paid. */
export const getBillIntegrationType = (
  { billerType, billerSystem }: BillerConnection,
  otherwise: string | undefined = billerType,
): string =>
  billerType === BillerConnectionBillerType.DIRECT_INTEGRATION && billerSystem
    ? withIntegrationPrefix(billerSystem)
    : (otherwise ?? '');
