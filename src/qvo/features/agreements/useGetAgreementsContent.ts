import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { isOrvaLink, useHelpLinks } from '@qvo/features/help';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useGetAgreements, usePreviewAgreements } from '@qvo/providers/api/codegen/account/account';
import type { Agreement } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import type { PreviewAgreementsGroup } from '@qvo/providers/api/codegen/schemas/previewAgreementsGroup';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openUrl } from '@qvo/utils/links/openUrl';
import { getLogger } from '@qvo/utils/logger';

import { opensInViewer, resolveRelinkAgreements, toAgreementContent } from './agreementContent';
import { AUTOPAY_AGREEMENTS } from './agreementTypeLists';

const logger = getLogger('useGetAgreementsContent');

interface Options {
  params?: { filter?: AgreementType[]; group?: GetAgreementsGroup };
  /** When false, no request starts and the lists show whatever is cached. */
  enabled?: boolean;
  /** Makes `resolvedAgreements` the pending and the accepted ones, each type once. */
  mergeResolvedAgreements?: boolean;
  /** Reads what a step is about to ask for instead of what the account holds. */
  isPreview?: boolean;
  previewType?: PreviewAgreementsGroup;
  /** Repeats a lookup that failed earlier when the caller mounts. */
  retryOnMount?: boolean;
  handleOpenAgreement?: (sourceType: Agreement['sourceType'], agreement: Agreement) => void;
}

function useAgreementsCategoryType() {
  const { categoryType, productType } = useProduct();
  const isMultiBill = productType === ProductConnectionProductType.MULTI_BILL;
  const multiBill = useMultiBillAccount({ enabled: isMultiBill });
  return (isMultiBill ? multiBill.categoryType : undefined) ?? categoryType;
}

/** The customer's agreements, or a preview of them, each with its name and its open action. */
export function useGetAgreementsContent({
  params = {},
  enabled = true,
  mergeResolvedAgreements = false,
  isPreview = false,
  previewType,
  retryOnMount = false,
  handleOpenAgreement,
}: Options = {}) {
  const { t } = useTranslation('agreements');
  const { openHelpLink } = useHelpLinks();
  const categoryType = useAgreementsCategoryType();

  const account = useGetAgreements(params, {
    query: { enabled: enabled && !isPreview, retryOnMount },
  });
  const isPreviewPrepared = enabled && isPreview && Boolean(categoryType);
  const preview = usePreviewAgreements(
    isPreviewPrepared ? { categoryType, ...params, group: previewType } : undefined,
    { query: { enabled: isPreviewPrepared && Boolean(params.filter?.length), retryOnMount } },
  );
  if (isPreview && enabled && !params.filter && !params.group) {
    logger.warn(
      'useGetAgreementsContent: When isPreview is true, params.filter or params.group must be provided with at least one agreement type',
    );
  }

  const open = useCallback(
    (agreement: Agreement, isPending: boolean) => {
      const { type, sourceType, url } = agreement;
      if (handleOpenAgreement) {
        handleOpenAgreement(sourceType, agreement);
      } else if (opensInViewer(agreement)) {
        router.push({
          pathname: Screens.AGREEMENT,
          params: {
            agreementType: type,
            isPreview: String(isPreview),
            categoryType,
            sourceType,
            // An older version of the same type may have been accepted already.
            ...(isPending && { isPending: 'true' }),
          },
        });
      } else if (url) {
        void (isOrvaLink(url) ? openHelpLink(url) : openUrl(url));
      }
    },
    [handleOpenAgreement, isPreview, categoryType, openHelpLink],
  );

  const pendingSource = isPreview ? preview.data?.agreements : account.data?.pending;
  const acceptedSource = account.data?.accepted;
  const content = useMemo(() => {
    const convert = (source: Agreement[] | undefined, isPending: boolean) =>
      (source ?? []).map((item) => toAgreementContent(item, t, () => open(item, isPending)));
    const pending = convert(pendingSource, true);
    const accepted = convert(acceptedSource, false);
    const agreements = [...pending, ...accepted];
    const ofType = (wanted: AgreementType) => agreements.find(({ type }) => type === wanted);
    const autopayAgreement = agreements.find(({ type }) => AUTOPAY_AGREEMENTS.includes(type));
    return {
      pendingAgreements: pending,
      acceptedAgreements: accepted,
      agreements,
      resolvedAgreements: mergeResolvedAgreements
        ? resolveRelinkAgreements({ pending, accepted: isPreview ? [] : accepted })
        : pending,
      autopayAgreement,
      autopayAgreementContent: () => autopayAgreement,
      referralsAgreement: ofType(AgreementType.REFERRALS_TERMS_AND_CONDITIONS),
      raffleAgreement: ofType(AgreementType.REFERRALS_SWEEPSTAKES_TERMS_AND_CONDITIONS),
    };
  }, [pendingSource, acceptedSource, mergeResolvedAgreements, isPreview, open, t]);

  const lookup = isPreview ? preview : account;
  const isFetching = account.isFetching || preview.isFetching;
  return {
    ...content,
    isFetching,
    isError: account.isError || preview.isError,
    /** The lookup in use has succeeded or failed, and nothing is being fetched. */
    isSettled: !isFetching && (lookup.isSuccess || lookup.isError),
    /** The lookup in use has data, even if a later refetch is running or has failed. */
    hasData: lookup.data !== undefined,
    /** Behind the lists: for `NotLoaded`, and the terms of a press that accepts them. */
    reads: [lookup],
    /** Refetches the account's agreements, also in preview mode. */
    refetchAgreements: account.refetch,
    /** Refetches the lookup in use: the preview in preview mode. */
    retry: lookup.refetch,
  };
}

export type AgreementsContent = ReturnType<typeof useGetAgreementsContent>;
