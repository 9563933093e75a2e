/** Whether a rent portal is paid from the control centre. */
export const useIsCCOAUser = () => ({ isCCOAUser: false, isLoading: false });

export const useBillsTabBadge = () => ({ showBadge: false });
