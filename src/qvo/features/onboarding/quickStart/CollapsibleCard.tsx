/*
 * Shows a group of values as a summary and swaps it for an editor when expanded. CollapsibleCard
 * owns the form and shares it through FormProvider, so entered values outlive the switch between
 * SummaryView and EditView. Saving validates first, then awaits onSave and closes only if that
 * succeeds. A server error is put on its field and holds the card open, and while it is set the
 * form is not reset, so the user's input stays.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { FormProvider, useForm, useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Card } from '@qvo/design-system/cards/Card';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { FieldType } from './cardTemplates';
import { hasValue, renderFieldIcon, renderFieldSummary } from './fieldSummary';
import {
  pillStyles,
  type CardValues,
  type FieldFailure,
} from './useOnboardingCombinedPrefillsCardTemplate';

const ANIMATION_MS = 300;
const LARGEST_HEIGHT = 600;
/**
 * One shared object keeps the default identical between renders. An inline empty object would be
 * new each time and would make the reset effect run after every render.
 */
const NO_VALUES: CardValues = {};

export interface CollapsibleCardProps {
  title: string;
  fieldType: FieldType;
  /** Keep it stable: a new object resets the form. */
  initialData?: CardValues;
  required?: boolean;
  /**
   * Must reject when saving fails, since a resolved promise closes the card.
   */
  onSave: (values: CardValues) => Promise<void>;
  onCancel?: () => void;
  validation: (values: CardValues) => FieldFailure[];
  /** The input fields, which bind to the card's own form. */
  children: ReactNode;
  helperText?: string;
  pillText?: string;
  /** The card stays open while this is set. */
  serverError?: FieldFailure;
  /** Makes the expanded state controlled. */
  isExpanded?: boolean;
  /**
   * Replaces the card's own setter, so a parent that passes isExpanded has to update it from this
   * callback.
   */
  onExpansionChange?: (isExpanded: boolean) => void;
  testID: string;
}

type ViewProps = CollapsibleCardProps & { setIsExpanded: (isExpanded: boolean) => void };

/** A one-line summary that expands for editing in place. */
export function CollapsibleCard(props: CollapsibleCardProps) {
  const { initialData = NO_VALUES, serverError, testID } = props;
  const [isOpen, setIsOpen] = useState(Boolean(serverError));
  // The defaults apply only to undefined, so an isExpanded of false is still controlled by the
  // parent.
  const { isExpanded = isOpen, onExpansionChange: setIsExpanded = setIsOpen } = props;
  // Editing a field clears its error.
  const form = useForm<CardValues>({ defaultValues: initialData, mode: 'onChange' });
  const { reset, setError } = form;
  const view = { ...props, setIsExpanded };

  // An effect event reads the latest expansion state and setter without making them dependencies
  // of the effect that calls it.
  const applyServerError = useEffectEvent(() => {
    if (!serverError) return;
    setError(serverError.field, { type: 'server', message: serverError.message });
    if (!isExpanded) setIsExpanded(true);
  });
  // Loads new initial data and, once a server error goes away, returns the form to that data.
  // While the error is set, a reset would discard the input it refers to.
  useEffect(() => {
    if (!serverError) reset(initialData);
  }, [serverError, initialData, reset]);
  // The expansion state is a dependency because closing clears the errors. The effect then runs
  // again, restores the server error and reopens the card.
  useEffect(() => applyServerError(), [serverError, initialData, isExpanded]);

  return (
    <FormProvider {...form}>
      <Card testID={testID}>{isExpanded ? <EditView {...view} /> : <SummaryView {...view} />}</Card>
    </FormProvider>
  );
}

function SummaryView({
  title,
  fieldType,
  initialData = NO_VALUES,
  required,
  validation,
  pillText = '',
  serverError,
  setIsExpanded,
  testID,
}: ViewProps) {
  const { t } = useTranslation();
  const { clearErrors, getValues, reset } = useFormContext<CardValues>();
  const showFailures = useShowFailures();
  // Subscribes to the form, so the summary is drawn again after a reset or a save.
  const values = useWatch<CardValues>();
  const isPresent = hasValue(fieldType, values);
  // An optional card never shows the pill. A required one shows it when the value is absent or
  // fails validation, which therefore runs during render and must have no side effects.
  const needsInfo = required && (!isPresent || validation(values).length > 0);
  const summary = <Typography>{renderFieldSummary(fieldType, values)}</Typography>;

  // The failures are set last because both clearErrors and reset would remove them. The editor
  // thus opens with the existing problems already marked.
  const edit = () => {
    clearErrors();
    if (!serverError) reset(initialData);
    setIsExpanded(true);
    showFailures(validation(getValues()));
  };

  return (
    <Stack space={2}>
      <Columns alignY="center" space={2}>
        <Column>
          <CardHeader fieldType={fieldType} title={title}>
            {needsInfo && (
              <Pill label={pillText} {...pillStyles.info} testID={`${testID}-needs-info-pill`} />
            )}
          </CardHeader>
        </Column>
        <LinkButton
          color="primary"
          size="smWithoutPadding"
          label={t('editButtonLabel')}
          subject={title}
          onPress={edit}
          testID={`${testID}-edit-button`}
        />
      </Columns>
      {isPresent &&
        (fieldType === 'money' ? summary : <SessionReplayMaskAll>{summary}</SessionReplayMaskAll>)}
    </Stack>
  );
}

function EditView({
  title,
  fieldType,
  initialData = NO_VALUES,
  onSave,
  onCancel,
  validation,
  children,
  helperText,
  serverError,
  setIsExpanded,
  testID,
}: ViewProps) {
  const { t } = useTranslation();
  const { clearErrors, getValues, reset, setError } = useFormContext<CardValues>();
  const showFailures = useShowFailures();
  const [isSaving, setIsSaving] = useState(false);

  const close = () => {
    clearErrors();
    setIsExpanded(false);
  };
  // Old errors are cleared first so that only the current attempt's failures show. Any failure
  // stops the save before onSave is called.
  const save = async () => {
    clearErrors();
    const failures = validation(getValues());
    showFailures(failures);
    if (failures.length) return;
    setIsSaving(true);
    // Closing sits inside the try block, so a rejected save skips it and leaves the input in
    // place. The finally block enables the buttons again in both cases.
    try {
      await onSave(getValues());
      close();
    } catch {
      // The name general belongs to no input; GeneralError reads it and shows the message below
      // the fields.
      setError('general', { message: t('collapsibleCard:generalError') });
    } finally {
      setIsSaving(false);
    }
  };
  // Restores the initial data unless a server error is set, in which case the input is kept. The
  // parent hears of it only after the card has asked to close.
  const cancel = () => {
    if (!serverError) reset(initialData);
    close();
    onCancel?.();
  };

  return (
    <Opening>
      <Stack space={4}>
        <CardHeader fieldType={fieldType} title={title} />
        {children}
        <GeneralError />
        {fieldType === 'money' && helperText && (
          <Typography type="body.sm" color="tokens.text.subdued">
            {helperText}
          </Typography>
        )}
        <Inline alignX="between" alignY="center">
          <LinkButton
            color="secondary"
            label={t('cancelButtonLabel')}
            disabled={isSaving}
            onPress={cancel}
            testID={`${testID}-cancel-button`}
          />
          <Button
            size="sm"
            label={t('saveButtonLabel')}
            disabled={isSaving}
            onPress={() => void save()}
            testID={`${testID}-save-button`}
          />
        </Inline>
      </Stack>
    </Opening>
  );
}

/**
 * Sets one error for each failure and clears nothing, so callers clear old errors beforehand. If
 * two failures name the same field, the later message replaces the earlier.
 */
function useShowFailures() {
  const { setError } = useFormContext<CardValues>();
  return (failures: readonly FieldFailure[]) =>
    failures.forEach(({ field, message }) => setError(field, { message }));
}

interface CardHeaderProps {
  fieldType: FieldType;
  title: string;
  children?: ReactNode;
}

const CardHeader = ({ fieldType, title, children }: CardHeaderProps) => (
  <Inline space={2} alignY="center">
    {renderFieldIcon(fieldType)}
    <Typography type="label">{title}</Typography>
    {children}
  </Inline>
);

function GeneralError() {
  const { formState } = useFormContext<CardValues>();
  const message = formState.errors.general?.message;
  // The message type is wider than string because the card's values are loosely typed, so this
  // check narrows it and also covers the case without an error.
  if (typeof message !== 'string') return null;
  return (
    <Typography type="body.sm" color="tokens.text.critical">
      {message}
    </Typography>
  );
}

/**
 * Mounts together with the editor, so the animation plays on each expansion, while collapsing
 * simply removes the view. Halfway, at a progress of 0.5, the height limit is 300 and the opacity
 * 0.5. The final limit stays at LARGEST_HEIGHT, so an editor taller than 600 needs a larger
 * constant.
 */
function Opening({ children }: { children: ReactNode }) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: ANIMATION_MS })), [progress]);
  const style = useAnimatedStyle(() => ({
    maxHeight: progress.get() * LARGEST_HEIGHT,
    opacity: progress.get(),
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
