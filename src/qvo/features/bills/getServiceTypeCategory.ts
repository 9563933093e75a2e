import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

export type ServiceTypeCategory = 'phone' | 'internet' | 'utilities' | 'other';

const categories = new Map<string, ServiceTypeCategory>([
  ['mobile phone', 'phone'],
  ['internet', 'internet'],
  ['electric', 'utilities'],
  ['gas', 'utilities'],
  ['water', 'utilities'],
]);

/** A service type is a comma-separated list, of which only the first entry counts. */
export const getPrimaryService = (serviceType = '') =>
  (serviceType.split(',')[0] ?? '').trim().toLowerCase();

export const getServiceTypeCategory = (serviceType: string | undefined): ServiceTypeCategory =>
  categories.get(getPrimaryService(serviceType)) ?? 'other';

/** For a title that starts with the biller: "Bluebonnet Electric" says by itself what it bills. */
export const getServiceUnlessNamed = ({
  billerName = '',
  serviceType = '',
}: Pick<MultiBillStatus, 'billerName' | 'serviceType'> = {}) =>
  billerName.toLowerCase().endsWith(serviceType.toLowerCase()) ? '' : serviceType;
