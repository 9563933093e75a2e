/*
 * Combines cards, funds, eligibility and PIF status into one embedded section. It passes through
 * gates in order: a spinner while data is on its way, then a notice for failed reads, then a
 * notice if PIF status is not ready. Past those gates the values can be relied on to choose
 * between the payment method rows and the empty state.
 */
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useGetWalletEligibility } from '@qvo/providers/api/codegen/wallet/wallet';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { getUnread } from '@qvo/providers/api/reads';

import { isBackupCard, isDefaultCard } from './cardRank';
import { NoPaymentMethods } from './NoPaymentMethods';
import { PaymentMethodsWrapper } from './PaymentMethodsWrapper';
import { CardLineItem, FundsLineItem } from './section/lineItems';
import { usePaymentMethodCTAs } from './usePaymentMethodCTAs';
import { usePaymentMethods } from './usePaymentMethods';

const { stacks } = getTheme().spacing;

interface Props {
  pressableHeader?: boolean;
  /**
   * Applies to the single-card layout; rows listed through `showMultiCards` have no change button.
   */
  showChangeButton?: boolean;
  /** Lists the backup card as well as the default card. */
  showMultiCards?: boolean;
  /** Called by the backup card's info icon. */
  onInfoPress?: () => void;
}

/** The "Payment methods" section that other screens embed. */
export function PaymentMethods({
  pressableHeader = true,
  showChangeButton = false,
  showMultiCards = false,
  onInfoPress,
}: Props) {
  const { defaultCard, cards, funds, isLoading, ...methods } = usePaymentMethods();
  const eligibility = useGetWalletEligibility();
  const pif = useIsPifUser();
  const { showFundsWithAddButton, showFundsWithoutCta } = usePaymentMethodCTAs();

  // `isFetching` is checked whether or not eligibility data is already there, so a refetch also
  // swaps the section for the spinner.
  if (isLoading || eligibility.isFetching) {
    return (
      <Box alignX="center" paddingY={stacks.spacing_150} testID="payment-methods-loading">
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }

  const unread = [...methods.unread, ...getUnread(eligibility)];
  if (unread.length > 0) return <NotLoaded reads={unread} />;
  // `isPif` is meaningful just when `isReady` is true, so this check has to come before `hasFunds`
  // is worked out.
  if (!pif.isReady) return <NotLoaded reads={pif.reads} />;

  // A total of zero or a missing total counts as no funds. This value helps choose between the
  // rows and the empty state; the funds row itself depends on the two CTA flags.
  const hasFunds = eligibility.data?.eligible && !pif.isPif && Boolean(funds?.total);
  // Cards with neither rank are dropped: a default, a backup and two others give two rows, in the
  // order of the source list.
  const rankedCards = cards?.cards?.filter((card) => isDefaultCard(card) || isBackupCard(card));
  return (
    <PaymentMethodsWrapper pressableHeader={pressableHeader}>
      {hasFunds || defaultCard ? (
        <Box>
          {showMultiCards ? (
            rankedCards?.map((card) => (
              <CardLineItem
                key={card.stripePaymentMethodId}
                card={card}
                showChangeButton={false}
                isBackupCard={isBackupCard(card)}
                onInfoPress={onInfoPress}
              />
            ))
          ) : (
            <CardLineItem card={defaultCard} showChangeButton={showChangeButton} />
          )}
          {(showFundsWithAddButton || showFundsWithoutCta) && (
            <FundsLineItem funds={funds} showAddButton={showFundsWithAddButton} />
          )}
        </Box>
      ) : (
        <NoPaymentMethods />
      )}
    </PaymentMethodsWrapper>
  );
}
