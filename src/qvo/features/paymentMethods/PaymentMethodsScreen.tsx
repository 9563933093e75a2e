/*
 * Loads funds, eligibility, cards and account together, then decides which parts of the wallet can
 * be shown. Failed reads are split into a card group and a funds group, so a funds failure
 * replaces just the funds section and leaves the cards usable. The sections need a default card;
 * without one, the screen shows the empty state if the cards were read, or a notice if they were
 * not. Experiments pick the layout of the card section.
 */
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useWalletNewUIExperiment } from '@qvo/experimentation';
import { useMultiCardsPhaseOne } from '@qvo/experimentation/eligibility/useMultiCardsPhaseOne';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useGetFunds, useGetWalletEligibility } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { getUnread } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { CardRemovedModal } from './removal/CardRemovedModal';
import { CardOnFile } from './screen/CardOnFile';
import { FundsSection } from './screen/FundsSection';
import { MultiCards } from './screen/MultiCards';
import { PaymentMethodsEmptyState } from './screen/PaymentMethodsEmptyState';
import { SavedPaymentMethodsList } from './screen/SavedPaymentMethodsList';
import { useCards } from './useCards';

const { stacks } = getTheme().spacing;

/** Where the user manages Orva Funds and cards. Mounted under both settings and payments. */
export function PaymentMethodsScreen() {
  const funds = useGetFunds();
  const eligibility = useGetWalletEligibility();
  const cards = useCards();
  const account = useAccount();
  const { categoryType } = useProduct();
  const pif = useIsPifUser();
  const { refetch, isRefetching } = useRefetchQueries();

  const isLoading =
    funds.isFetching || eligibility.isFetching || cards.isLoading || account.isLoading;
  // PIF status hides funds once it is known. While it is not ready this stays true, so that its
  // reads can appear as a notice where the funds section would be.
  const offersFunds =
    categoryType !== ProductConnectionCategoryType.MOVE_IN && !(pif.isReady && pif.isPif);
  const unreadCards = getUnread(cards);
  // PIF reads count as unread for as long as the status is not ready, which keeps the funds
  // section from rendering on an undecided status.
  const unreadFunds = [...getUnread(funds, eligibility), ...(pif.isReady ? [] : pif.reads)];
  // Pull to refresh is offered when something failed to load. `isRefetching` is included because
  // the unread lists can empty during a retry, which would otherwise take the refresh handler away
  // while the refresh is still running.
  const canRetry = unreadCards.length > 0 || unreadFunds.length > 0 || isRefetching;

  // The empty state requires that no card read failed, so a failure is not presented as having no
  // cards. If a default card is present despite a failed read, the notice and the sections appear
  // together.
  return (
    <>
      <BehindSpinner isLoading={isLoading}>
        <Page
          backgroundColor="lighter"
          onRefresh={canRetry ? refetch : undefined}
          refreshing={isRefetching}
          testID="payment-methods-screen"
        >
          <Page.Content fillHeight>
            {unreadCards.length > 0 && <NotLoaded reads={unreadCards} />}
            {unreadCards.length === 0 && !cards.defaultCard && <PaymentMethodsEmptyState />}
            {cards.defaultCard && (
              <Stack space={stacks.spacing_200}>
                {offersFunds &&
                  (unreadFunds.length > 0 ? (
                    <NotLoaded reads={unreadFunds} />
                  ) : (
                    <FundsSection funds={funds.data} eligibility={eligibility.data} />
                  ))}
                <PaymentMethodsCardSection />
              </Stack>
            )}
          </Page.Content>
        </Page>
      </BehindSpinner>
      <CardRemovedModal />
    </>
  );
}

/**
 * The new UI takes precedence over the multi-card experiment. Both hooks run before the first
 * return because React needs the same hook order on each render.
 */
function PaymentMethodsCardSection() {
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  const { isMultiCardsPhaseOneEnabled } = useMultiCardsPhaseOne();
  if (isNewUIEnabled) return <SavedPaymentMethodsList />;
  return isMultiCardsPhaseOneEnabled ? <MultiCards /> : <CardOnFile />;
}
