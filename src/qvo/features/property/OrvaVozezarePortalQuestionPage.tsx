/*
 * Asks the portal question as a yes/no form and passes the validated answer to usePortalAnswer,
 * which also supplies the loading state and the failure modal rendered at the end of the page. A
 * renter who is unsure can open the pay options sheet instead; its choice goes to
 * closePayOptionModal and bypasses the form and its answer.
 */
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { PropertyHomePurpleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { SingleSelectGroup } from '@qvo/design-system/forms/SingleSelectGroup';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';

import { OAPayOptionsModal } from './OAPayOptionsModal';
import { useOAAddress } from './oaAddressParams';
import {
  OrvaVozezarePortalQuestionValue,
  usePortalAnswer,
  type PortalQuestionProps,
} from './portalQuestion/usePortalAnswer';
import { useOAPayOptionModal } from './useOAPayOptionModal';

const { stacks } = getTheme().spacing;

const TEST_ID = 'orva-anywhere-portal-question';

/**
 * The field name must match the name given to SingleSelectGroup and the one passed to watch,
 * otherwise the selection never reaches the submit handler.
 */
const questionSchema = z.object({
  orvaVozezarePortalQuestion: z.enum(OrvaVozezarePortalQuestionValue),
});

/**
 * Split in two because the inner component reads the form context, which exists only below Form.
 */
export const OrvaVozezarePortalQuestionPage = (props: PortalQuestionProps) => (
  <Form schema={questionSchema}>
    <OrvaVozezarePortalQuestionForm {...props} />
  </Form>
);

const OrvaVozezarePortalQuestionForm = (props: PortalQuestionProps) => {
  const { t } = useTranslation('oaPortalQuestion');
  // Calling watch in render subscribes the component to the field, which is what enables the
  // button as soon as an option is picked.
  const { watch, handleSubmit } = useFormContextWithSchema(questionSchema);
  const { answer, isLoading, failedModal } = usePortalAnswer(props);
  const { payOptionModalRef, openPayOptionModal, closePayOptionModal } =
    useOAPayOptionModal(useOAAddress());

  // The sheet gets no current pay option here, so it opens with nothing selected and its default
  // recommendation on top.
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading
          Icon={PropertyHomePurpleIcon}
          title={t('title')}
          testID={`${TEST_ID}-heading`}
        />
        <SingleSelectGroup
          name="orvaVozezarePortalQuestion"
          columns={2}
          options={[
            { label: t('yes'), value: OrvaVozezarePortalQuestionValue.YES },
            { label: t('no'), value: OrvaVozezarePortalQuestionValue.NO },
          ]}
          testID={`${TEST_ID}-single-select`}
        />
        <LinkButton
          label={t('notSureLink')}
          onPress={openPayOptionModal}
          testID={`${TEST_ID}-not-sure-link`}
        />
      </Page.Content>
      <Page.Footer backgroundColor="transparent">
        <Button
          label={t('cta')}
          disabled={!watch('orvaVozezarePortalQuestion')}
          loading={isLoading}
          onPress={handleSubmit((values) => answer(values.orvaVozezarePortalQuestion))}
          testID={`${TEST_ID}-footer-button`}
        />
      </Page.Footer>
      <OAPayOptionsModal
        ref={payOptionModalRef}
        onClose={(payOption) => void closePayOptionModal(payOption)}
        testID="p2p-intro-pay-option-modal"
      />
      {failedModal}
    </Page>
  );
};
