/*
 * Restarts the onboarding on the server and then signs the user out, strictly in that order.
 */
import { useRestartOnboarding } from '@qvo/providers/api/codegen/account/account';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { forgetPickedBiller } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';
import { logout } from '@qvo/providers/authentication/utils';
import { getLogger } from '@qvo/utils/logger';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

const logger = getLogger('useRestartAndSignOut');

/** If the restart fails, the user stays signed in and can retry. */
export function useRestartAndSignOut() {
  const { mutateAsync: restartOnboarding } = useRestartOnboarding();

  return async (categoryType: ProductConnectionCategoryType | undefined) => {
    try {
      await restartOnboarding({ params: { categoryType } });
    } catch (error) {
      logger.warn('The sign-up could not be restarted', undefined, error);
      // Returning here, without rethrowing, means the caller's promise resolves even after a
      // failure.
      return;
    }
    if (isMultiBillCategoryType(categoryType)) {
      // Runs before logout, and a failure is only logged, so a biller that cannot be forgotten
      // does not block signing out.
      await forgetPickedBiller().catch((error) => logger.warn(`The biller stays: ${error}`));
    }
    await logout();
  };
}
