/*
 * Draws a page header with a title, an optional second line and room for an icon on either side.
 * The texts come from the translations under the given key, filled with a biller name and service
 * type taken from the route or, failing that, from the loaded bill. It stands in for the stack's
 * own header, so it adds the top safe-area inset itself.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getServiceTypeCategory } from '@qvo/features/bills/getServiceTypeCategory';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';

const { spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  /** Of the texts under `bills` in `headers`. */
  i18nKey: string;
  /**
   * Both icon slots keep their width when empty, which holds the title in the center when only one
   * icon is given.
   */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** "primary" is on the dark background. */
  variant?: 'primary' | 'secondary';
}

/** A page title over a subdued line. A text in the route wins over the bill's own. */
export function BillerMultilineHeader({
  i18nKey,
  leftIcon,
  rightIcon,
  variant = 'secondary',
}: Props) {
  // The first namespace is the default, so `bills.` keys are found in `headers`, while the service
  // types need the `multiBill:` prefix.
  const { t } = useTranslation(['headers', 'multiBill']);
  const params = useTextParams();
  const { bill } = useMultiBillStatus(params.billerAccountPublicId);
  const insets = useSafeAreaInsets();

  // Keeps the service type blank until the route or the bill can supply it; otherwise the category
  // worked out from undefined would appear in the text.
  const isTypeKnown = Boolean(params.serviceType || bill);
  const category = getServiceTypeCategory(params.serviceType || bill?.serviceType);
  const values = {
    billerName: params.billerName || bill?.billerName || '',
    serviceType: isTypeKnown ? t(`multiBill:serviceTypes.${category}`) : '',
  };
  // The empty default makes a missing subtitle come back as "" instead of its key, and the line is
  // then left out.
  const subtitle = t(`bills.${i18nKey}.subtitle`, { ...values, defaultValue: '' });

  return (
    <Box
      background={variant === 'primary' ? 'tokens.background.dark' : 'tokens.background.lighter'}
      style={{ paddingTop: insets.top }}
    >
      <Columns space={stacks.spacing_50} paddingX={stacks.spacing_100} paddingY={stacks.spacing_75}>
        <Box width={spacing.spacing_300} alignX="left">
          {leftIcon}
        </Box>
        <Column alignY="center">
          <Typography type="page.title" align="center" numberOfLines={2}>
            {t(`bills.${i18nKey}.title`, values)}
          </Typography>
          {subtitle ? (
            <Typography type="label.sm" color="tokens.text.subdued" align="center">
              {subtitle}
            </Typography>
          ) : null}
        </Column>
        <Box width={spacing.spacing_300} alignX="right">
          {rightIcon}
        </Box>
      </Columns>
    </Box>
  );
}
