/*
 * Draws the intro page from the texts and handlers it is given: an image, a title, a card of
 * bullets, an optional disclaimer and two footer buttons. Icons are paired with bullets by
 * position, so translators can change the number of bullets without touching this code.
 */
import {
  BanknotesIcon,
  BankSpotImage,
  CalendarDaysIcon,
  OutlineLightBulbIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { DescriptionCard } from './CardDescriptionBullet';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * Used for bullets past the end of the icons list. With five texts, indexes 0 to 2 take the icons
 * below and indexes 3 and 4 take this one, without a color.
 */
const laterIcon = { leftIcon: CalendarDaysIcon };
/**
 * The order matters: index 0 goes to the first text, index 1 to the second. Reordering the
 * translated bullets means reordering this list.
 */
const icons = [
  { leftIcon: BanknotesIcon },
  { leftIcon: CalendarDaysIcon, iconColor: tokens['icon.brand'] },
  { leftIcon: OutlineLightBulbIcon },
];

interface Props {
  title: string;
  descriptionBullets: readonly string[];
  /**
   * Left out of the page when undefined or empty.
   */
  disclaimer?: string;
  applyCTA: string;
  onApplyButtonClicked: () => void;
  /**
   * Affects the main button only; the secondary button stays as it is while an application is
   * running.
   */
  isApplyButtonLoading: boolean;
  secondaryCTA: string;
  onSecondaryButtonClicked: () => void;
}

export const OrvaVozezareIntroPage = ({
  title,
  descriptionBullets,
  disclaimer,
  applyCTA,
  onApplyButtonClicked,
  isApplyButtonLoading,
  secondaryCTA,
  onSecondaryButtonClicked,
}: Props) => (
  <Page backgroundColor="brand">
    <Page.Content gap={stacks.spacing_150}>
      <Columns alignX="center">
        <BankSpotImage />
      </Columns>
      <Typography type="hero.lg" weight="bold" align="center">
        {title}
      </Typography>
      <DescriptionCard
        bullets={descriptionBullets.map((contents, index) => ({
          ...(icons[index] ?? laterIcon),
          contents,
        }))}
      />
      {disclaimer ? (
        <Typography type="body.sm" align="center">
          {disclaimer}
        </Typography>
      ) : null}
    </Page.Content>
    <Page.Footer backgroundColor="brand">
      <Button
        label={applyCTA}
        loading={isApplyButtonLoading}
        onPress={onApplyButtonClicked}
        testID="orva-anywhere-intro-apply-button"
      />
      <LinkButton
        label={secondaryCTA}
        color="primary"
        onPress={onSecondaryButtonClicked}
        testID="orva-anywhere-intro-secondary-button"
      />
    </Page.Footer>
  </Page>
);
