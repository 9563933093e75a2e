/*
 * Gives the caller a check, an opener and a sheet to render, and leaves it to the caller to
 * connect them: ask whether a new authorization is needed, and open the sheet if so. Confirming in
 * the sheet records the acceptance and then runs onAuthorized. A failure turns the same sheet into
 * an error view whose button backs out. The attempt counter links backing out to a confirmation
 * still under way.
 */
import { useRef, useState, type ReactNode } from 'react';

import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useOpenAgreementFromSheet } from '@qvo/features/agreements/useOpenAgreementFromSheet';
import { getGetAgreementsQueryKey } from '@qvo/providers/api/codegen/account/account';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { stacks } = getTheme().spacing;

/** Earlier versions do not allow a charge of the whole rent. */
const MINIMUM_VERSION = 3;

interface Options {
  /**
   * Runs after the acceptance has succeeded and the sheet was told to close, and not if the user
   * has backed out meanwhile.
   */
  onAuthorized: () => void;
  content: {
    title: string;
    /**
     * May return plain text, which is wrapped in centered typography, or a node that is rendered
     * as it is.
     */
    renderMessage: (agreements: AgreementContent[]) => ReactNode;
    ctaText: string;
    errorTitle: string;
    errorMessage: string;
    errorCtaText: string;
  };
  categoryType?: ProductConnectionCategoryType;
}

/** Asks for a current autopay authorization before a change that charges the whole rent at once. */
export function useAutopayAuthorizationCheck({
  onAuthorized,
  content,
  categoryType = ProductConnectionCategoryType.SPLIT_RENT,
}: Options) {
  const list = useGetAgreementsContent();
  const { accept } = useAcceptDocuments();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { modalRef, openModal, closeModal } = useModalRef();
  const { openAgreement } = useOpenAgreementFromSheet({ openModal, closeModal });
  const [hasFailed, setHasFailed] = useState(false);
  // Changes when the user backs out, so that a late response does not make the change after all.
  const attempt = useRef(0);

  const backOut = () => {
    attempt.current += 1;
    closeModal();
  };

  const confirm = useSingleFlight(async () => {
    // Remembers the attempt this press belongs to. If it starts at 0 and the user backs out, the
    // counter becomes 1, so a late success does not run onAuthorized and a late failure does not
    // show the error view.
    const current = attempt.current;
    const isCurrent = () => current === attempt.current;
    try {
      const documents = [{ type: AgreementType.AUTOPAY_AUTHORIZATION }];
      // A falsy result ends the attempt quietly: the sheet stays open without the error view, and
      // the user can press again.
      if (!(await accept(documents, { terms: list.reads, categoryType }))) return;
    } catch {
      if (isCurrent()) setHasFailed(true);
      return;
    }
    // Comes before the attempt check on purpose: the acceptance went through even if the user has
    // left, so the cached agreements are out of date either way.
    void invalidateQueryPrefixes([getGetAgreementsQueryKey()]);
    if (!isCurrent()) return;
    closeModal();
    onAuthorized();
  });

  const requiresAutopayReauthorization = () => {
    const accepted = list.acceptedAgreements.find(
      ({ type }) => type === AgreementType.AUTOPAY_AUTHORIZATION,
    );
    // No accepted authorization counts as version 0. Versions 0 to 2 therefore need a new one, and
    // version 3 or later does not.
    return (accepted?.version ?? 0) < MINIMUM_VERSION;
  };

  const openAuthorizationModal = () => {
    // Without this, a sheet that failed last time would open again on its error view.
    setHasFailed(false);
    openModal();
  };

  const links = list.agreements.map((item) => ({ ...item, onPress: () => openAgreement(item) }));
  const body = hasFailed ? content.errorMessage : content.renderMessage(links);

  // It cannot be dismissed freely, so backing out goes through backOut and moves the counter. The
  // button shows loading until the agreements have data or have settled, but not in the error
  // view.
  const AutopayAuthorizationModal = (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      testID="autopay-authorization-modal"
      dismissable={false}
      onBackPress={backOut}
    >
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        {hasFailed && (
          <Box alignX="center">
            <UserFeedbackIcon type="error" size={32} />
          </Box>
        )}
        <Typography type="page.title" align="center">
          {hasFailed ? content.errorTitle : content.title}
        </Typography>
        {typeof body === 'string' ? <Typography align="center">{body}</Typography> : body}
        <Button
          label={hasFailed ? content.errorCtaText : content.ctaText}
          loading={!hasFailed && !list.hasData && !list.isSettled}
          onPress={hasFailed ? backOut : () => void confirm()}
          testID="autopay-authorization-modal-cta"
        />
      </Stack>
    </BottomSheet>
  );

  // The caller has to render the returned element, since the opener acts on that sheet through its
  // ref.
  return { requiresAutopayReauthorization, openAuthorizationModal, AutopayAuthorizationModal };
}
