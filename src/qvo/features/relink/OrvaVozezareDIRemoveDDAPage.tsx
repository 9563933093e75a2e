/*
 * Presents the benefits of the new way to pay as a list of bullets with a single button. Pressing
 * it logs the event, stores a flag for the home notice and opens the closing modal on top of the
 * page. The relink step is completed by that modal, not here.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CheckCircleIcon, SparkleBillImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { DescriptionCard } from '@qvo/features/rentPortal/CardDescriptionBullet';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { PropertyUpdatedModal } from './PropertyUpdatedModal';

const { RelinkOrvaVozezareDiRemoveDdaProceedButtonClickedAnalyticsEvent } =
  AnalyticsV2.RelinkBillConnectEvents;
/**
 * The theme is read once when the module loads, which lets toBullet live outside the component.
 */
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The shape expected of each entry in the translated list. The cast below checks nothing at run
 * time, so the translation files have to match it.
 */
interface Benefit {
  header: string;
  body: string;
}

const toBullet = ({ header, body }: Benefit) => ({
  leftIcon: CheckCircleIcon,
  iconColor: colors.tokens['icon.brand'],
  contents: (
    <>
      <Typography type="header.sm">{header}</Typography>
      <Typography color="tokens.text.subdued">{body}</Typography>
    </>
  ),
});

/** For a renter who used to pay in a portal and whose new property is paid directly. */
export function OrvaVozezareDIRemoveDDAPage() {
  const { t } = useTranslation('relinkOAToDI');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Only the setter is needed, because this page writes the flag and does not read it. The value
  // is the text 'true' or 'false', not a boolean.
  const [, setShowsHomeNotice] = usePersistentState({
    key: PersistKey.RELINK_REMOVE_DDA,
    defaultValue: 'false',
  });
  // returnObjects makes i18next return the list itself; the map call in the markup depends on
  // getting an array.
  const benefits = t('descriptionBullets', { returnObjects: true }) as Benefit[];

  // Neither the event nor the write is awaited, so the modal opens at once. The flag is therefore
  // set on this press, before the modal's button completes the step.
  const proceed = () => {
    void logEvent(RelinkOrvaVozezareDiRemoveDdaProceedButtonClickedAnalyticsEvent());
    void setShowsHomeNotice('true');
    openModal();
  };

  return (
    <>
      <Page backgroundColor="brand">
        <Page.Content>
          <Stack space={stacks.spacing_150}>
            <Stack space={stacks.spacing_100} align="center">
              <SparkleBillImage />
              <Typography type="hero.lg" weight="bold" align="center">
                {t('title')}
              </Typography>
            </Stack>
            <DescriptionCard bullets={benefits.map(toBullet)} />
          </Stack>
        </Page.Content>
        <Page.Footer backgroundColor="brand">
          <Button
            label={t('proceedCTA')}
            onPress={proceed}
            testID="orva-anywhere-di-remove-dda-proceed-button"
          />
        </Page.Footer>
      </Page>
      <PropertyUpdatedModal ref={modalRef} closeModal={closeModal} />
    </>
  );
}
