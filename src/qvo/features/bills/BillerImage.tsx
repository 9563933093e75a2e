import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { SvgXml } from 'react-native-svg';

import {
  BillsElectricIcon,
  BillsGasIcon,
  BillsGenericLandingIcon,
  BillsGenericUtilityIcon,
  BillsInternetIcon,
  BillsMobileIcon,
  BillsWaterIcon,
  CheckCircleIcon,
  ExclamationCircleCriticalIcon,
  ExclamationCircleIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getLogger } from '@qvo/utils/logger';

import { BillerImageStatus } from './BillerImageStatus';
import { getPrimaryService, getServiceTypeCategory } from './getServiceTypeCategory';
import { useCachedSvg } from './useCachedSvg';

const logger = getLogger('billerImage');

const {
  colors: { tokens },
  spacing,
} = getTheme();

const fallbackIcons = new Map<string, Drawing>([
  ['mobile phone', BillsMobileIcon],
  ['internet', BillsInternetIcon],
  ['electric', BillsElectricIcon],
  ['gas', BillsGasIcon],
  ['water', BillsWaterIcon],
]);

const badges: Record<BillerImageStatus, { Icon: Drawing; color: string; size: number }> = {
  CONNECTED: { Icon: CheckCircleIcon, color: tokens['icon.success'], size: 24 },
  CONNECTION_LOST: { Icon: ExclamationCircleIcon, color: tokens['icon.critical'], size: 24 },
  PRE_SUSPENDED: { Icon: ExclamationCircleIcon, color: tokens['icon.warning'], size: 24 },
  SUSPENDED: { Icon: ExclamationCircleCriticalIcon, color: tokens['icon.critical'], size: 19 },
  BP_FAILED: { Icon: ExclamationCircleCriticalIcon, color: tokens['icon.critical'], size: 24 },
};

const styles = createStyleSheet(() => ({
  frame: { overflow: 'hidden' },
  dimmed: { opacity: 0.6 },
}));

const logUndrawable = (error: Error) => logger.warn(`Could not draw a logo: ${error.message}`);

interface Props {
  imageUrl?: string;
  size?: number;
  serviceType?: string;
  /** Adds a caption. */
  name?: string;
  status?: BillerImageStatus;
  variant?: 'default' | 'landing';
  testID?: string;
}

/** A biller's round logo, or an icon for its kind of service while there is no logo. */
export const BillerImage = memo(function BillerImage({
  imageUrl,
  size = spacing.spacing_300,
  serviceType,
  name,
  status,
  variant = 'default',
  testID,
}: Props) {
  const { t } = useTranslation('multiBill');
  const { svgContent, isLoading, hasError } = useCachedSvg({ uri: imageUrl });

  const FallbackIcon =
    variant === 'landing'
      ? BillsGenericLandingIcon
      : (fallbackIcons.get(getPrimaryService(serviceType)) ?? BillsGenericUtilityIcon);
  const fallback = <FallbackIcon width={size} height={size} testID="biller-image-fallback" />;
  const logo = imageUrl && !isLoading && !hasError ? svgContent : undefined;
  const badge = status && badges[status];

  return (
    <Stack space={spacing.stacks.spacing_50} align="center" testID={testID}>
      <Box>
        <Box radius="full" border="tokens.border.subdued" style={styles.frame}>
          <Box style={status === BillerImageStatus.CONNECTION_LOST && styles.dimmed}>
            {logo ? (
              <SvgXml
                xml={logo}
                width={size}
                height={size}
                fallback={fallback}
                onError={logUndrawable}
              />
            ) : (
              fallback
            )}
          </Box>
        </Box>
        {badge && (
          <FloatBox
            top={0}
            right={0}
            width={spacing.spacing_150}
            height={spacing.spacing_150}
            alignX="center"
            alignY="center"
            radius="full"
            border="tokens.border.subdued"
            background="tokens.background.lighter"
            testID={`biller-image-badge-${status}`}
          >
            <badge.Icon width={badge.size} height={badge.size} color={badge.color} />
          </FloatBox>
        )}
      </Box>
      {name ? (
        <Stack space={spacing.stacks.spacing_25}>
          <Typography type="button" weight="medium" align="center">
            {name}
          </Typography>
          {serviceType ? (
            <Typography type="body.md" color="tokens.text.subdued" align="center">
              {t(`serviceTypes.${getServiceTypeCategory(serviceType)}`)}
            </Typography>
          ) : null}
        </Stack>
      ) : null}
    </Stack>
  );
});
