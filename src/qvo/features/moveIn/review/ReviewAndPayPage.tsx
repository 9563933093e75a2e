/*
 * Lays out the review page around whatever content it is given: the payment method, the disclaimer
 * and a footer with the pay button. It holds no payment state; agreement, progress and the
 * disabled flag come in as props and presses go out as callbacks. For a loan the disclaimer
 * becomes the label of a checkbox that has to be checked before paying, while for a one-time
 * payment it is plain text.
 */
import { useRef, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { Button } from '@qvo/design-system/buttons/Button';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { ConsentPage } from '@qvo/features/offer/ConsentPage';
import { PaymentMethod } from '@qvo/features/offer/PaymentMethod';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

interface ReviewAndPayPageProps {
  /** What is paid for. */
  children: ReactNode;
  isLoan: boolean;
  /**
   * In cents, and shown on the pay button: 40400 reads as $404.00.
   */
  dueTodayCents: number;
  /**
   * Falls back to an empty card when undefined, so PaymentMethod is rendered in that case as well.
   */
  card?: WalletCard;
  onPressChangeCard: () => void;
  disclaimer: ReactNode;
  /** Whether the loan agreement is checked. */
  isAgreed: boolean;
  onChangeAgreed: (isAgreed: boolean) => void;
  onPay: () => void;
  isPaying: boolean;
  /**
   * Reasons to block that come from the parent. The missing agreement to a loan is added in this
   * component, so the parent need not include it.
   */
  isPayDisabled: boolean;
}

export function ReviewAndPayPage({
  children,
  isLoan,
  dueTodayCents,
  card = {},
  onPressChangeCard,
  disclaimer,
  isAgreed,
  onChangeAgreed,
  onPay,
  isPaying,
  isPayDisabled,
}: ReviewAndPayPageProps) {
  const { t } = useTranslation('makePayment');
  const content = useRef<KeyboardAwareScrollViewRef>(null);

  // Scrolls down when the box is being checked, not when it is being cleared. The test reads
  // isAgreed before the callback, so it still sees the old value. The ref may be null, in which
  // case the scroll is skipped and the change is still reported.
  const toggleAgreed = () => {
    if (!isAgreed) content.current?.scrollToEnd();
    onChangeAgreed(!isAgreed);
  };
  return (
    <ConsentPage
      ref={content}
      footer={
        <Button
          label={t(isLoan ? 'payCta.loan' : 'payCta.oneTime', {
            amount: formatDollarAmount(dueTodayCents),
          })}
          loading={isPaying}
          disabled={isPayDisabled || (isLoan && !isAgreed)}
          onPress={onPay}
          testID="review-and-pay-button"
        />
      }
    >
      {children}
      <PaymentMethod card={card} onPressChangeCard={onPressChangeCard} />
      {isLoan ? (
        <StatelessCheckbox
          selected={isAgreed}
          onPress={toggleAgreed}
          // Lets a screen reader reach the links in the label.
          accessible={false}
          testID="review-and-pay-agreement-checkbox"
        >
          {disclaimer}
        </StatelessCheckbox>
      ) : (
        disclaimer
      )}
    </ConsentPage>
  );
}
