/*
 * Turns the remaining deposit and withdrawal counts into banners, and renders nothing while the
 * feature flag is off. When all the limits are used up, one combined warning replaces the separate
 * ones; otherwise each nudge decides in LimitBanner whether it has anything to show.
 */
import { useTranslation } from 'react-i18next';

import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useTransactionLimitIncreaseFF } from '@qvo/experimentation';
import { Trans } from '@qvo/locales/Trans';

import { NEAR_LIMIT } from './limitEvents';

interface LimitNudge {
  type: 'deposits' | 'withdrawals';
  limit?: number;
  remaining?: number;
}

/**
 * The second warning line takes the singular word, while the other texts take the plural type as
 * it is.
 */
const singular = { deposits: 'deposit', withdrawals: 'withdrawal' };

const markup = { normal: <Typography type="body.md" />, bold: <Typography type="body.md.bold" /> };

export function DepositWithdrawalLimitNudges({ nudges }: { nudges: LimitNudge[] }) {
  const { isTransactionLimitIncreaseEnabled } = useTransactionLimitIncreaseFF();
  if (!isTransactionLimitIncreaseEnabled) return null;

  // The length check matters because every() is true for an empty list, and because a single
  // exhausted limit should get its own banner.
  if (nudges.length > 1 && nudges.every(({ remaining }) => remaining === 0)) {
    return (
      <NudgeBanner intent={NudgeBannerIntent.WARNING}>
        <Typography type="body.md.bold">
          <Trans
            ns="depositWithdrawalLimits"
            i18nKey="maxDepositWithdrawalsReached"
            components={markup}
          />
        </Typography>
      </NudgeBanner>
    );
  }
  return nudges.map((nudge) => <LimitBanner key={nudge.type} {...nudge} />);
}

function LimitBanner({ type, limit, remaining }: LimitNudge) {
  const { t } = useTranslation('depositWithdrawalLimits');
  // Unknown counts show nothing, so no banner appears before both numbers are there.
  if (typeof limit !== 'number' || typeof remaining !== 'number' || remaining > NEAR_LIMIT)
    return null;

  // Exactly 0 remaining gives the warning, and other counts up to NEAR_LIMIT give the tip below.
  if (remaining === 0) {
    return (
      <NudgeBanner intent={NudgeBannerIntent.WARNING}>
        <Typography type="body.md.bold">{t('limit.message1', { limit, type })}</Typography>
        <Typography type="body.md">{t('limit.message2', { type: singular[type] })}</Typography>
      </NudgeBanner>
    );
  }
  return (
    <NudgeBanner intent={NudgeBannerIntent.TIP} graphic={NudgeBannerGraphic.NONE}>
      <Typography type="body.md">
        <Trans
          t={t}
          i18nKey="nearLimit"
          values={{ current: remaining, limit, type }}
          components={markup}
        />
      </Typography>
    </NudgeBanner>
  );
}
