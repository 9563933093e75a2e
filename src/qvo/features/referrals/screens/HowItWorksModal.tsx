/*
 * Shows a bottom sheet that lists the steps of the referral program, with one button to dismiss it
 * and a link to the questions page. The parent owns the sheet: it opens it through the ref and
 * supplies closeModal, which both buttons call. The list comes from the translations, so its
 * length is not fixed here.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

const { ReferralsFaqLinkClickedAnalyticsEvent } = AnalyticsV2.ReferralsEvents;
const { stacks } = getTheme().spacing;

interface Props {
  ref: Ref<ModalHandle>;
  closeModal: () => void;
}

export function HowItWorksModal({ ref, closeModal }: Props) {
  const { t } = useTranslation('referrals');
  const { logEvent } = useAnalytics();
  // With returnObjects, t gives back the whole array instead of one string. The cast is not
  // checked at run time, so each language must hold an array here or the map below fails. The
  // texts also serve as keys and so must differ from one another.
  const items = t('howItWorksItems', { returnObjects: true }) as string[];

  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="how-it-works-modal"
      title={t('howItWorksModalHeader')}
      body={
        <Stack space={stacks.spacing_75}>
          {items.map((text, index) => (
            <ListItem key={text} text={text} align="top" testID={`how-it-works-${index}`} />
          ))}
        </Stack>
      }
      primaryButtonText={t('howItWorksCta')}
      onPrimaryPress={() => {
        // Logging is not awaited, so the sheet closes without waiting for it.
        void logEvent(Analytics.Events.REFERRALS_HOW_IT_WORKS_MODAL_CTA_CLICKED);
        closeModal();
      }}
      secondaryButtonText={t('howItWorksReferralsFaqCta')}
      secondaryButtonAsLink
      onSecondaryPress={() => {
        void logEvent(ReferralsFaqLinkClickedAnalyticsEvent());
        openUrl(OrvaLink.REFERRALS_FAQ);
        closeModal();
      }}
    />
  );
}
