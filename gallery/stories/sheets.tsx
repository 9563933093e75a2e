/*
 * Puts a button on the screen for each kind of sheet, since a sheet is hidden until something
 * opens it. A small wrapper owns the modal's ref and passes it, with a close function, to a render
 * function that returns the sheet. The button opens the sheet through that ref, and the sheet's
 * own buttons close it through the function. The shared error modal takes another path, through
 * the modal provider, and the full screen alert contents are drawn straight into their stories.
 */
import type { ReactElement, Ref } from 'react';

import { CheckCircleIcon, HomeIcon, SpotMegaphoneImageTwo } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { FullScreenAlertContent } from '@qvo/design-system/sheets/FullScreenAlertContent';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Stories, Story } from '../Story';

/**
 * What an example hands to its render function. Both parts come from the same `useModalRef` call,
 * so `close` acts on the modal that received `ref`.
 */
interface Parts {
  /**
   * Has to be put on the returned modal, otherwise the example's button has nothing to open.
   */
  ref: Ref<ModalHandle>;
  /**
   * Left unused by examples without buttons of their own, such as `info` and the error that cannot
   * be closed.
   */
  close: () => void;
}

/**
 * The modal comes as a function and not as an element, because its ref and close function exist
 * only once this component runs its hook. The modal is rendered beside the button from the start,
 * so the ref is filled before the first press.
 */
const Example = ({ name, modal }: { name: string; modal: (parts: Parts) => ReactElement }) => {
  // Called here and not in the story, so that examples made in a loop each get a handle of their
  // own. Hooks may not be called inside a `map` callback.
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <>
      <Button size="sm" color="secondary" label={name} onPress={openModal} />
      {modal({ ref: modalRef, close: closeModal })}
    </>
  );
};

/**
 * Stands for a slow request: the feedback buttons return this promise, which resolves after 1500
 * ms and never rejects.
 */
const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Long enough to test a sheet whose content outgrows the screen. The sentence has 71 characters
 * with its closing space, so twelve of them make 852, and the custom sheet repeats that four times
 * for 3408.
 */
const longText = 'Each month we pay your rent in full, and you pay us back in two parts. '.repeat(
  12,
);

/**
 * The feedback types and alert intents are written out as constant tuples, which keeps their
 * literal types for the props. Among the alerts only `success` is centred and only `error` shows
 * its second action as a link, so one loop covers both settings of each prop.
 */
export default function SheetStories() {
  // Opens a modal that this component does not render, so the story needs the provider behind
  // `useCommonModal` above it.
  const { openErrorModal } = useCommonModal();
  return (
    <Stories>
      <Story name="BottomSheet">
        <Example
          name="selection"
          modal={({ ref, close }) => (
            <BottomSheet
              ref={ref}
              variant="selection"
              title="Pick a way to pay"
              body="You can change it later."
              primaryButtonText="Save"
              onPrimaryPress={close}
              secondaryButtonText="Not now"
              onSecondaryPress={close}
            >
              <ModalMenuOptionItem label="Card" icon={HomeIcon} onPress={close} />
              <ModalMenuOptionItem label="Bank account" icon={HomeIcon} onPress={close} />
            </BottomSheet>
          )}
        />
        <Example
          name="status"
          modal={({ ref, close }) => (
            <BottomSheet
              ref={ref}
              variant="status"
              icon={<CheckCircleIcon width={64} height={64} />}
              title="Rent paid"
              body="Your landlord has it."
              primaryButtonText="Done"
              onPrimaryPress={close}
              secondaryButtonText="See the receipt"
              onSecondaryPress={close}
              secondaryButtonAsLink
            />
          )}
        />
        <Example
          name="marketing"
          modal={({ ref, close }) => (
            <BottomSheet
              ref={ref}
              variant="marketing"
              image={<SpotMegaphoneImageTwo width={120} height={120} />}
              title="Split your bills too"
              body={longText}
              primaryButtonText="Show me"
              onPrimaryPress={close}
            />
          )}
        />
        <Example
          name="info"
          modal={({ ref }) => (
            <BottomSheet
              ref={ref}
              variant="info"
              title="About the fee"
              body="It is due every month."
              nudge={<Typography type="body.sm">A nudge</Typography>}
            />
          )}
        />
        <Example
          name="custom, not dismissable"
          modal={({ ref, close }) => (
            <BottomSheet
              ref={ref}
              variant="custom"
              dismissable={false}
              footerContent={<Button label="Close" onPress={close} />}
            >
              <Typography>{longText.repeat(4)}</Typography>
            </BottomSheet>
          )}
        />
      </Story>
      <Story name="GenericErrorModal">
        <Button size="sm" color="secondary" label="shared error" onPress={openErrorModal} />
        <Example
          name="error without a way out"
          modal={({ ref }) => <GenericErrorModal ref={ref} canClose={false} />}
        />
      </Story>
      <Story name="UserFeedbackModal">
        {(['success', 'error', 'warning', 'help', 'info'] as const).map((type) => (
          <Example
            key={type}
            name={`feedback ${type}`}
            modal={({ ref, close }) => (
              <UserFeedbackModal
                ref={ref}
                closeModal={close}
                type={type}
                title="Your phone number has changed"
                message="Use it the next time you sign in."
                messageAlign="center"
                ctaText="Done"
                onCtaPress={() => wait(1500)}
                secondaryCtaText="Undo"
                onSecondaryCtaPress={close}
              />
            )}
          />
        ))}
        <Example
          name="feedback full screen"
          modal={({ ref, close }) => (
            <UserFeedbackModal
              ref={ref}
              closeModal={close}
              modalType={UserFeedbackModalType.FULL_SCREEN}
              type="success"
              title="Your phone number has changed"
              message="Use it the next time you sign in."
              ctaText="Done"
              onCtaPress={() => wait(1500)}
              secondaryCtaText="Undo"
              onSecondaryCtaPress={close}
              useSecondaryLinkButton
            />
          )}
        />
      </Story>
      {(['success', 'warning', 'error', 'loading'] as const).map((intent) => (
        <Story key={intent} name={`FullScreenAlertContent, ${intent}`}>
          <FullScreenAlertContent
            intent={intent}
            title="Your rent is on its way"
            description="It arrives tomorrow."
            align={intent === 'success' ? 'center' : 'left'}
            primaryCta={{ label: 'Continue', onPress: () => {} }}
            secondaryCta={{ label: 'Help', onPress: () => {} }}
            useSecondaryLinkButton={intent === 'error'}
          />
        </Story>
      ))}
    </Stories>
  );
}
