/*
 * Lets the user pick one of two ways to pay and reports the pick to the caller. The selection is
 * held here and drives both the radio marks and the label of the main button, which is compared
 * with the current pay type to read as keeping or switching. Nothing is saved here: the caller's
 * callback decides what follows and also has to close the sheet.
 */
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BankSpotImage, SpotOrvaCardImage } from '@qvo/assets/icons';
import { Pill } from '@qvo/design-system/cards/Pill';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillStatusOrvaVozezarePayType as PayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

const { colors, spacing } = getTheme();
const { EARLY_PAY_DDA, VIRTUAL_CARD } = PayType;

/**
 * Maps each pay type to its translation keys. The texts entry is a stem to which Label, Subtext
 * and Caption are added, so all three keys must exist for a new entry.
 */
const choices = {
  [EARLY_PAY_DDA]: { texts: 'bankAccount', keep: 'keepBankAccount', switch: 'switchToBankAccount' },
  [VIRTUAL_CARD]: { texts: 'virtualDebitCard', keep: 'keepVirtualDebitCard', switch: 'switchToVC' },
};
/**
 * Derived from the table, so the selection can only be a pay type that has texts, even if the full
 * enum has more values.
 */
type Choice = keyof typeof choices;

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * When this is undefined, no choice equals it and the button reads as a switch for both cards.
   */
  currentPayType?: PayType;
  onContinue: (payType: Choice) => void;
  testID: string;
}

/** The choice between the bank account and the virtual card for paying the portal. */
export function OAPaymentMethodSelectionModal({ ref, currentPayType, onContinue, testID }: Props) {
  const { t } = useTranslation('oaPaymentMethodSelection');
  // The selection starts at the bank account whatever the current pay type is. With VIRTUAL_CARD
  // as the current type, the button first reads switchToBankAccount, and after a tap on the card
  // it reads keepVirtualDebitCard. Dismissing the sheet restores this start value, so an abandoned
  // pick does not carry over to the next opening.
  const [selected, setSelected] = useState<Choice>(EARLY_PAY_DDA);

  // Builds the props that both cards share. The const assertion keeps values such as 'radio' as
  // literal types, which a plain object would widen to string.
  const cardProps = (choice: Choice) =>
    ({
      label: t(`${choices[choice].texts}Label`),
      subtext: (
        <Typography type="body.sm" color="tokens.text.subdued">
          {t(`${choices[choice].texts}Subtext`)}
        </Typography>
      ),
      caption: t(`${choices[choice].texts}Caption`),
      indicator: 'radio',
      alignContent: 'center',
      selected: selected === choice,
      onPress: () => setSelected(choice),
    }) as const;

  return (
    <BottomSheet
      ref={ref}
      variant="selection"
      title={t('title')}
      body={t('subtitle')}
      primaryButtonText={t(choices[selected][selected === currentPayType ? 'keep' : 'switch'])}
      onPrimaryPress={() => onContinue(selected)}
      onDismiss={() => setSelected(EARLY_PAY_DDA)}
      testID={testID}
    >
      <Stack space={spacing.stacks.spacing_75}>
        <SelectorCard
          {...cardProps(EARLY_PAY_DDA)}
          leading={<BankSpotImage width={40} height={40} />}
          badge={
            <Pill
              label={t('bankAccountBadge')}
              backgroundColor={colors.tokens['decorative.surface.2']}
              color="tokens.decorative.text.2"
              testID={`${testID}-bank-account-badge`}
            />
          }
          testID={`${testID}-bank-account`}
        />
        <SelectorCard
          {...cardProps(VIRTUAL_CARD)}
          leading={<SpotOrvaCardImage width={40} height={40} />}
          testID={`${testID}-virtual-debit-card`}
        />
      </Stack>
    </BottomSheet>
  );
}
