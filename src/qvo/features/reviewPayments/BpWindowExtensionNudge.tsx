/*
 * Shows an info banner with a translated text, but only if `show` is true and both `time` and
 * `date` are non-empty; a missing date hides it.
 */
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';

interface BpWindowExtensionNudgeProps {
  show?: boolean;
  time?: string;
  date?: string;
}

export function BpWindowExtensionNudge({ show = false, time, date }: BpWindowExtensionNudgeProps) {
  const { t } = useTranslation('extendedBpWindow');
  if (!show || !time || !date) return null;
  return (
    <NudgeBanner intent={NudgeBannerIntent.INFO} testID="bp-window-extension-nudge">
      {t('nudgeBody')}
    </NudgeBanner>
  );
}
