/*
 * Draws the three-step explanation from texts and callbacks it receives: an image and title, a
 * card with a numbered list and an optional tip, and a footer button. It keeps no state and reads
 * no translations or data itself, so the screen that renders it decides the wording, the busy
 * state and what a press does.
 */
import { RentBillRippedImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface Props {
  title: string;
  nextStepsBoxHeader: string;
  /**
   * The order of the array is the order of the numbered list. Headers double as React keys, so two
   * steps must not share the same header text.
   */
  nextSteps: readonly { header: string; description: string }[];
  /**
   * An empty string counts as missing, so the banner is left out and no empty box is drawn.
   */
  bannerMessage?: string;
  proceedCTA: string;
  /**
   * Puts the button into its loading state; the page itself does not block the press handler.
   */
  isBusy: boolean;
  onProceedButtonClicked: () => void;
}

export const OrvaVozezareHowItWorksPage = ({
  title,
  nextStepsBoxHeader,
  nextSteps,
  bannerMessage,
  proceedCTA,
  isBusy,
  onProceedButtonClicked,
}: Props) => (
  <Page backgroundColor="brand">
    <Page.Content gap={stacks.spacing_150}>
      <Columns alignX="center">
        <RentBillRippedImage width={73} height={90} />
      </Columns>
      <Typography type="hero.md" align="center">
        {title}
      </Typography>
      <Surface radius="lg" elevation="raised" padding={stacks.spacing_100}>
        <Typography type="overline">{nextStepsBoxHeader}</Typography>
        <NumberedList testID="orva-anywhere-how-it-works-bullet-list">
          {nextSteps.map(({ header, description }) => (
            <Stack key={header} space={stacks.spacing_25}>
              <Typography type="header.sm" weight="semibold">
                {header}
              </Typography>
              <Typography type="body.md" color="tokens.text.subdued">
                {description}
              </Typography>
            </Stack>
          ))}
        </NumberedList>
        {bannerMessage ? (
          <NudgeBanner intent={NudgeBannerIntent.TIP} testID="orva-anywhere-how-it-works-banner">
            {bannerMessage}
          </NudgeBanner>
        ) : null}
      </Surface>
    </Page.Content>
    <Page.Footer backgroundColor="brand">
      <Button
        label={proceedCTA}
        loading={isBusy}
        onPress={onProceedButtonClicked}
        testID="orva-anywhere-how-it-works-proceed-button"
      />
    </Page.Footer>
  </Page>
);
