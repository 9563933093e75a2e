/*
 * Stores the deferred amount on the offer and leaves the page once that succeeds. `save` either
 * sends at once or, for zero without a current authorization, opens a modal whose confirmation
 * sends zero. Both routes meet in `callUpdateOffer`, which runs under a payment lock, can read the
 * offer back to learn whether the amount was stored, and logs the outcome. A failure opens an
 * error modal and keeps the user on the page.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { useUpdateBillOffer } from '@qvo/features/billConnect/useUpdateBillOffer';
import { useAutopayAuthorizationCheck } from '@qvo/features/paymentPlan/useAutopayAuthorizationCheck';
import { Trans } from '@qvo/locales/Trans';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { OrvaError } from '@qvo/providers/api/errors';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { usePaymentLock, WENT_THROUGH } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';

import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';

/** Saves the second payment. Deferring nothing may first need a current autopay authorization. */
export function useSaveSecondPayment(offerId: string | undefined, terms: Read[]) {
  const { t } = useTranslation('changeSecondPayment');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const updateOffer = useUpdateBillOffer();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();
  // Disabled so that mounting this hook sends no request; only `refetch` is used, for the
  // read-back below.
  const { refetch } = useGetOffer({ offerId }, { query: { enabled: false } });
  // The key contains the offer id, so locks for different offers are kept apart.
  const { isBusy, run } = usePaymentLock({ key: `secondPayment:${offerId}`, terms });
  const leave = useLeaveAfterSave();

  const callUpdateOffer = (cents: number) =>
    void run(async (send) => {
      // Shared by the success and error events, so both report the same amount.
      const properties = {
        object_name: ObjectType.PRIMARY_CTA,
        payment_type: 'repayment',
        payment_amount: cents,
      };
      try {
        const reply = await send(() => updateOffer(offerId, { creditUtilizationAmount: cents }), {
          // Compares the stored amount with the one just sent. `throwOnError` makes a failed
          // refetch reject; otherwise it would resolve, and older cached data could be compared
          // instead.
          readBack: async () => {
            const { data: offer } = await refetch({ throwOnError: true });
            return offer?.creditUtilizationAmount === cents;
          },
        });
        // Awaited before the success event and before leaving, so the refresh is not left running
        // behind the navigation.
        if (reply === WENT_THROUGH) await invalidateMultiBillQueries();
      } catch (error) {
        // `error_code` is added only for an `OrvaError` that carries a code. In other cases the
        // spread value is falsy and adds no property.
        void logEvent(Analytics.Events.CHANGE_PAYMENT_AMOUNT_ERROR, {
          ...properties,
          ...(error instanceof OrvaError && error.code && { error_code: error.code }),
        });
        openErrorModal();
        // Returning here skips both the success event and `leave`.
        return false;
      }
      void logEvent(Analytics.Events.CHANGE_PAYMENT_AMOUNT_SUCCESS, properties);
      return leave(() => goBackOr(Screens.HOME));
    });

  const authorization = useAutopayAuthorizationCheck({
    // Zero can be fixed here because `save` opens this modal for no other amount.
    onAuthorized: () => callUpdateOffer(0),
    content: {
      title: t('confirmAutopayAuthorizationTitle'),
      renderMessage: (agreements) => <AuthorizationMessage agreements={agreements} />,
      ctaText: t('confirmAutopayAuthorizationCTAtext'),
      errorTitle: t('generalAPIError.title'),
      errorMessage: t('generalAPIError.message'),
      errorCtaText: t('generalAPIError.ctaText'),
    },
  });

  // An amount of 5,000 goes straight to the update, and so does zero when the authorization is
  // current. The lock is taken inside `callUpdateOffer`, so waiting for an answer in the modal
  // does not hold it.
  const save = (cents: number) => {
    if (cents === 0 && authorization.requiresAutopayReauthorization()) {
      authorization.openAuthorizationModal();
    } else {
      callUpdateOffer(cents);
    }
  };

  return { save, isSaving: isBusy, authorizationModal: authorization.AutopayAuthorizationModal };
}

function AuthorizationMessage({ agreements }: { agreements: AgreementContent[] }) {
  const { t } = useTranslation('changeSecondPayment');
  // The link in the text opens this agreement. If the list has no such entry, pressing the link
  // does nothing.
  const agreement = agreements.find(({ type }) => type === AgreementType.AUTOPAY_AUTHORIZATION);
  return (
    <Typography align="center">
      <Trans
        t={t}
        i18nKey="confirmAutopayAuthorizationText"
        components={{
          styledLink: (
            <LinkText
              inline
              onPress={() => agreement?.onPress()}
              testID="zero-cu-autopay-authorization-link"
            />
          ),
        }}
      />
    </Typography>
  );
}
