import { states } from '@qvo/utils/usStates';

export interface StateOption {
  displayAs: string;
  value: string;
  selected?: boolean;
}

/** The options of the state picker, shown by their codes. */
export const getStatesListMap = (): StateOption[] =>
  states.map((code) => ({ displayAs: code, value: code }));
