/*
 * Lays out the screen for editing a saved card, with the name and card details locked and the
 * billing address below them. The fields and `SaveAddressButton` work on a surrounding form, so
 * this has to be rendered inside one, such as `CardAddressForm`. Saving is handled by that button,
 * while deleting is handed to the caller.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';

import { BillingDetailsForm } from '../BillingDetailsForm';
import { SaveAddressButton } from './SaveAddressButton';

const { stacks } = getTheme().spacing;

export function EditCardForm({
  card,
  onDeletePress,
}: {
  card: WalletCard;
  /**
   * Reports the press and nothing more: asking for confirmation and removing the card are up to
   * the caller.
   */
  onDeletePress: () => void;
}) {
  const { t } = useTranslation('editCard');
  const { creditCardFeePercent } = usePaymentFees();
  // A credit card with a fee of 2.5 gets the note; a debit card, or a fee that is undefined or the
  // number 0, does not. `Boolean` also keeps a 0 from being rendered as bare text.
  const hasFee = card.cardType === CardCardType.credit && Boolean(creditCardFeePercent);

  // Of the card details just the mask is real: '4242' reads '**** **** **** 4242', and the expiry
  // and code are fixed placeholders. The three strings differ, which lets them serve as keys. The
  // row sits inside the replay mask because it shows card digits.
  return (
    <Page backgroundColor="lighter" stickyFooter testID="edit-card-page">
      <Page.Content gap={stacks.spacing_100}>
        <TextField name="nameOnCard" label={t('nameOnCardLabel')} disabled />
        <Stack space={stacks.spacing_50}>
          <Typography type="label">{t('cardDetailsLabel')}</Typography>
          <SessionReplayMaskAll>
            <Columns
              alignX="between"
              padding={stacks.spacing_100}
              radius="md"
              background="tokens.surface.disabled"
              border="tokens.border.disabled"
            >
              {[`**** **** **** ${card.cardMask ?? ''}`, 'MM/YY', '***'].map((part) => (
                <Typography key={part} color="tokens.text.subdued">
                  {part}
                </Typography>
              ))}
            </Columns>
          </SessionReplayMaskAll>
          {hasFee && (
            <Typography type="body.sm" color="tokens.text.subdued">
              {t('creditCardFeeDisclaimer', { creditProcessingFeePercent: creditCardFeePercent })}
            </Typography>
          )}
        </Stack>
        <Typography type="section.title">{t('billingAddressHeader')}</Typography>
        <BillingDetailsForm />
      </Page.Content>
      <Page.Footer gap={stacks.spacing_50}>
        <SaveAddressButton card={card} label={t('submitButton')} />
        <LinkButton color="destructive" label={t('deleteCardCta')} onPress={onDeletePress} />
      </Page.Footer>
    </Page>
  );
}
