import { OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';

type IntegrationName = keyof typeof OrvaVozezareIntegrationType;

/** How a bill is paid, as events name it. */
export const toIntegrationType = (payType: string | undefined, otherwise: IntegrationName) =>
  OrvaVozezareIntegrationType[(payType ?? otherwise) as IntegrationName];
