/*
 * Shows the prefilled name, email, rent and address as cards and lets the user submit them in one
 * go. QuickStartPage waits for the prefills and the agreements, builds the schema and mounts a
 * form; Cards runs inside that form because it reads the form context. A saved edit leaves through
 * a callback of the parent and comes back as new prefillsData, from which useCardData derives the
 * card values again. The name, email and rent cards share one openCard state, which also blocks
 * the submit button.
 */
import { useMemo, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Form } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import {
  CREATE_ACCOUNT_AGREEMENTS,
  CREATE_ACCOUNT_AGREEMENTS_MOVE_IN,
} from '@qvo/features/agreements/agreementTypeLists';
import {
  useGetAgreementsContent,
  type AgreementsContent,
} from '@qvo/features/agreements/useGetAgreementsContent';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { AgreementsSentence } from '../account/AgreementsSentence';
import { useAgreementsToAccept } from '../account/useAgreementsToAccept';
import { getAddressType } from './address';
import { AddressCard } from './AddressCard';
import { createEmailTemplate, nameTemplate } from './cardTemplates';
import { CollapsibleCard } from './CollapsibleCard';
import { QuickStartPrefillsPropertyDataType, type QuickStartData } from './quickStartData';
import {
  useOnboardingCombinedPrefillsCardTemplate as useCardTemplate,
  type CardValues,
  type FieldFailure,
} from './useOnboardingCombinedPrefillsCardTemplate';

/**
 * The cards edited in place. The address is left out because it is changed on another screen.
 */
type CardKey = 'name' | 'email' | 'money';

interface Props {
  prefillsData: QuickStartData | undefined;
  isLoading: boolean;
  isPending: boolean;
  /**
   * Set by the parent after a failed submit. The email card opens on it, as quickStart.test.tsx
   * shows, and an open card disables the submit button.
   */
  serverErrors: { email?: FieldFailure };
  categoryType?: ProductConnectionCategoryType;
  /**
   * Gets the agreements still to accept. Cards swallows a rejection, so the parent must tell the
   * user about a failure before it rejects.
   */
  onSubmit: (agreements: AgreementType[]) => Promise<void>;
  onNavigateToPropertySearch: () => void;
  onNameSave: (names: { firstName: string; lastName: string }) => Promise<void>;
  onEmailSave: (address: { email: string }) => Promise<void>;
  /**
   * Lets the parent drop serverErrors.email when the user gives up the edit.
   */
  onEmailCancel: () => void;
  /**
   * The amount is in cents but travels as text, for example '150000' for $1,500.
   */
  onMoneySave: (rent: { rentAmountCent: string }) => Promise<void>;
  onFirstNameChange: () => void;
  onLastNameChange: () => void;
  onEmailChange: () => void;
}

/** Shows the prefilled details for the user to confirm in one step. */
export function QuickStartPage(props: Props) {
  const { prefillsData, isLoading, categoryType } = props;
  const { t } = useTranslation('createAccount');
  const { validator } = useRentAmountLimits();
  // Move-in products have their own list of agreements; any other category, and a missing one,
  // gets the standard list.
  const agreements = useGetAgreementsContent({
    params: {
      filter:
        categoryType === ProductConnectionCategoryType.MOVE_IN
          ? CREATE_ACCOUNT_AGREEMENTS_MOVE_IN
          : CREATE_ACCOUNT_AGREEMENTS,
    },
  });
  // The name rules are picked by position, 0 for firstName and 1 for lastName, so this must stay
  // in step with the order in nameTemplate. The email template is built again here with the real
  // t, so that its messages are translated.
  const schema = useMemo(
    () =>
      z.object({
        firstName: nameTemplate.validationRules[0]!.validator,
        lastName: nameTemplate.validationRules[1]!.validator,
        email: createEmailTemplate(t).validationRules[0]!.validator,
        rentAmountCent: validator,
      }),
    [t, validator],
  );

  // Stays true once reached. If a later refetch of the agreements brought the spinner back, Cards
  // would unmount and the open card would lose what the user has typed.
  const isReady = useIsReadyOnce(!isLoading && !agreements.isFetching);

  if (!isReady) {
    return <FullScreenLoadingSpinner testID="full-screen-loading-spinner" />;
  }
  // Missing details become empty strings, so the form has a defined text value even when no
  // prefill could be read.
  const { firstName = '', lastName = '', email = '' } = prefillsData?.resident ?? {};
  const rentAmountCent = prefillsData?.resident.estimatedRentAmountCent;
  return (
    <Form schema={schema} values={{ firstName, lastName, email, rentAmountCent: rentAmountCent! }}>
      <Cards {...props} agreements={agreements} />
    </Form>
  );
}

interface CardsProps extends Props {
  agreements: AgreementsContent;
}

/**
 * Must be rendered below Form, since useFormContext takes handleSubmit from the surrounding form.
 */
function Cards({
  prefillsData,
  isPending,
  serverErrors,
  agreements,
  onSubmit,
  onNavigateToPropertySearch,
  onNameSave,
  onEmailSave,
  onEmailCancel,
  onMoneySave,
  onFirstNameChange,
  onLastNameChange,
  onEmailChange,
}: CardsProps) {
  const { t } = useTranslation('onboardingCombinedPrefills');
  const { handleSubmit } = useFormContext();
  // Holds the one open card, or undefined when all are closed. The submit button is disabled while
  // a card is open, so typed but unsaved values are not left behind.
  const [openCard, setOpenCard] = useState<CardKey>();
  const data = useCardData(prefillsData);
  const propertyType = prefillsData?.property?.type;
  const name = useCardTemplate('name', data.name, true);
  const email = useCardTemplate('email', data.email, true);
  const money = useCardTemplate('money', data.money, true);
  // The address needs two more arguments than the other cards, because its template depends on
  // what kind of address is there. With no address data, getAddressType gives 'search'.
  const address = useCardTemplate(
    'address',
    data.address,
    true,
    getAddressType(data.address),
    propertyType,
  );

  // Checked apart from the templates: an address can be complete in itself while the unit is still
  // to be chosen, and that must block the submit too.
  const isMissingUnitInfo =
    propertyType === QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit;
  const isReady =
    [name, email, money, address].every(({ isValid }) => isValid) && !isMissingUnitInfo;
  // Returns a function, so the agreements to accept are worked out at the moment of the submit and
  // not at render.
  const readAgreementsToAccept = useAgreementsToAccept(agreements);
  // The callback runs once the form passes its schema. A falsy result of readAgreementsToAccept
  // ends the submit quietly, whereas an empty list is truthy and still goes on to onSubmit.
  const submit = handleSubmit(async () => {
    const toAccept = await readAgreementsToAccept();
    // The container has reported a failure already.
    if (toAccept) await onSubmit(toAccept).catch(() => {});
  });

  // Collects what the three editable cards have in common. The caller must pass the template made
  // for the same key, because the title and the validation come from the template but the values
  // from data[key].
  const getCardProps = (key: CardKey, template: typeof name) => ({
    fieldType: key,
    title: template.title,
    initialData: data[key],
    required: true,
    validation: template.validation,
    pillText: t('needsInfoLabel'),
    isExpanded: openCard === key,
    // A closing card clears the state only if it is still the open one. If email opens and name
    // reports its collapse afterwards, open is already 'email', so the late false from name
    // changes nothing. The updater form matters here, as both calls can fall into one render.
    onExpansionChange: (isExpanded: boolean) =>
      setOpenCard((open) => (isExpanded ? key : open === key ? undefined : open)),
  });

  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={4}>
          <LargeHeading
            title={t('title')}
            subtitle={t('subtitle')}
            testID="confirm-your-info-heading"
          />
          <CollapsibleCard
            {...getCardProps('name', name)}
            onSave={async ({ firstName, lastName }) => {
              // Stores both names or neither. String() is needed because card values are not typed
              // as strings.
              if (firstName && lastName) {
                await onNameSave({ firstName: String(firstName), lastName: String(lastName) });
              }
            }}
            testID="name-card"
          >
            <Columns space={4} testID="name-card-name-fields">
              {(['firstName', 'lastName'] as const).map((field) => (
                <Column key={field}>
                  <TextField
                    name={field}
                    label={t(`${field}Label`)}
                    labelProps={{ color: 'tokens.text.subdued' }}
                    placeholder={name.placeholders[field]}
                    contentType={field}
                    nextField={field === 'firstName' && 'lastName'}
                    smallTextField
                    highlightOnFocus
                    onChange={field === 'firstName' ? onFirstNameChange : onLastNameChange}
                    testID={
                      field === 'firstName'
                        ? 'name-card-first-name-input'
                        : 'name-card-last-name-input'
                    }
                  />
                </Column>
              ))}
            </Columns>
          </CollapsibleCard>
          <CollapsibleCard
            {...getCardProps('email', email)}
            serverError={serverErrors.email}
            onSave={async (values) => {
              // An empty email is not passed on, so the stored one stays as it was.
              if (values.email) await onEmailSave({ email: String(values.email) });
            }}
            onCancel={onEmailCancel}
            testID="email-card"
          >
            <TextField
              name="email"
              placeholder={email.placeholders.email}
              contentType="emailAddress"
              nextField={false}
              smallTextField
              highlightOnFocus
              onChange={onEmailChange}
              testID="email-card-email-input"
            />
          </CollapsibleCard>
          <CollapsibleCard
            {...getCardProps('money', money)}
            helperText={money.helperText}
            onSave={async ({ rentAmountCent }) => {
              // An empty amount is skipped here and never reaches the parent, so this card cannot
              // clear a stored rent by saving an empty field.
              if (rentAmountCent) await onMoneySave({ rentAmountCent: String(rentAmountCent) });
            }}
            testID="rent-card"
          >
            <MoneyInputField
              name="rentAmountCent"
              placeholder={money.placeholders.rent}
              disallowCents
              smallMoneyField
            />
          </CollapsibleCard>
          <AddressCard
            data={data.address}
            template={address}
            onSearch={onNavigateToPropertySearch}
          />
          {agreements.pendingAgreements.length > 0 && (
            <AgreementsSentence
              lead={t('agreements')}
              agreements={agreements.pendingAgreements}
              testID="quick-start-agreements-list"
            />
          )}
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('submitButton')}
          disabled={!isReady || openCard !== undefined}
          loading={isPending}
          onPress={() => void submit()}
          testID="onboarding-combined-prefills-submit-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** Memoized, because a new object resets a card's form. */
function useCardData(
  prefillsData: QuickStartData | undefined,
): Record<CardKey | 'address', CardValues | undefined> {
  // Uses the same empty defaults as the form, so cards and form start from equal values.
  const { firstName = '', lastName = '', email = '' } = prefillsData?.resident ?? {};
  const rent = prefillsData?.resident.estimatedRentAmountCent;
  const property = prefillsData?.property;
  // Depends on the strings and not on prefillsData. Saving a new email yields new prefillsData,
  // but the name object stays the same and the name card keeps its state.
  const name = useMemo(() => ({ firstName, lastName }), [firstName, lastName]);
  const emailValues = useMemo(() => ({ email }), [email]);
  // A rent of 150000 becomes '150000'; undefined and 0 both become '', which the card treats as
  // not filled in.
  const money = useMemo(() => ({ rentAmountCent: rent ? String(rent) : '' }), [rent]);
  // The address is undefined until the property has a request. The unit label is kept beside the
  // request, so it is merged in here for display.
  return {
    name,
    email: emailValues,
    money,
    address: property?.request && { ...property.request, unitLabel: property.unitLabel },
  };
}
