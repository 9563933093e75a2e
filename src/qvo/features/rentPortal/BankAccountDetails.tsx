/*
 * Renders a routing and an account number with a copy button beside each, in one of two looks. A
 * press runs through `copy`, which writes to the clipboard, gives haptic and toast feedback, tells
 * the caller and then logs an event. The caller can take over the logging or add a help button.
 * Both numbers are masked in session replays.
 */
import { Analytics } from '@varno/analytics';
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
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { playSuccessHaptic } from '@qvo/services/haptics/haptics';

import { toIntegrationType } from './integrationType';

const {
  spacing,
  spacing: { stacks },
} = getTheme();

export type BankAccountField = 'routing' | 'account';

/**
 * The keys are the allowed values of the `type` prop, so adding a look here is enough to offer it.
 * `as const` keeps values such as 'lg' and 'center' as literal types, which the layout props can
 * check.
 */
const looks = {
  home: {
    box: { radius: 'lg', padding: stacks.spacing_100 },
    align: 'left',
    label: 'body.sm',
    number: 'number',
  },
  onboarding: {
    box: { radius: 'xxxl', paddingY: stacks.spacing_150, paddingX: stacks.spacing_100 },
    align: 'center',
    label: 'label.sm',
    number: 'title.number',
  },
} as const;

interface Props extends ToastTriggerProps {
  routingNumber?: string;
  accountNumber?: string;
  /** Default `home`. */
  type?: keyof typeof looks;
  onCopy?: (field: BankAccountField) => void;
  /** Shows a help button. */
  onHelpCTAClicked?: () => void;
  /** The caller logs its own event in `onCopy`. */
  customAnalyticsEvent?: boolean;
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
  testID,
}: Props) => {
  const { t } = useTranslation('oaCard');
  const { logEvent } = useAnalytics();
  const { payType } = useBillStatus();
  const look = looks[type];

  // A missing number skips the clipboard, the haptic and the toast, yet the press is still
  // reported and logged. If copyText reports failure, everything stops, so nobody is told that a
  // number was copied when it was not.
  const copy = async (field: BankAccountField, number: string) => {
    if (number) {
      if (!(await copyText(number))) return;
      void playSuccessHaptic();
      showToast?.();
    }
    // Called after showToast with no await in between, so a caller can still choose the toast's
    // text here.
    onCopy?.(field);
    // Stops only the shared event; onCopy has already run, and that is where such a caller logs
    // its own.
    if (customAnalyticsEvent) return;
    void logEvent(Analytics.Events.HOME_CLICKED, {
      object_name: HomeEvent.BALANCE_SECTION_COPY,
      integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
    });
  };

  // `as const` keeps `field` as 'routing' or 'account' instead of string, as `copy` requires. It
  // also forms the test IDs, copy-routing and copy-account.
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
          <Columns space={stacks.spacing_50} alignY="center">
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
              <CopyIconDusk />
            </AnimatedPressable>
          </Columns>
        </Box>
      ))}
      {onHelpCTAClicked ? (
        <FloatBox top={spacing.spacing_100} right={spacing.spacing_100}>
          <AnimatedPressable
            accessibilityRole="button"
            hitSlop={spacing.spacing_75}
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
