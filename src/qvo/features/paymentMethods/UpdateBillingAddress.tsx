/*
 * Shows an address form for the wallet's default card, with the save button in a sticky footer.
 * `useCards` supplies the card, which goes both to the form wrapper and to the button.
 */
import { useTranslation } from 'react-i18next';

import { OutlineCreditCardIcon } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';

import { BillingDetailsForm } from './BillingDetailsForm';
import { useGoBackWhen } from './cardInfo/useGoBackWhen';
import { CardAddressForm } from './editCard/CardAddressForm';
import { SaveAddressButton } from './editCard/SaveAddressButton';
import { useCards } from './useCards';

const { stacks } = getTheme().spacing;

/** Edits the billing address of the default card. */
export function UpdateBillingAddress() {
  const { t } = useTranslation('updateBillingAddress');
  const { defaultCard, isLoading } = useCards();
  // Waits for loading to end, because a missing card is normal until then. The hook has to stay
  // above the early return to run on every render.
  useGoBackWhen(!defaultCard && !isLoading);

  if (!defaultCard) return <FullScreenLoadingSpinner />;
  // Keyed by the card's id, so a change of default card mounts a fresh form instead of keeping the
  // values typed for the previous one.
  return (
    <CardAddressForm key={defaultCard.paymentMethodId} card={defaultCard}>
      <Page stickyFooter>
        <Page.Content gap={stacks.spacing_150}>
          <LargeHeading Icon={OutlineCreditCardIcon} title={t('title')} />
          <BillingDetailsForm />
        </Page.Content>
        <Page.Footer>
          <SaveAddressButton card={defaultCard} label={t('cta')} />
        </Page.Footer>
      </Page>
    </CardAddressForm>
  );
}
