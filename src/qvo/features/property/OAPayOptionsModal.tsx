/*
 * Shows the pay options as a radio group in a bottom sheet, with the recommended one on top, and
 * reports the confirmed choice. Tapping a card changes only local state; the parent hears about it
 * when the button is pressed. The current option of the calling screen, if given, decides the
 * order, the badge text and the initial selection. Each card is a controlled PayOptionCard that
 * looks up its own texts by option.
 */
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { StarSolidIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { PAY_OPTIONS, type PayOption } from './payOptions';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * Card padding is removed so that the recommendation banner can reach the card's edges; the
 * content row inside the card brings its own padding.
 */
const styles = createStyleSheet(({ colors }) => ({
  card: {
    base: { padding: 0 },
    variants: { selected: { true: { backgroundColor: colors.tokens['surface.brand'] } } },
  },
}));

interface Props {
  ref?: Ref<ModalHandle>;
  /** The option of the current screen, which is marked as recommended. */
  currentPayOption?: PayOption;
  /**
   * Fires on confirmation with the selected option. Nothing here calls it when the sheet is
   * dismissed, and the sheet is not closed here either, so the parent does both the closing and
   * the follow-up.
   */
  onClose: (payOption: PayOption) => void;
  testID: string;
}

export const OAPayOptionsModal = ({ ref, currentPayOption, onClose, testID }: Props) => {
  const { t } = useTranslation('onboardingOrvaVozezareIntro', { keyPrefix: 'optionsToUseOrva' });
  // Kept here because the sheet unmounts its content when it closes.
  const [payOption, setPayOption] = useState(currentPayOption);
  // The fallback affects the order and the badge but not the selection. With no current option,
  // DDA is listed first and badged, yet no card is selected and the button stays disabled until
  // one is tapped.
  const recommended = currentPayOption ?? PAY_OPTIONS.DDA;
  // Moves the recommended option to the front. With A, R, B and R recommended, comparing R to A
  // gives 0 - 1 = -1, so R goes first; A against B gives 0, and the stable sort keeps their order,
  // giving R, A, B. Object.values returns a fresh array, so sorting in place leaves PAY_OPTIONS
  // untouched.
  const options = Object.values(PAY_OPTIONS).sort(
    (one, other) => Number(other === recommended) - Number(one === recommended),
  );

  return (
    <BottomSheet ref={ref} variant="custom" testID={testID}>
      <Stack space={stacks.spacing_150} padding={stacks.spacing_150}>
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Stack space={stacks.spacing_100} accessibilityRole="radiogroup">
          {options.map((option) => (
            <PayOptionCard
              key={option}
              option={option}
              selected={option === payOption}
              recommendation={
                option === recommended
                  ? t(currentPayOption ? 'recommendedForYou' : 'recommended')
                  : undefined
              }
              onPress={() => setPayOption(option)}
              testID={`${testID}-${option}`}
            />
          ))}
        </Stack>
        <Button
          label={t('CTA')}
          disabled={!payOption}
          onPress={() => payOption && onClose(payOption)}
          testID={`${testID}-cta`}
        />
      </Stack>
    </BottomSheet>
  );
};

interface PayOptionCardProps {
  option: PayOption;
  selected: boolean;
  /**
   * Already translated badge text; when absent, the banner is left out.
   */
  recommendation?: string;
  onPress: () => void;
  testID: string;
}

const PayOptionCard = ({
  option,
  selected,
  recommendation,
  onPress,
  testID,
}: PayOptionCardProps) => {
  // The option value is part of the translation key, so a new pay option needs its own title and
  // description entries under optionsToUseOrva.
  const { t } = useTranslation('onboardingOrvaVozezareIntro', {
    keyPrefix: `optionsToUseOrva.${option}`,
  });
  // Captions are optional. The default value keeps i18next from returning the key itself when an
  // option has none, and the caption line is then dropped.
  const caption = t('caption', { defaultValue: '' });
  return (
    <SelectorCard
      selected={selected}
      onPress={onPress}
      showRadioIcon={false}
      clipped
      style={styles.resolve('card', { selected })}
      testID={testID}
    >
      {recommendation ? (
        <Columns
          space={stacks.spacing_25}
          alignX="center"
          alignY="center"
          paddingY={stacks.spacing_25}
          background="tokens.surface.brand.dark"
        >
          <StarSolidIcon width={12} height={12} color={tokens['icon.onDark']} />
          <Typography type="label.sm" color="tokens.text.onDark">
            {recommendation}
          </Typography>
        </Columns>
      ) : null}
      <Columns space={stacks.spacing_100} alignY="center" padding={stacks.spacing_100}>
        <Column gap={stacks.spacing_25}>
          <Typography type="header.sm">{t('title')}</Typography>
          <Typography>{t('description')}</Typography>
          {caption ? (
            <Typography type="body.sm" color="tokens.text.subdued">
              {caption}
            </Typography>
          ) : null}
        </Column>
        <RadioIcon selected={selected} testID={`${option}-option`} />
      </Columns>
    </SelectorCard>
  );
};
