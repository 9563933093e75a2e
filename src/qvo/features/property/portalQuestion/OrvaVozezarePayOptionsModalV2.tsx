/*
 * Bottom sheet that offers two ways to pay as cards and hands the chosen one to `onContinue`. A
 * card press puts the choice in local state, which marks the card and enables the continue button.
 * The portal card stands for yes and the direct card for no, so the caller can treat the result
 * like an answer to the portal question itself.
 */
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { Pill } from '@qvo/design-system/cards/Pill';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';

import { OrvaVozezarePortalQuestionValue, type PortalAnswer } from './usePortalAnswer';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Called only with a chosen answer; without one the primary button does nothing.
   */
  onContinue: (answer: PortalAnswer) => void;
  onClose: () => void;
  testID: string;
}

export const OrvaVozezarePayOptionsModalV2 = ({ ref, onContinue, onClose, testID }: Props) => {
  const { t } = useTranslation('oaPortalQuestionV2', { keyPrefix: 'modal' });
  // Undefined means nothing is chosen. Dismissing the sheet sets it back, so an earlier choice is
  // not still selected at the next opening.
  const [answer, setAnswer] = useState<PortalAnswer>();

  // `option` picks the texts and `value` the answer: 'portalOption' reads its title from
  // `modal.portalOption.title`, as the prefix comes from useTranslation.
  const getCardProps = (option: 'portalOption' | 'directOption', value: PortalAnswer) => ({
    label: t(`${option}.title`),
    subtext: t(`${option}.description`),
    caption: t(`${option}.caption`),
    selected: answer === value,
    // Replaces the earlier choice, so at most one card is selected.
    onPress: () => setAnswer(value),
  });

  return (
    <BottomSheet
      ref={ref}
      variant="selection"
      testID={testID}
      title={t('title')}
      primaryButtonText={t('continue')}
      primaryButtonDisabled={!answer}
      onPrimaryPress={() => answer && onContinue(answer)}
      secondaryButtonText={t('close')}
      secondaryButtonAsLink
      onSecondaryPress={onClose}
      onDismiss={() => setAnswer(undefined)}
    >
      <Stack space={stacks.spacing_100} accessibilityRole="radiogroup">
        <SelectorCard
          {...getCardProps('portalOption', OrvaVozezarePortalQuestionValue.YES)}
          badge={
            <Pill
              label={t('recommended')}
              backgroundColor={tokens['decorative.surface.2']}
              color="tokens.decorative.text.2"
            />
          }
          testID={`${testID}-portal-option`}
        />
        <SelectorCard
          {...getCardProps('directOption', OrvaVozezarePortalQuestionValue.NO)}
          testID={`${testID}-direct-option`}
        />
      </Stack>
    </BottomSheet>
  );
};
