/*
 * Draws the rent status card from a chosen template: illustration, title, body with help links,
 * and buttons. The template decides texts, colours and picture, while the caller decides through
 * its handlers which buttons appear. Variant B drops the illustration, aligns the text left and
 * tightens the padding.
 */
import { useTranslation } from 'react-i18next';

import { HomeEvent } from '@qvo/analytics/eventValues';
import {
  SpotDoneImage,
  SpotFinalizingRentImage,
  SpotRentDueImage,
  SpotRentReceivedImage,
  SpotRentSentImage,
  SpotRepaymentDueImage,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import type { RentStatusCardTemplate } from './rentStatusCardTemplates';

const { stacks } = getTheme().spacing;

/**
 * Keyed by the stage names of the templates, so a new stage needs an entry here before its
 * template's illustration can be looked up.
 */
const illustrations = {
  preBpEstimated: SpotFinalizingRentImage,
  openBpAwaitingDp: SpotRentDueImage,
  dpProcessing: SpotRentSentImage,
  billCompleteAwaitingRp: SpotRentReceivedImage,
  billCompletePostBpAwaitingRp: SpotRepaymentDueImage,
  allComplete: SpotDoneImage,
};

/**
 * Has one entry for each surfaceVariant; as const keeps the token names as literal types.
 */
const borders = {
  highlight: 'tokens.border.highlight.subdued',
  brand: 'tokens.border.hover',
  success: 'tokens.border.success.subdued',
} as const;

export interface RentStatusCardProps {
  template: RentStatusCardTemplate;
  translationOptions: Record<string, unknown>;
  /** The compact layout, without the illustration. */
  isVariantB?: boolean;
  /** A button shows only when its handler is given. */
  onCtaPress?: () => void;
  onNeedMoreTimePress?: () => void;
  onLearnMorePress?: () => void;
  /**
   * Called here only for the links in the body. Button handlers are passed on as given, so a
   * caller that wants those presses logged does it inside them.
   */
  logClick: (ctaType: string) => void;
  testID?: string;
}

/** This month's rent status, in one card. */
export function RentStatusCard(props: RentStatusCardProps) {
  const { template, translationOptions, isVariantB, logClick, testID } = props;
  const { keys, namespace, surfaceVariant } = template;
  // Looked up in both layouts but rendered only outside variant B.
  const Illustration = illustrations[template.illustration];
  const text = {
    ns: namespace,
    values: translationOptions,
    align: isVariantB ? 'left' : 'center',
  } as const;

  // Both links open the same help page; they differ in the click type that is logged and in the
  // test ID, which lets analytics tell them apart.
  const helpLink = (ctaType: string, role: string) => (
    <LinkText
      inline
      onPress={() => {
        logClick(ctaType);
        openUrl(OrvaLink.PAYING_RENT_HELP);
      }}
      testID={`${testID}-${role}`}
    />
  );

  return (
    <Surface
      variant={surfaceVariant}
      border={borders[surfaceVariant]}
      radius={isVariantB ? 'md' : 'xl'}
      paddingX={stacks.spacing_100}
      paddingY={isVariantB ? stacks.spacing_100 : stacks.spacing_150}
      gap={stacks.spacing_100}
      testID={testID}
    >
      {!isVariantB && (
        <Box alignX="center">
          <Illustration width={180} height={120} />
        </Box>
      )}
      <Stack space={stacks.spacing_50}>
        <RichText {...text} i18nKey={keys.title} type={isVariantB ? 'section.title' : 'hero.md'} />
        <RichText
          {...text}
          i18nKey={keys.body}
          components={{
            learnMore: helpLink(HomeEvent.LEARN_MORE_LINK, 'learn-more-link'),
            help: helpLink(HomeEvent.HELP_LINK, 'help-link'),
          }}
        />
      </Stack>
      <Buttons {...props} />
    </Surface>
  );
}

/**
 * Works out which buttons there are before choosing a layout, because direction and size depend on
 * the combination.
 */
function Buttons({
  template: { keys, namespace },
  isVariantB,
  onCtaPress,
  onNeedMoreTimePress,
  onLearnMorePress,
  testID,
}: RentStatusCardProps) {
  const { t } = useTranslation('extendedBpWindow');
  // The label needs both a handler and a cta key, so a template that pays nothing shows no main
  // button even when given a handler. Its text comes from the template's namespace, while the two
  // links below use extendedBpWindow.
  const label = onCtaPress && keys.cta && t(keys.cta, { ns: namespace });
  const hasLink = Boolean(onNeedMoreTimePress || onLearnMorePress);
  // Leaves no empty box in the card when there is nothing to press.
  if (!label && !hasLink) return null;

  // Variant B with a main button and at least one link gives a wrapping row of small buttons. With
  // the main button alone, or links alone, it keeps the column and default size, as the full
  // layout does.
  const isRow = Boolean(isVariantB && label && hasLink);
  const size = isRow ? 'sm' : 'default';
  return (
    <Box direction={isRow ? 'row' : 'column'} wrap={isRow} alignY="center" gap={stacks.spacing_25}>
      {label ? (
        <Button label={label} size={size} onPress={onCtaPress} testID={`${testID}-cta`} />
      ) : null}
      {onNeedMoreTimePress && (
        <LinkButton
          label={t('needMoreTimeEntryCTA')}
          size={size}
          onPress={onNeedMoreTimePress}
          testID={`${testID}-need-more-time`}
        />
      )}
      {onLearnMorePress && (
        <LinkButton
          label={t('learnMoreCTA')}
          size={size}
          onPress={onLearnMorePress}
          testID={`${testID}-learn-more`}
        />
      )}
    </Box>
  );
}
