/*
 * Renders a themed card with an optional header row, a title and subtitle, the payment method and
 * a link to switch it. The texts come from the caller as translation keys, while the pay type
 * comes from the bill status context and decides the header label and the help destination.
 * Whether the help button shows is settled by a hook unless the caller overrides it. Without a
 * title and a subtitle nothing is rendered.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChevronRightIcon, QuestionMarkCircleSmallIcon, type Drawing } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Card, type CardProps } from '@qvo/design-system/cards/Card';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatusContext } from '@qvo/providers/billStatus/BillStatusProvider';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';

import { PaymentMethodBody, type OAPaymentMethodData } from './oaCard/PaymentMethodBody';
import { OACardThemes } from './OACardThemes';
import { PAY_TYPE_TO_TRANSLATION_KEY_MAP } from './PAY_TYPE_TO_TRANSLATION_KEY_MAP';
import { useShouldShowHelpButton } from './useShouldShowHelpButton';

export type { OAPaymentMethodData };

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The Record type forces an entry for each theme, so a new theme does not compile until it is
 * listed here. The default theme passes no color to the card.
 */
const surfaces: Record<OACardThemes, ColorPath | undefined> = {
  preBP: 'tokens.surface.callout',
  openBP: 'tokens.surface.highlight',
  available: 'tokens.surface.brand',
  rentPaid: 'tokens.surface.callout',
  allPaid: 'tokens.surface.success',
  pastDeadline: 'tokens.surface.callout',
  default: undefined,
};

export interface OAMessagingCardProps extends Omit<CardProps, 'header' | 'children'> {
  /**
   * At least one of header and subtitle is needed; a toast key alone renders nothing.
   */
  translationKeys: { header?: string; subtitle?: string; toast?: string };
  /**
   * Applies to the title and the subtitle. The header row and the switch label are looked up in
   * `oaCard` regardless.
   */
  translationNamespace?: string;
  translationOptions?: Record<string, unknown>;
  showHeader?: boolean;
  paymentMethodData?: OAPaymentMethodData;
  Icon?: Drawing;
  theme?: OACardThemes;
  /** Replaces the pay type's name in the header row. */
  headerOverride?: string;
  /** Elements for the markup tags of the title and the subtitle. */
  bodyComponents?: Record<string, ReactElement>;
  /**
   * Works in both directions: false hides the button even if the hook would show it, and undefined
   * leaves the choice to the hook.
   */
  showHelpButtonOverride?: boolean;
  /** Replaces the help button's own navigation. */
  onHelpPress?: () => void;
  /**
   * The switch row appears when both this and the label key are given.
   */
  onSwitchPaymentMethodPress?: () => void;
  /** In the `oaCard` namespace. */
  switchPaymentMethodLabelKey?: string;
}

/**
 * The status of a bill that is paid in the biller's portal, with the card or bank account to pay
 * it with. Must be inside a `BillStatusProvider`.
 */
export function OAMessagingCard({
  translationKeys,
  translationNamespace,
  translationOptions,
  showHeader = true,
  paymentMethodData,
  Icon,
  theme = OACardThemes.DEFAULT,
  headerOverride,
  bodyComponents,
  showHelpButtonOverride,
  onHelpPress,
  onSwitchPaymentMethodPress,
  switchPaymentMethodLabelKey,
  ...cardProps
}: OAMessagingCardProps) {
  const { t } = useTranslation('oaCard');
  const { logEvent } = useAnalytics();
  const { payType } = useBillStatusContext();
  const { billerAccountPublicId = '' } = useAccount();
  const { shouldShowHelpButton } = useShouldShowHelpButton({ billerAccountPublicId });

  const { header: titleKey, subtitle: subtitleKey, toast: toastKey } = translationKeys;
  // Must stay below the hooks, because the keys can come and go between renders and the hook order
  // may not.
  if (!titleKey && !subtitleKey) return null;

  // The click is logged on both paths and not awaited, so analytics cannot delay the help. A
  // caller's handler replaces the navigation but not the log entry. Without one, a virtual card
  // leads to its own help screen and any other pay type to the bank account one.
  const handleHelpPress = () => {
    void logEvent(
      DdaHelpMenuClickedAnalyticsEvent({
        object_type: 'need_help_setting_up',
        integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
      }),
    );
    if (onHelpPress) return onHelpPress();
    const isCard = payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
    router.push(isCard ? Screens.NEED_HELP_VC : Screens.NEED_HELP_DDA);
  };

  // The row needs a pay type even when `headerOverride` is set, since the override replaces the
  // text and not the condition. The rent-paid theme drops the row, and the help button with it,
  // whatever `showHeader` says.
  const header = showHeader && payType && theme !== OACardThemes.RENT_PAID && (
    <Columns alignX="between" alignY="center">
      <Typography type="overline">
        {headerOverride ?? t(`${PAY_TYPE_TO_TRANSLATION_KEY_MAP[payType]}.header`)}
      </Typography>
      {(showHelpButtonOverride ?? shouldShowHelpButton) && (
        <IconButton
          Icon={QuestionMarkCircleSmallIcon}
          size="sm"
          hitSlop={spacing.spacing_100}
          accessibilityLabel="Help"
          testID="oa-card-help"
          onPress={handleHelpPress}
        />
      )}
    </Columns>
  );
  // Shared by the title and the subtitle, so a placeholder or markup tag works the same way in
  // either.
  const textProps = {
    ns: translationNamespace,
    values: translationOptions,
    components: bodyComponents,
  };

  // The remaining card props are spread last, so a color given by the caller wins over the
  // theme's.
  return (
    <Card color={surfaces[theme]} header={header} {...cardProps}>
      <Stack space={stacks.spacing_100}>
        <Columns space={stacks.spacing_100} alignY="center">
          <Column gap={stacks.spacing_25}>
            {titleKey ? (
              <Typography type="header.sm">
                <Trans {...textProps} i18nKey={titleKey} />
              </Typography>
            ) : null}
            {subtitleKey ? (
              <Typography type="body.md">
                <Trans {...textProps} i18nKey={subtitleKey} />
              </Typography>
            ) : null}
          </Column>
          {Icon && <Icon />}
        </Columns>
        {paymentMethodData && <PaymentMethodBody data={paymentMethodData} toastKey={toastKey} />}
        {onSwitchPaymentMethodPress && switchPaymentMethodLabelKey ? (
          <Columns alignX="between" alignY="center">
            <LinkButton
              size="smWithoutPadding"
              label={t(switchPaymentMethodLabelKey)}
              testID="switch-payment-method"
              onPress={onSwitchPaymentMethodPress}
            />
            <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
          </Columns>
        ) : null}
      </Stack>
    </Card>
  );
}
