/*
 * The request form that both routes share, with a field for the provider's name and one for its
 * website. It knows nothing of analytics or routes: the values go to onSubmit, and the caller logs
 * and navigates. The fields reach the form state through FormProvider by their names, which
 * therefore have to match the keys of RequestValues.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SpotBillerPending } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';

interface RequestValues {
  providerName: string;
  website: string;
}

interface Props {
  /** For a route whose header has no title. */
  title?: string;
  /**
   * Disables the button while the name is empty or only spaces. The website stays optional in
   * either case.
   */
  isNameRequired?: boolean;
  /**
   * Called synchronously, and its result is not awaited, so an error in later asynchronous work of
   * the caller does not reach the form.
   */
  onSubmit: (values: RequestValues) => void;
}

export function RequestProviderForm({ title, isNameRequired = false, onSubmit }: Props) {
  const { t } = useTranslation('requestProvider');
  // Both defaults are strings, so the trim call on the name works from the first render, before
  // anything is typed.
  const form = useForm<RequestValues>({ defaultValues: { providerName: '', website: '' } });
  // Only the name is watched, because the button depends on it. The website is read once, on
  // submit, and typing in it does not rerender the page through this hook.
  const providerName = useWatch({ control: form.control, name: 'providerName' });
  const { run } = useBusyUntilAway();

  const submit = () =>
    run(async () => {
      // The values are passed on as typed. Trimming serves only the check on the button, so " City
      // Water " enables it and reaches the caller with its spaces.
      onSubmit(form.getValues());
      return true;
    });

  return (
    <FormProvider {...form}>
      <Page backgroundColor="lighter" testID="request-provider-screen">
        <Page.Content gap={6}>
          {title ? (
            <Typography type="page.title" align="center">
              {title}
            </Typography>
          ) : null}
          <Box alignX="center">
            <SpotBillerPending width={180} height={120} />
          </Box>
          <Typography align="center" testID="description-text">
            {t('description')}
          </Typography>
          <Stack space={2}>
            <TextField
              name="providerName"
              label={t('providerNameLabel')}
              placeholder={t('providerPlaceholder')}
              nextField="website"
              testID="provider-name-input"
            />
            <TextField
              name="website"
              label={
                <Trans
                  t={t}
                  i18nKey="websiteLabel"
                  components={{
                    labelSm: <Typography type="label.sm" color="tokens.text.subdued" />,
                  }}
                />
              }
              accessibilityLabel={t('websitePlaceholder')}
              placeholder={t('websitePlaceholder')}
              keyboardType="url"
              autoCapitalize="none"
              nextField={false}
              testID="website-input"
            />
          </Stack>
        </Page.Content>
        <Page.Footer>
          <Button
            label={t('submitButton')}
            disabled={isNameRequired && providerName.trim() === ''}
            onPress={submit}
            testID="submit-button"
          />
        </Page.Footer>
      </Page>
    </FormProvider>
  );
}
