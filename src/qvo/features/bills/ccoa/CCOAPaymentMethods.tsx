/*
 * Shows the user's default card and Orva funds for a bill, or a placeholder when there is neither.
 * It does its own reading, of the payment methods and of the wallet eligibility, so its spinner
 * and its not-loaded notice stay within this section while the rest of the page remains.
 */
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { NoPaymentMethods } from '@qvo/features/paymentMethods/NoPaymentMethods';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { PaymentMethodsWrapper } from '@qvo/features/paymentMethods/PaymentMethodsWrapper';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { useGetWalletEligibility } from '@qvo/providers/api/codegen/wallet/wallet';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';

const { stacks } = getTheme().spacing;

export function CCOAPaymentMethods({ billerAccountPublicId }: { billerAccountPublicId: string }) {
  const { defaultCard, funds, isLoading, ...methods } = usePaymentMethods();
  const eligibility = useGetWalletEligibility();

  // isFetching is also true during a refetch, so the spinner comes back then instead of funds
  // judged by an older eligibility.
  if (isLoading || eligibility.isFetching) {
    return (
      <Box alignX="center" paddingY={stacks.spacing_150}>
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }

  // Both sources are judged together: one unread source hides the methods even if the other was
  // read.
  const unread = [...methods.unread, ...getUnread(eligibility)];
  if (unread.length > 0) return <NotLoaded reads={unread} />;

  // Funds count only for an eligible user. Without a default card they need a total above zero to
  // be listed, but the line shows `available`: a total of 50 with 0 available still gives a line,
  // showing 0. With a default card the funds line appears even at a total of 0.
  const usableFunds = eligibility.data?.eligible ? funds : undefined;
  return (
    <PaymentMethodsWrapper>
      {defaultCard || usableFunds?.total ? (
        <Box>
          {defaultCard && (
            <PaymentMethodLineItem
              variant="card"
              brand={defaultCard.brand}
              cardType={defaultCard.cardType}
              lastFourDigits={defaultCard.cardMask}
              origin="bills"
              multiBillBillerAccountPublicId={billerAccountPublicId}
            />
          )}
          {usableFunds && (
            <PaymentMethodLineItem
              variant="orvaFunds"
              amount={usableFunds.available}
              showAddButton
              showChangeButton={false}
              multiBillBillerAccountPublicId={billerAccountPublicId}
            />
          )}
        </Box>
      ) : (
        <NoPaymentMethods />
      )}
    </PaymentMethodsWrapper>
  );
}
