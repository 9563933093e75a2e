import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HomeEvent } from '@qvo/analytics/eventValues';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { CopyIconDusk, QuestionMarkCircleWhiteOutlineIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { ToastTriggerProps } from '@qvo/design-system/buttons/ContextualToast';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';

import PlaceholderDots from './PlaceholderDots';
import { VisibilityToggle } from './oaCard/VisibilityToggle';

const {
  colors,
  spacing,
  spacing: { stacks },
} = getTheme();

export type BankAccountField = 'routing' | 'account';

const homeLook = {
  box: { radius: 'lg', padding: stacks.spacing_100 },
  align: 'left',
  label: 'body.sm',
  number: 'number',
} as const;

const looks = {
  home: homeLook,
  orvaVozezare: { ...homeLook, box: { ...homeLook.box, marginTop: -stacks.spacing_50 } },
  onboarding: {
    box: { radius: 'xxxl', paddingY: stacks.spacing_150, paddingX: stacks.spacing_100 },
    align: 'center',
    label: 'label.sm',
    number: 'title.number',
  },
} as const;

// The same height for a number and its dots, so the card does not jump when toggled.
const styles = createStyleSheet(() => ({ number: { minHeight: spacing.spacing_150 } }));

interface Props extends ToastTriggerProps {
  routingNumber?: string;
  accountNumber?: string;
  /** Default `home`. */
  type?: keyof typeof looks;
  onCopy?: (field: BankAccountField) => void;
  /** Shows a help button on the `onboarding` type. */
  onHelpCTAClicked?: () => void;
  /** The caller logs its own event in `onCopy`. */
  customAnalyticsEvent?: boolean;
  /** Only the `home` type has the toggle. */
  hideToggleVisibility?: boolean;
  testID?: string;
}

/** The numbers of the bank account that the service provides, ready to be copied. */
export const BankAccountDetails = ({
  routingNumber = '',
  accountNumber = '',
  type = 'home',
  showToast,
  onCopy,
  onHelpCTAClicked,
  customAnalyticsEvent = false,
  hideToggleVisibility = false,
  testID,
}: Props) => {
  const { t } = useTranslation('oaCard');
  const { logEvent } = useAnalytics();
  const { payType } = useBillStatus();
  const [isShown, setIsShown] = useState(true);
  const look = looks[type];

  const logClick = (objectName: string) =>
    void logEvent(Analytics.Events.HOME_CLICKED, {
      object_name: objectName,
      integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
    });

  const handleToggleVisibility = () => {
    setIsShown(!isShown);
    logClick(HomeEvent.BALANCE_SECTION_TOGGLE);
  };

  const copy = async (field: BankAccountField, number: string) => {
    if (number) {
      if (!(await copyText(number))) return;
      void playSuccessHaptic();
      showToast?.();
    }
    onCopy?.(field);
    if (!customAnalyticsEvent) logClick(HomeEvent.BALANCE_SECTION_COPY);
  };

  const fields = [
    { field: 'routing', label: t('routingNumberLabel'), number: routingNumber },
    { field: 'account', label: t('accountNumberLabel'), number: accountNumber },
  ] as const;
  return (
    <Box
      {...look.box}
      width="100%"
      gap={stacks.spacing_25}
      alignX={look.align}
      background="tokens.surface.brand.darkest"
      testID={testID}
    >
      {fields.map(({ field, label, number }) => (
        <Box key={field} alignX={look.align}>
          <Typography type={look.label} color="tokens.text.onDark">
            {label}
          </Typography>
          {isShown ? (
            <Columns space={stacks.spacing_50} alignY="center" style={styles.number}>
              <SessionReplayMaskAll>
                <Typography type={look.number} color="tokens.text.onDark">
                  {number}
                </Typography>
              </SessionReplayMaskAll>
              <AnimatedPressable
                accessibilityRole="button"
                accessibilityLabel={label}
                hitSlop={spacing.spacing_75}
                onPress={() => void copy(field, number)}
                testID={`copy-${field}`}
              >
                <CopyIconDusk color={colors.tokens['icon.onDark']} />
              </AnimatedPressable>
            </Columns>
          ) : (
            <PlaceholderDots style={styles.number} />
          )}
        </Box>
      ))}
      {type === 'home' && !hideToggleVisibility && (
        <VisibilityToggle isShown={isShown} onPress={handleToggleVisibility} />
      )}
      {type === 'onboarding' && onHelpCTAClicked ? (
        <FloatBox top={spacing.spacing_100} right={spacing.spacing_100}>
          <AnimatedPressable
            accessibilityRole="button"
            hitSlop={spacing.spacing_75}
            accessibilityLabel={t('common:helpButtonLabel')}
            onPress={onHelpCTAClicked}
            testID="help-cta"
          >
            <QuestionMarkCircleWhiteOutlineIcon />
          </AnimatedPressable>
        </FloatBox>
      ) : null}
    </Box>
  );
};
