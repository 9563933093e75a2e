/*
 * Draws the card that offers the routing and account numbers for copying and, when expanded, the
 * steps for using them in the portal. The parent controls the expanded state; only the additional
 * details keep their own open state here. Props the card doesn't use itself travel down to the
 * instructions, and from there to the account holder details. Taps go up through callbacks, so
 * copying, navigation and logging all happen in the parent.
 */
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import type { Drawing } from '@qvo/assets/icons';
import {
  CheckCircleOutlineIcon,
  ChevronDownIcon,
  ChevronUpIcon,
  CopyIcon,
  MinusIcon,
  PlusIcon,
} from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { AccountHolderDetails, type AccountHolderProps } from './AccountHolderDetails';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

const styles = createStyleSheet(({ spacing }) => ({
  // Shrinks to fit the screen, then scrolls.
  card: { flexShrink: 1, margin: spacing.spacing_50 },
}));

/**
 * Shared by the card, the title row and the instructions. AccountHolderDetails uses the same
 * namespace but spells it out, so a rename has to reach that file too.
 */
const tNamespace = 'oaPortalInstructionsOverlay';

/**
 * Includes the account holder props because they only pass through. A field added there reaches
 * AccountHolderDetails without being named in between, unless a component on the way takes it out.
 */
interface OverlayProps extends AccountHolderProps {
  /**
   * An empty string still renders the chip, with its label and no number.
   */
  routingNumber: string;
  accountNumber: string;
  onCopyRouting: () => void;
  onCopyAccount: () => void;
  /**
   * Controlled by the parent: a tap on the title row only calls onExpandOrCollapse, and the card
   * changes when the new value comes back.
   */
  isExpanded: boolean;
  onExpandOrCollapse: () => void;
  /**
   * Gets the state after the tap, so true means the details have just opened.
   */
  onAdditionalDetailsToggle: (areOpen: boolean) => void;
  goToHomePage: () => void;
  /**
   * Sits on the dark brand surface in the title row, so it needs a light drawing; the portal page
   * passes the white logo.
   */
  LogoComponent: Drawing;
  testID: string;
}

/**
 * The rest object holds customerDetails, displayBankName, onAdditionalDetailsToggle and
 * goToHomePage. Where it is spread below, isShown and testID come later and would win over fields
 * of the same name.
 */
export const OAPortalInstructionsOverlay = ({
  routingNumber,
  accountNumber,
  onCopyRouting,
  onCopyAccount,
  isExpanded,
  onExpandOrCollapse,
  LogoComponent,
  testID,
  ...instructions
}: OverlayProps) => {
  const { t } = useTranslation(tNamespace);
  // The title row and the chips are inside the scroll view too, so on a small screen they scroll
  // away with the steps instead of staying pinned.
  return (
    <Surface radius="xxxl" elevation="raised" clipped style={styles.card} testID={testID}>
      <ScrollView testID={`${testID}-content`}>
        <Stack space={stacks.spacing_75} padding={stacks.spacing_100}>
          <AnimatedPressable
            accessibilityRole="button"
            accessibilityState={{ expanded: isExpanded }}
            onPress={onExpandOrCollapse}
            testID={`${testID}-${isExpanded ? 'expand' : 'collapse'}-row-button`}
          >
            <TitleRow
              isExpanded={isExpanded}
              logo={<LogoComponent width={26} height={12} testID={`${testID}-orva-logo`} />}
            />
          </AnimatedPressable>
          <Columns space={stacks.spacing_50}>
            <CopyChip
              label={t('routing')}
              number={routingNumber}
              onPress={onCopyRouting}
              testID={`${testID}-copy-routing`}
            />
            <CopyChip
              label={t('account')}
              number={accountNumber}
              onPress={onCopyAccount}
              testID={`${testID}-copy-account`}
            />
          </Columns>
          <Instructions {...instructions} isShown={isExpanded} testID={testID} />
        </Stack>
      </ScrollView>
    </Surface>
  );
};

/**
 * Collapsed, the title is a small label above the hint to tap for more. Expanded, the hint is gone
 * and the title takes its bold style.
 */
const TitleRow = ({ isExpanded, logo }: { isExpanded: boolean; logo: ReactNode }) => {
  const { t } = useTranslation(tNamespace);
  // Points the way the card will move on the next tap: down to collapse, up to expand.
  const Chevron = isExpanded ? ChevronDownIcon : ChevronUpIcon;
  return (
    <Columns space={stacks.spacing_75} alignY="center">
      <Column sizing="content">
        <Surface variant="brand-dark" radius="md" padding={stacks.spacing_50}>
          {logo}
        </Surface>
      </Column>
      <Column>
        {isExpanded ? (
          <Typography type="body.bold">{t('overlayTitle')}</Typography>
        ) : (
          <>
            <Typography type="label.sm" color="tokens.text.subdued">
              {t('overlayTitle')}
            </Typography>
            <Typography type="body.bold">{t('tapForMore')}</Typography>
          </>
        )}
      </Column>
      <Column sizing="content">
        <Chevron width={24} height={24} />
      </Column>
    </Columns>
  );
};

interface CopyChipProps {
  label: string;
  /**
   * A string, not a number, because leading zeros count: 021 would turn into 21.
   */
  number: string;
  /**
   * Gets no argument, so the parent has to pair each callback with its number.
   */
  onPress: () => void;
  testID: string;
}

/**
 * The whole chip is the button, and the icon has no press handler of its own. The mask covers just
 * the number, so the label stays readable in a session replay.
 */
const CopyChip = ({ label, number, onPress, testID }: CopyChipProps) => (
  <Column>
    <AnimatedPressable accessibilityRole="button" onPress={onPress} testID={testID}>
      <Surface
        variant="brand"
        radius="full"
        paddingX={stacks.spacing_75}
        paddingY={stacks.spacing_50}
      >
        <Columns space={stacks.spacing_25} alignX="center" alignY="center">
          <Stack sizing="content">
            <Typography type="label.sm">{label}</Typography>
            <SessionReplayMaskAll>
              <Typography type="label.sm.bold">{number}</Typography>
            </SessionReplayMaskAll>
          </Stack>
          <CopyIcon width={16} height={16} />
        </Columns>
      </Surface>
    </AnimatedPressable>
  </Column>
);

interface InstructionsProps extends AccountHolderProps {
  /**
   * False hides the output but keeps the component mounted.
   */
  isShown: boolean;
  onAdditionalDetailsToggle: (areOpen: boolean) => void;
  goToHomePage: () => void;
  testID: string;
}

/**
 * After the four named props, accountHolder is left with customerDetails and displayBankName,
 * exactly what AccountHolderDetails takes.
 */
const Instructions = ({
  isShown,
  onAdditionalDetailsToggle,
  goToHomePage,
  testID,
  ...accountHolder
}: InstructionsProps) => {
  const { t } = useTranslation(tNamespace);
  // Survives collapsing the card.
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);
  // Both calls use the value from this render, since the setter doesn't change the variable right
  // away. Starting from false, the state and the callback both get true.
  const toggleDetails = () => {
    setAreDetailsOpen(!areDetailsOpen);
    onAdditionalDetailsToggle(!areDetailsOpen);
  };

  // Must come after the hooks. Returning null here, instead of leaving the component out of the
  // collapsed card, is what preserves areDetailsOpen; a remount would reset it to closed.
  if (!isShown) return null;
  // The text link and the round button share one handler, so either opens the details and each tap
  // is reported once. The details themselves are mounted only while open.
  return (
    <>
      <Step label={t('step1Label')} description={t('step1Description')} />
      <Step label={t('step2Label')} description={t('step2Description')}>
        <Columns alignX="between" alignY="center">
          <LinkText type="body.md.hyperlink" onPress={toggleDetails}>
            {t('additionalDetails')}
          </LinkText>
          <CircleIconButton
            icon={areDetailsOpen ? MinusIcon : PlusIcon}
            size={24}
            iconSize={16}
            accessibilityLabel={t('additionalDetails')}
            onPress={toggleDetails}
            testID={`${testID}-additional-details-${areDetailsOpen ? 'open' : 'closed'}`}
          />
        </Columns>
        {areDetailsOpen ? <AccountHolderDetails {...accountHolder} /> : null}
      </Step>
      <Step label={t('step3Label')} description={t('step3Description')} />
      <Surface variant="subdued" padding={stacks.spacing_75}>
        <Columns space={stacks.spacing_50} alignY="center">
          <CheckCircleOutlineIcon width={24} height={24} color={tokens['icon.brand']} />
          <Column>
            <Typography type="body.md.bold">{t('allDone')}</Typography>
            <Typography type="body.md">
              {t('managePayments')}
              <LinkText inline type="body.md.hyperlink" onPress={goToHomePage}>
                {t('managePaymentsLink')}
              </LinkText>
            </Typography>
          </Column>
        </Columns>
      </Surface>
    </>
  );
};

interface StepProps {
  label: string;
  description: string;
  /**
   * Placed under the description. Here only the second step has any, for the additional details.
   */
  children?: ReactNode;
}

/**
 * Each step brings the divider above it, so the first one also separates the steps from the chips.
 * The fragment adds no view of its own, which leaves the divider and the text as separate items in
 * the card's layout.
 */
const Step = ({ label, description, children }: StepProps) => (
  <>
    <Divider />
    <Stack space={stacks.spacing_50}>
      <Typography type="label.sm" color="tokens.text.subdued">
        {label}
      </Typography>
      <Typography type="body.md">{description}</Typography>
      {children}
    </Stack>
  </>
);
