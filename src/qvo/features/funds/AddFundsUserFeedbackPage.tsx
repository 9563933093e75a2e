/*
 * Shows how a deposit ended, from the texts in the route parameters, and leads the user on. The
 * button and the hardware back key share one handler, so neither can skip the follow-up work.
 * After a success that handler refreshes the wallet, then opens either the autopay nudge or the
 * payment methods. After a failure it goes back, or home.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useGetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { usePreviewPaymentBreakdown } from '@qvo/providers/api/codegen/payments/payments';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import type { AddFundsFeedbackParams } from './addFunds/useAddFundsResults';
import { useWalletImprovementsAutopayNudge } from './addFunds/useWalletImprovementsAutopayNudge';
import { getPaymentMethodsRoute } from './getPaymentMethodsRoute';
import { useRefreshWallet } from './transfer/useRefreshWallet';

const { stacks } = getTheme().spacing;

/** The result of a deposit. */
function AddFundsUserFeedbackPage({
  feedbackType,
  title,
  message,
  cta,
  fromSettings,
  multiBillBillerAccountPublicId,
  rentAmount,
}: AddFundsFeedbackParams) {
  const { billerAccountPublicId = '' } = useAccount();
  // Read as soon as the page opens, since the status decides where the user goes after a success.
  const autopay = useGetAutopayStatus(
    { billerAccountPublicId },
    { query: { enabled: billerAccountPublicId !== '' } },
  );
  const totalAmountToPay = readNumberParam(rentAmount);
  // Disabled, so it does not load by itself; `refetch` still works and is called once the user
  // leaves after a success.
  const breakdown = usePreviewPaymentBreakdown(
    { billerAccountPublicId: multiBillBillerAccountPublicId, totalAmountToPay },
    { query: { enabled: false } },
  );
  const { isWalletImprovementsAutopayNudgeExperimentEnabled: mayNudge } =
    useWalletImprovementsAutopayNudge();
  const refreshWallet = useRefreshWallet();
  const { isBusy, run } = useBusyUntilAway();

  const isSuccess = feedbackType === 'success';
  // A failed deposit does not depend on autopay and can be left at once. If the status cannot be
  // read, loading ends without one and the nudge is skipped.
  const isWaiting = isSuccess && autopay.isLoading;

  // The refreshes are awaited before navigating, so that the next screen does not open on the
  // balance from before the deposit.
  const leaveAfterSuccess = async () => {
    await refreshWallet();
    // Only a deposit made for a bill carries both values; a missing or zero amount skips this
    // step.
    if (multiBillBillerAccountPublicId && totalAmountToPay) await breakdown.refetch();
    if (mayNudge && autopay.data?.status === AutopayStatusStatus.DISABLED) {
      // Replacing takes this result out of the history, so going back from the nudge does not show
      // it again.
      router.replace({ pathname: Screens.AUTOPAY_NUDGE, params: { fromSettings } });
    } else {
      router.dismissTo(getPaymentMethodsRoute(fromSettings));
    }
  };

  // The callback returns false when the user stays on the page and true once navigation has been
  // started.
  const handlePress = () =>
    void run(async () => {
      // The button is disabled during this time but the hardware back key is not, so the check is
      // needed here too.
      if (isWaiting) return false;
      if (isSuccess) await leaveAfterSuccess();
      else goBackOr(Screens.HOME);
      return true;
    });
  // Has to stay above the redirect, because a hook may not come after a conditional return.
  useHardwareBack(handlePress);

  // Opened by a link's follow-on route, there is no result to show.
  if (!title) return <Redirect href={getPaymentMethodsRoute(fromSettings)} />;

  return (
    <Page backgroundColor="lighter" stickyFooter testID="add-funds-feedback">
      <Page.Content gap={stacks.spacing_100}>
        <UserFeedbackIcon type={isSuccess ? 'success' : 'error'} size={64} />
        <Typography type="hero.lg">{title}</Typography>
        <SessionReplayMaskAll>
          <Typography>{message}</Typography>
        </SessionReplayMaskAll>
      </Page.Content>
      <Page.Footer>
        <Button
          label={cta}
          loading={isSuccess && isBusy}
          disabled={isWaiting}
          testID="add-funds-feedback-cta"
          onPress={handlePress}
        />
      </Page.Footer>
    </Page>
  );
}

export const AddFundsUserFeedback = () => <AddFundsUserFeedbackPage {...useTextParams()} />;
