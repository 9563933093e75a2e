/*
 * Puts a titled header above the content it is given. When the header is pressable, a press logs
 * the click and then navigates to the payment methods screen; otherwise it is a plain title.
 */
import { Analytics } from '@varno/analytics';
import type { ReactNode } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { ChevronRightIcon } from '@qvo/assets/icons';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { colors, spacing } = getTheme();

interface Props {
  title?: string;
  /** The header opens the payment methods screen. */
  pressableHeader?: boolean;
  children?: ReactNode;
}

export function PaymentMethodsWrapper({
  title = 'Payment methods',
  pressableHeader,
  children,
}: Props) {
  const { logEvent } = useAnalytics();

  // Logging is not awaited, so navigation starts without waiting for it.
  const openPaymentMethods = () => {
    void logEvent(Analytics.Events.HOME_CLICKED, {
      object_name: ObjectType.PAYMENT_METHODS_SECTION,
    });
    router.navigate(Screens.PAYMENT_METHODS);
  };

  // The chevron and the press handler are spread in together, so the header can't look pressable
  // without being so. Spreading false or undefined adds no props, which leaves the plain header.
  return (
    <Stack space={spacing.stacks.spacing_50}>
      <ListItem
        variant="header"
        label={title}
        testID="payment-methods-header"
        {...(pressableHeader && {
          trailing: (
            <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
          ),
          onPress: openPaymentMethods,
        })}
      />
      {children}
    </Stack>
  );
}
