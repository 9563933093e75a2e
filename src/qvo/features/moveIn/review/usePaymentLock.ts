import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { OrvaError } from '@qvo/providers/api/errors';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

import type { MoveInOrder } from './useMoveInOrder';

interface RunningPayment {
  isRunning: boolean;
  /** Whether a payment may have been made without the app's knowledge. */
  isAnswerLost: boolean;
}

/** Outlives the screen: whoever leaves it during a payment and comes back must not start a second. */
const useRunningPaymentStore = createAuthenticatedStore<RunningPayment>()(() => ({
  isRunning: false,
  isAnswerLost: false,
}));

type Order = Pick<MoveInOrder, 'billerAccountPublicId' | 'categoryType'>;

/** Sees to it that the first payment is made once, whatever the connection does. */
export function usePaymentLock({ billerAccountPublicId, categoryType: product }: Order) {
  const { getState, setState } = useRunningPaymentStore;
  const isRunning = useRunningPaymentStore((state) => state.isRunning);

  const readIsPaid = async () => {
    const payments = await callEndpoint('paymentStatus', {
      pathParams: { billerAccountPublicId },
      params: { product, isActivity: true },
    });
    return payments.some(
      ({ category, status }) =>
        category === PaymentStatusFullCategory.DOWN_PAYMENT &&
        status === PaymentStatusFullStatus.COMPLETE,
    );
  };

  return {
    isRunning,
    /** Does nothing while another payment runs. */
    runAlone: async (payment: () => Promise<boolean>): Promise<boolean> => {
      if (getState().isRunning) return false;
      setState({ isRunning: true });
      try {
        return await payment();
      } finally {
        setState({ isRunning: false });
      }
    },
    /** Whether an earlier attempt has gone through after all. Fails where that cannot be found out. */
    isPaidAlready: async () => {
      if (!getState().isAnswerLost) return false;
      const isPaid = await readIsPaid();
      setState({ isAnswerLost: false });
      return isPaid;
    },
    /** Sends a request that may move money. If its answer is lost, the payment itself is asked. */
    send: async <Reply>(request: () => Promise<Reply>): Promise<Reply | 'paid'> => {
      try {
        return await request();
      } catch (error) {
        if (error instanceof OrvaError) throw error;
        // It may still arrive, so that the next attempt asks again.
        setState({ isAnswerLost: true });
        if (!(await readIsPaid().catch(() => false))) throw error;
        setState({ isAnswerLost: false });
        return 'paid';
      }
    },
  };
}
