import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

const US_ZIP = /^\d{5}(-\d{4})?$/;
const STATE_CODE_LENGTH = 2;

function useAddCardBaseSchema() {
  const { t } = useTranslation('addCard');

  return useMemo(() => {
    const missing = t('missingFieldError');
    const fields = {
      name: z.string({ error: missing }).min(1, missing),
      usePropertyAddress: z.boolean().optional(),
      addressLineOne: z.string().optional(),
      addressLineTwo: z.string().optional(),
      city: z.string().optional(),
      zip: z.string().optional(),
      state: z.string().optional(),
    };

    const withSchemaExtension = <Extension extends z.ZodRawShape>(extension: Extension) =>
      z.object({ ...fields, ...extension }).superRefine((values, context) => {
        const { usePropertyAddress, addressLineOne, city, zip, state } = values as z.infer<
          z.ZodObject<typeof fields>
        >;
        if (usePropertyAddress) return;
        const require = (path: keyof typeof fields, isValid: boolean, message = missing) => {
          if (!isValid) context.addIssue({ code: 'custom', path: [path], message });
        };
        require('addressLineOne', Boolean(addressLineOne));
        require('city', Boolean(city));
        require('zip', US_ZIP.test(zip ?? ''), t('invalidZipFieldError'));
        require('state', state?.length === STATE_CODE_LENGTH);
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
