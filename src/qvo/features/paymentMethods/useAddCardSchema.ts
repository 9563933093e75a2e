/*
 * Builds the zod schema of the card form in two layers: the shared fields with the address rule,
 * then an extension that adds `card`. The form's value type is derived from the schema, so the two
 * change together.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { addressFields, checkAddress } from './addressRules';

function useAddCardBaseSchema() {
  const { t } = useTranslation('addCard');

  // The translated messages are baked into the schema, so it is rebuilt when `t` changes. Between
  // changes the result stays the same object, which the memo in `useAddCardSchema` relies on.
  return useMemo(() => {
    const missing = t('missingFieldError');
    const fields = {
      name: z.string({ error: missing }).min(1, missing),
      usePropertyAddress: z.boolean().optional(),
      ...addressFields,
    };

    const withSchemaExtension = <Extension extends z.ZodRawShape>(extension: Extension) =>
      z.object({ ...fields, ...extension }).superRefine((values, context) => {
        // The generic extension hides the shared fields from the type checker, so the cast names
        // them again.
        const typed = values as z.infer<z.ZodObject<typeof fields>>;
        if (typed.usePropertyAddress) return;
        checkAddress(typed, context, { missing, invalidZip: t('invalidZipFieldError') });
      });
    return { withSchemaExtension };
  }, [t]);
}

/** The rules of every card form. Whether the card itself is complete is tested before them. */
export function useAddCardSchema() {
  const { withSchemaExtension } = useAddCardBaseSchema();
  const addCardSchema = useMemo(
    () => withSchemaExtension({ card: z.any().optional() }),
    [withSchemaExtension],
  );
  return { addCardSchema };
}

export type AddCardSchema = ReturnType<typeof useAddCardSchema>['addCardSchema'];
export type AddCardFormValues = z.input<AddCardSchema>;
