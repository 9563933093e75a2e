/*
 * Opens sheets without a tap, each for its own trigger: a route parameter, a tag on the account or
 * a flag in storage. Every hook waits for home to be ready and focused, then opens its sheet
 * through a ref that it returns for the page to attach. The hooks do not know of each other, so no
 * order between the sheets is set here.
 */
import { useEffect, useRef } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { usePifLaunchModal } from '../prompts/usePifLaunchModal';
import { useHomeParam } from '../state/useHomeParam';
import { useWhenFocused } from '../state/useWhenFocused';

const logger = getLogger('useHomeSheets');

/** The sheets that open by themselves, once home has loaded and is focused. */
export function useHomeSheets(isReady: boolean) {
  // The results are spread into one object, so the returned names must differ between hooks. With
  // equal names the later one would win and the other sheet would lose its ref.
  return {
    ...usePifLaunchModal(isReady),
    ...useSwitchToCardSuccess(isReady),
    ...useMembershipReactivated(isReady),
    ...usePatriotTerms(isReady),
    ...useRelinkNotice(isReady),
  };
}

function useSwitchToCardSuccess(isReady: boolean) {
  const request = useHomeParam('switchDDAtoVCSuccess');
  const { modalRef, openModal } = useModalRef();
  const { billerAccountPublicId } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  useWhenFocused(request.isSet && isReady, () => {
    // Clearing the parameter first uses up the request, so a later focus does not open the sheet
    // again.
    request.clear();
    // Marks the account's cached bill as stale, so that home fetches it again after the switch and
    // does not go on with the old one.
    void invalidateQueryPrefixes([getGetBillQueryKey({ billerAccountPublicId })]);
    openModal();
  });
  return { switchDDAtoVCSuccessModalRef: modalRef };
}

function useMembershipReactivated(isReady: boolean) {
  const request = useHomeParam('showMembershipReactivated');
  const { modalRef, openModal } = useModalRef();
  const { productStatus } = useAccount();

  useWhenFocused(request.isSet && isReady, () => {
    request.clear();
    // The request is already cleared at this point, so for a deactivated product it is dropped and
    // not kept for later.
    if (productStatus !== ProductConnectionStatus.DEACTIVATED) openModal();
  });
  return { membershipReactivatedModalRef: modalRef };
}

function usePatriotTerms(isReady: boolean) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const tags = useAccount().accountData?.tags;
  // Remembers the tags array for which the sheet was last opened, compared by reference. With
  // array A the sheet opens once, and a later focus with the same A does nothing. If a new array B
  // still has the tag, the sheet opens again.
  const askedFor = useRef<typeof tags>(undefined);

  // The cached account keeps the tag for a while after the terms were accepted.
  useWhenFocused(isReady && accountHasTag(tags, 'PATRIOT_TC_BACKFILL') && tags, () => {
    if (askedFor.current !== tags) openModal();
    askedFor.current = tags;
  });
  return { acceptPatriotTermsModalRef: modalRef, closePatriotTermsModal: closeModal };
}

function useRelinkNotice(isReady: boolean) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const isInView = useIsFocused() && isReady;

  // Another screen sets the flag, so it is read from storage at each focus.
  useEffect(() => {
    if (!isInView) return undefined;
    // The read can finish after home has lost focus. The cleanup turns this off, so a late answer
    // does not open the sheet over another screen.
    let isCurrent = true;
    persistentStorage
      .getItem(PersistKey.RELINK_REMOVE_DDA)
      .then((value) => isCurrent && value === 'true' && openModal())
      .catch((error) => logger.warn('Could not read the relink notice flag', undefined, error));
    return () => {
      isCurrent = false;
    };
  }, [isInView, openModal]);

  return {
    relinkRemoveDDAModalRef: modalRef,
    // The sheet closes without waiting for storage. If the write fails, it is only logged and the
    // flag stays 'true', so the notice comes back at the next focus.
    confirmRelinkRemoveDDA: () => {
      closeModal();
      persistentStorage
        .setItem(PersistKey.RELINK_REMOVE_DDA, 'false')
        .catch((error) => logger.warn('Could not clear the relink notice flag', undefined, error));
    },
  };
}
