/*
 * Draws one selectable amount as a card with a label, optional extra lines and a radio mark. It
 * keeps no selection state: the parent passes `isSelected` and handles the press, so it is up to
 * the parent that just one option in a group is selected.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { StarSolidIcon, WarningIcon } from '@qvo/assets/icons';
import { Pill } from '@qvo/design-system/cards/Pill';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;

interface InstallmentPaymentOptionProps {
  isSelected: boolean;
  selectPaymentOption: () => void;
  /**
   * Also used to build test IDs, so options shown together need different labels.
   */
  label: string;
  /** Already formatted. */
  amount?: string;
  /**
   * The two subtexts differ in style as well as position: this one is drawn as a section title,
   * the next as subdued body text below it.
   */
  subtext?: string;
  subtext2?: string;
  /**
   * Controls whether there is a pill at all. `isPastDue` on its own shows none, since it only
   * changes which pill is used.
   */
  showRecommended?: boolean;
  /** Turns the "Recommended" pill into "Overdue". */
  isPastDue?: boolean;
  testID?: string;
}

/**
 * The keys double as translation keys, because the pill's label is looked up with the same word.
 * Renaming a key here means renaming the translation too.
 */
const pills: Record<string, ComponentProps<typeof Pill>> = {
  recommended: { Icon: StarSolidIcon, iconColor: tokens['icon.onDark'] },
  pastDue: {
    Icon: WarningIcon,
    color: 'tokens.text.default',
    iconColor: tokens['icon.primary'],
    backgroundColor: tokens['surface.warning.medium'],
  },
};

/** One of the amounts that the user can choose to pay. */
export function InstallmentPaymentOption({
  isSelected,
  selectPaymentOption,
  label,
  amount,
  subtext,
  subtext2,
  showRecommended = false,
  isPastDue = false,
  testID = `change-installments-option-${label}`,
}: InstallmentPaymentOptionProps) {
  const { t } = useTranslation('makeInstallmentPayment');
  const pill = isPastDue ? 'pastDue' : 'recommended';
  // Built from the label even when a `testID` is passed, so the inner test IDs change with the
  // label's text and language.
  const markID = `customize-loan-duration-${label}`;
  // The optional lines use a ternary with null rather than `&&`, because an empty string would
  // otherwise be left as a bare child of a view, and React Native only accepts text inside a text
  // component.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={selectPaymentOption}
      testID={testID}
    >
      <Box
        background="tokens.surface.default"
        radius="xxxl"
        border={isSelected ? 'tokens.border.pressed' : 'tokens.border.default'}
        borderWidth={isSelected ? 2 : 1}
        padding={stacks.spacing_100}
        gap={stacks.spacing_25}
      >
        <Columns space={stacks.spacing_50} alignY="center" testID={markID}>
          <Column>
            <Typography type="label">{label}</Typography>
          </Column>
          {showRecommended && <Pill {...pills[pill]} label={t(pill)} testID={`${markID}-pill`} />}
          <RadioIcon selected={isSelected} testID={`${markID}-radio-icon`} />
        </Columns>
        {amount ? <Typography type="hero.sm.number">{amount}</Typography> : null}
        {subtext ? <Typography type="section.title">{subtext}</Typography> : null}
        {subtext2 ? (
          <Typography type="body.md" color="tokens.text.subdued">
            {subtext2}
          </Typography>
        ) : null}
      </Box>
    </Pressable>
  );
}
