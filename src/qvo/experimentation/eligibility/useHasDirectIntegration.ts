import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

/** Whether the user's property is paid through its management system, outside a partner's page. */
export function useHasDirectIntegration(): boolean {
  const { isEmbed } = useEmbed();
  const billerType = useProductConnection().productConnection?.billerConnection?.billerType;
  return !isEmbed && billerType === BillerConnectionBillerType.DIRECT_INTEGRATION;
}
