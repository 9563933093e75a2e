/*
 * Shows the connection disclosure and links to the agreements, and asks for a ticked checkbox
 * before continuing. useBillConnectTerms supplies the agreements and accepts them; a false result
 * or an error keeps the user here, while success leads to the login screen with the route's
 * parameters. The press goes through run, whose busy flag drives the button's loading state.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SparkleImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { getLogger } from '@qvo/utils/logger';

import { Bullet } from '../Bullet';
import { useBillConnectTerms } from './useBillConnectTerms';

const { CcTermsClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;
const { stacks } = getTheme().spacing;

const logger = getLogger('bill-connect-terms');

/**
 * The element has no text of its own because Trans fills it with the words between the matching
 * tags. Until the agreement is there a press does nothing, as the optional call is skipped.
 */
const toLink = (agreement?: AgreementContent) => (
  <LinkText inline type="body.md" onPress={() => agreement?.onPress()} />
);

/** The user accepts the bills terms before the app logs in to the biller's site. */
export function BillConnectTermsScreen() {
  const { t } = useTranslation('billConnectTerms');
  const { billerAccountPublicId, billerName, billerId, aggregateId } = useTextParams();
  const terms = useBillConnectTerms();
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const navigateWhenFocused = useNavigateWhenFocused();
  const { isBusy, run } = useBusyUntilAway();
  // Kept only in this component, so a fresh mount starts unticked with the button disabled.
  const [selected, setSelected] = useState(false);

  const logClick = (object_name: string) =>
    void logEvent(CcTermsClickedAnalyticsEvent({ object_name, provider_name: billerName }));

  const toggle = () => {
    // Only ticking is logged: tick, untick and tick again gives two events.
    if (!selected) logClick('terms_accepted');
    setSelected(!selected);
  };

  const handleContinue = async () => {
    // Logged before acceptance, so attempts that fail or are held back count too.
    logClick(ObjectType.CONTINUE);
    try {
      // false is not an error: the agreements had yet to be shown, so the screen stays without an
      // error modal and the user can press again.
      if (!(await terms.handleContinue())) return false;
    } catch (error) {
      logger.error('Failed to accept agreements', undefined, error);
      openErrorModal();
      return false;
    }
    // Reached only after acceptance has succeeded, so this handler does not open the login screen
    // before that.
    navigateWhenFocused(() =>
      router.push({
        pathname: Screens.BILL_CONNECT_WHITE_LABEL_LOGIN,
        params: { billerAccountPublicId, billerName, billerId, aggregateId },
      }),
    );
    return true;
  };

  // The names must match the tags in the translations. Both Trans elements share this map, so a
  // link acts the same in the description and beside the checkbox.
  const links = {
    orvaBillsLink: toLink(terms.orvaBillsAgreement),
    orvaBillsAutopayAuthorizationLink: toLink(terms.orvaBillsAutopayAuthorization),
    userAgreementLink: toLink(terms.userAgreement),
  };
  // The checkbox's accessibility label is the translation shown beside it with the tags stripped,
  // so a screen reader gets plain words. Continue stays disabled while the terms load, even if the
  // box is ticked.
  return (
    <Page backgroundColor="lighter" testID="bill-connect-terms-screen">
      <Page.Content gap={stacks.spacing_150}>
        <Box alignX="center">
          <SparkleImage width={345} height={120} />
        </Box>
        <Stack space={stacks.spacing_50}>
          <Typography type="body.bold">{t('connectionDisclosure.title')}</Typography>
          {['item1', 'item2', 'item3'].map((item) => (
            <Bullet key={item}>{t(`connectionDisclosure.${item}`)}</Bullet>
          ))}
        </Stack>
        <Stack space={stacks.spacing_50}>
          <Typography type="body.bold">{t('termsAndConditions.title')}</Typography>
          <Typography>
            <Trans t={t} i18nKey="termsAndConditions.description" components={links} />
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_100}>
        <Columns space={stacks.spacing_50}>
          <StatelessCheckbox
            selected={selected}
            onPress={toggle}
            accessibilityLabel={t('agreeCheckbox').replace(/<.*?>/g, '')}
            testID="agree-checkbox"
          />
          <Column>
            <Typography type="body.md">
              <Trans t={t} i18nKey="agreeCheckbox" components={links} />
            </Typography>
          </Column>
        </Columns>
        <Button
          label={t('continueButton')}
          disabled={!selected || terms.isLoading}
          loading={isBusy}
          onPress={() => void run(handleContinue)}
          testID="continue-button"
        />
      </Page.Footer>
    </Page>
  );
}
