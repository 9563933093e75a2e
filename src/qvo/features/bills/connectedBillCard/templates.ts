/*
 * Holds the tables that decide what a connected bill's tile and the pane below it show. Each entry
 * pairs a condition with display data, and the hooks in useCardTemplates match a bill against them
 * and resolve the functions. Both tables currently react to the same condition, a bill that is not
 * available yet. For other bills nothing matches, and the hooks fall back to their defaults.
 */
import type { ComponentProps } from 'react';

import { ClockOutlineIcon, type Drawing } from '@qvo/assets/icons';
import type { NudgeBanner } from '@qvo/design-system/pickers/NudgeBanner';
import type { Theme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import type { Template, TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { ConnectedBillCardBottomPaneCta } from './useBottomPaneCta';

/**
 * What a caller must supply; the hooks add the day count and the colours themselves.
 */
export interface BillCardInputs {
  bill: MultiBillStatus & { imageUrl?: string };
  previousBalanceCents?: number | null;
  previousPaidDate?: string;
  onboardingStatus?: ResponseOf<'getBillOnboardingStatuses'>[number];
}

/**
 * The pane is matched without the onboarding status, so its conditions cannot depend on it.
 */
type PaneContext = Omit<BillCardInputs, 'onboardingStatus'> & { daysUntilDue?: number };
type CardContext = BillCardInputs & PaneContext & { colors: Theme['colors']['tokens'] };

/**
 * Fields typed as functions receive the full context and are called only after a match. The others
 * are passed on as they are.
 */
interface CardTemplate extends Template<CardContext> {
  namespace: 'connectedBillCard';
  subheader?: { key: string; icon?: Drawing; muted?: boolean };
  hideBalance?: boolean;
  /**
   * A function, unlike hideBalance, so an entry can decide from the bill's data.
   */
  mutedBalance?: (context: CardContext) => boolean;
  /** `key` is a key below `pillStatus`. */
  pillData?: (context: CardContext) => { key: string; backgroundColor: string; color: ColorPath };
  /** Shows a loading bar instead of the subheader, the balance and the chevron. */
  isLoading?: boolean;
  /**
   * Takes the context, which useConnectedBillCardTemplate binds so that the component can call it
   * without arguments.
   */
  onSecondaryCtaPress?: (context: CardContext) => void;
  secondaryCtaLabel?: string;
  /** Default true. */
  pressable?: boolean;
  hideChevron?: boolean;
}

interface PaneTemplate
  extends
    Template<PaneContext>,
    Pick<ComponentProps<typeof NudgeBanner>, 'backgroundColor' | 'graphic'> {
  namespace: 'connectedBillCard';
  /**
   * Translation key of the message, within the namespace above.
   */
  key: string;
  cta?: ConnectedBillCardBottomPaneCta;
  /** Shows a chevron instead of the action's label. */
  overrideCtaChevron?: boolean;
}

/**
 * Shared by both tables so that the tile and the pane switch together.
 */
const hasNotPosted = ({ bill }: PaneContext) =>
  bill.billStatusGeneral === MultiBillStatusBillStatusGeneral.NOT_AVAILABLE;

export const connectedBillCardTemplates: TemplateTable<CardTemplate> = {
  NO_BILL_DATA: {
    matches: hasNotPosted,
    namespace: 'connectedBillCard',
    subheader: { key: 'subheader.noBillData', icon: ClockOutlineIcon, muted: true },
    hideBalance: true,
    hideChevron: true,
  },
};

export const bottomPaneTemplates: TemplateTable<PaneTemplate> = {
  NO_BILL_DATA: {
    matches: hasNotPosted,
    namespace: 'connectedBillCard',
    key: 'bottomPane.noBillData',
    backgroundColor: 'tokens.surface.subdued',
  },
};
