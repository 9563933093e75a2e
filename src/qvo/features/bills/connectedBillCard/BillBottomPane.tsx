/*
 * Renders a translated message in a banner, with an optional action. The caller names the action
 * by its cta value, and useBottomPaneCta supplies the matching handler and label from the bill's
 * data. Without a cta both are undefined.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { NudgeBanner } from '@qvo/design-system/pickers/NudgeBanner';

import { getNeutralPaneLook } from '../hub/paneLook';
import {
  useBottomPaneCta,
  type ConnectedBillCardBottomPaneCta,
  type PaneBill,
} from './useBottomPaneCta';

/**
 * Limits callers to the banner's look; the press handler and the action label are set by the
 * component.
 */
type BannerProps = Pick<
  ComponentProps<typeof NudgeBanner>,
  | 'intent'
  | 'size'
  | 'nested'
  | 'graphic'
  | 'icon'
  | 'iconPosition'
  | 'backgroundColor'
  | 'paddingOverride'
>;

interface Props extends PaneBill, BannerProps {
  /** In the `connectedBillCard` namespace. */
  messageKey: string;
  translationOptions?: Record<string, unknown>;
  cta?: ConnectedBillCardBottomPaneCta;
  /** Shows a chevron instead of the action's label. */
  overrideCtaChevron?: boolean;
  subdued?: boolean;
}

/** The message under a connected bill's tile. */
export function BillBottomPane({
  messageKey,
  translationOptions,
  cta,
  billerAccountPublicId,
  billerName,
  billAmount,
  overrideCtaChevron = false,
  subdued = false,
  icon,
  iconPosition,
  backgroundColor = 'tokens.background.lighter',
  ...banner
}: Props) {
  const { t } = useTranslation('connectedBillCard');
  const { getCtaHandler, getCtaLabel } = useBottomPaneCta({
    billerAccountPublicId,
    billerName,
    billAmount,
  });
  // Without an intent the neutral look applies, together with the caller's icon and background.
  // With an intent those three props are left out and the banner styles itself. The remaining
  // banner props are spread last, so a given size or graphic overrides the neutral look.
  return (
    <NudgeBanner
      {...(!banner.intent && {
        ...getNeutralPaneLook(subdued),
        icon,
        iconPosition,
        backgroundColor,
      })}
      {...banner}
      onPress={getCtaHandler(cta)}
      ctaLabel={overrideCtaChevron ? undefined : getCtaLabel(cta)}
    >
      {t(messageKey, translationOptions ?? {})}
    </NudgeBanner>
  );
}
