import type { PropertyData } from './usePropertyData';

/** Where the shown property comes from. */
export enum QuickStartPrefillsPropertyDataType {
  /** The user has chosen it. */
  Persisted,
  RemotePrefillsDataWithUnit,
  RemotePrefillsDataWithoutUnit,
}

export interface QuickStartData {
  resident: {
    firstName?: string;
    lastName?: string;
    email?: string;
    estimatedRentAmountCent?: number;
    /** Whether the user has entered the rent. */
    isPersistentRentAmountCent: boolean;
  };
  property?: PropertyData & { type: QuickStartPrefillsPropertyDataType };
}
