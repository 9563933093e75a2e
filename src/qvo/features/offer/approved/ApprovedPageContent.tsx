/*
 * Lays out the approval with a badge, a heading, two payment cards, a summary sentence and a
 * continue button. It loads nothing: amounts arrive as props, in ready text for the sentences and
 * in cents for the cards. The second payment's text also serves as the credit line, both under the
 * heading and in LineOfCreditModal, which the inline link opens through a shared modal ref. The
 * P2P flags change only the heading and the button label.
 */
import { useTranslation } from 'react-i18next';

import { CheckBadgeIcon, FirstPaymentStatusIcon, SecondPaymentStatusIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { PaymentScheduleCard } from '@qvo/design-system/cards/PaymentScheduleCard';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

import { LineOfCreditModal } from './LineOfCreditModal';

/**
 * Used for both width and height, which keeps the badge square.
 */
const BADGE_SIZE = 40;
/**
 * Read once when the module loads, not on each render.
 */
const { stacks } = getTheme().spacing;

/**
 * Each payment comes in two forms that must describe the same amount. ApprovedPage derives both
 * from one figure: the text without cents for the sentences, and the raw cents that the cards
 * format in full.
 */
interface ApprovedPageContentProps {
  p2pReminder?: boolean;
  /**
   * Has an effect only while p2pReminder is false.
   */
  isP2P: boolean;
  firstPaymentAmount: string;
  secondPaymentAmount: string;
  /** In cents, as are the next two. */
  rentAmount?: number;
  firstPaymentAmountCents?: number;
  secondPaymentAmountCents?: number;
  /**
   * Reaches just the two payment cards; the sentences around them do not wait for it. ApprovedPage
   * leaves it out because it renders this page after its own reads are done.
   */
  paymentsIsLoading?: boolean;
  onContinue: () => void;
}

/** The approved page without fees. */
export function ApprovedPageContent({
  p2pReminder = false,
  isP2P,
  firstPaymentAmount,
  secondPaymentAmount,
  rentAmount,
  firstPaymentAmountCents,
  secondPaymentAmountCents,
  paymentsIsLoading,
  onContinue,
}: ApprovedPageContentProps) {
  const { t } = useTranslation('approved');
  // One ref ties the link to the sheet: openModal serves the link, and closeModal is handed to the
  // sheet for its button.
  const { modalRef, openModal, closeModal } = useModalRef();
  // Picks the button label. When true, the context makes i18next look for the P2P form of the cta
  // key; when false, the context is undefined and the plain key is used. A reminder for a P2P
  // renter therefore gets the plain label.
  const isInviting = isP2P && !p2pReminder;

  // The secondPaymentAmount string fills three places: the credit line under the heading, the
  // credit line in the sheet and the second payment in the bottom sentence. A change to its format
  // shows in all of them.
  return (
    <Page backgroundColor="brand">
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_100} align="center">
            <CheckBadgeIcon width={BADGE_SIZE} height={BADGE_SIZE} />
            {p2pReminder && (
              <Typography type="header.sm" color="tokens.text.link">
                {t('iconHeading')}
              </Typography>
            )}
            <Typography type={p2pReminder ? 'hero.md' : 'hero.lg'} align="center">
              {t('header')}
            </Typography>
            <Typography align="center">
              {t('headerSubtext', { creditLineAmount: secondPaymentAmount })}
              <LinkText inline onPress={openModal} testID="line-of-credit-learn-more-button">
                {t('learnMore')}
              </LinkText>
            </Typography>
          </Stack>
          <Surface radius="xxxl" padding={stacks.spacing_50}>
            <Box paddingX={stacks.spacing_100} paddingTop={stacks.spacing_50}>
              <Typography type="header.sm">{t('paymentCardHeader')}</Typography>
            </Box>
            <PaymentScheduleCard
              testID="approved-first-payment"
              icon={<FirstPaymentStatusIcon />}
              paymentStatusLabel={t('firstPaymentLabel')}
              paymentAmount={formatDollarAmount(firstPaymentAmountCents)}
              isLoading={paymentsIsLoading}
            />
            <PaymentScheduleCard
              testID="approved-second-payment"
              icon={<SecondPaymentStatusIcon />}
              paymentStatusLabel={t('secondPaymentLabel')}
              paymentAmount={formatDollarAmount(secondPaymentAmountCents)}
              isLoading={paymentsIsLoading}
            />
          </Surface>
          <Typography align="center">
            {t('bottomText', {
              rentAmount: formatDollarAmount(rentAmount, { showCents: false }),
              firstPayment: firstPaymentAmount,
              secondPayment: secondPaymentAmount,
            })}
          </Typography>
        </Stack>
        <LineOfCreditModal
          ref={modalRef}
          closeModal={closeModal}
          creditLine={secondPaymentAmount}
        />
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          testID="approved-cta"
          label={t('cta', { context: isInviting ? 'P2P' : undefined })}
          onPress={onContinue}
        />
      </Page.Footer>
    </Page>
  );
}
