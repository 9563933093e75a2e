/*
 * Lays out a card of labelled rows describing the bank account, with each row drawn by the Detail
 * component at the bottom. The holder's name comes from the account's customer and the bank name
 * from the financial partners hook; the account type, address, phone and email are translated
 * texts. The holder, type and bank rows are wrapped whole in SessionReplayMaskAll, so label and
 * value are covered together.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';

const { stacks } = getTheme().spacing;

/** Further details of the bank account that a portal may ask for. */
export function AccountDetailsPage() {
  const { t } = useTranslation('account');
  const { customer } = useAccount();
  const { displayBankName } = useFinancialPartners();

  // Filtering drops a missing or empty part before joining, so a first name "Ana" without a last
  // name gives "Ana" with no trailing space, and no customer at all gives an empty string instead
  // of "undefined undefined".
  const holder = [customer?.firstName, customer?.lastName].filter(Boolean).join(' ');
  return (
    <Page>
      <Page.Content>
        <Card gap={stacks.spacing_100} testID="more-account-details-card">
          <Typography testID="account-details-headline">{t('moreAccountDetailsBody')}</Typography>
          <Stack space={stacks.spacing_75} divider={<Divider />}>
            <SessionReplayMaskAll>
              <Detail label={t('accountHolderLabel')} value={holder} />
            </SessionReplayMaskAll>
            <SessionReplayMaskAll>
              <Detail label={t('accountTypeLabel')} value={t('checkingLabel')} />
            </SessionReplayMaskAll>
            <SessionReplayMaskAll>
              <Stack space={stacks.spacing_50}>
                <Detail label={t('bankLabel')} value={displayBankName} />
                <NudgeBanner intent={NudgeBannerIntent.TIP} testID="bank-tip-banner">
                  {t('bankTipBanner', { bankName: displayBankName })}
                </NudgeBanner>
              </Stack>
            </SessionReplayMaskAll>
            <Detail label={t('addressLabel')} value={t('address')} />
            <Detail label={t('phoneLabel')} value={t('phoneNumber')} />
            <Detail label={t('emailLabel')} value={t('emailAddress')} />
          </Stack>
        </Card>
      </Page.Content>
    </Page>
  );
}

/**
 * Declared after the page that uses it, which works because the page reads it while rendering,
 * once the module has finished loading.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <Stack space={stacks.spacing_25}>
    <Typography type="label.sm" color="tokens.text.subdued">
      {label}
    </Typography>
    <Typography>{value}</Typography>
  </Stack>
);
