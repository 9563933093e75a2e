/*
 * Draws the full-screen success message of a plan paid in two parts and logs one event when it is
 * shown and another when its button is pressed. The namespace and pay type pick an entry from the
 * looks table, which supplies the picture, the group of texts and the lines to list. Amounts and
 * dates are taken from the payments by category and handed to the translations as named values.
 * The component keeps no state: the parent owns `visible` and has to clear it when `onClose` is
 * called.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { OrvaVozezareEvent, OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import { oaSuccessLooks, type OASuccessNamespace } from './oaSuccessLooks';

const { stacks } = getTheme().spacing;

const { OA_DP_SUCCESS_CLICKED, OA_DP_SUCCESS_VIEWED } = Analytics.Events;

/**
 * The parent passes everything in, so the same content serves both namespaces; the whole object
 * also goes to `getTextValues`.
 */
export interface OAPaymentSuccessContentProps {
  /**
   * Also the stem of the inner test ids, such as `-graphic`, `-icon` and `-dismiss-button`.
   */
  testID: string;
  /**
   * Each change from false to true logs one view event, and so does mounting with it already true.
   */
  visible: boolean;
  /**
   * Runs for the button and for the modal's own close request, so it must cope with either.
   * Nothing here hides the modal by itself.
   */
  onClose: () => void;
  /** The whole bill, in cents. */
  fullPaymentAmount: string;
  /**
   * Picks the look together with the namespace, and is also translated to the `integration_type`
   * sent with both events.
   */
  payType: BillStatusOrvaVozezarePayType;
  /**
   * Searched by category and not by position. If a category occurs twice, the earliest entry is
   * the one that is used.
   */
  payments: readonly PaymentStatusFull[];
  /**
   * Selects the translation file and the row of the looks table together, so the two must offer
   * the same groups and keys.
   */
  translationNamespace: OASuccessNamespace;
}

/**
 * Builds the values that the translated texts may name. A payment that is missing leaves undefined
 * for the formatters, so an empty list, as during loading, still renders.
 */
function getTextValues({ payments, fullPaymentAmount }: OAPaymentSuccessContentProps) {
  const first = payments.find(
    ({ category }) => category === PaymentStatusFullCategory.DOWN_PAYMENT,
  );
  // The second amount goes through `getCurrentAmount`, while the first is read straight from
  // `totalAmountCents`, so the two are not interchangeable.
  const second = payments.find(({ category }) => category === PaymentStatusFullCategory.REPAYMENT);
  return {
    fullPaymentAmount: formatDollarAmount(fullPaymentAmount, { showCents: false }),
    firstPaymentAmount: formatDollarAmount(first?.totalAmountCents),
    firstPaymentProcessingDate: formatLocalDate(first?.dueDate),
    secondPaymentAmount: formatDollarAmount(getCurrentAmount(second)),
    secondPaymentProcessingDate: formatLocalDate(second?.dueDate),
  };
}

export function OAPaymentSuccessContent(props: OAPaymentSuccessContentProps) {
  const { testID, visible, onClose, payType, translationNamespace } = props;
  const { t } = useTranslation(translationNamespace);
  const { logEvent } = useAnalytics();
  // The inner table is partial, so this can be undefined: `ccOaPaymentSuccess` with `STANDARD_DDA`
  // has no entry, while `oaPaymentSuccess` with the same pay type has one.
  const look = oaSuccessLooks[translationNamespace][payType];
  const integration_type = OrvaVozezareIntegrationType[payType];

  // An effect event reads the latest `logEvent` and `integration_type` without making them
  // dependencies. As ordinary dependencies, a new `logEvent` function could log a second view of a
  // modal that had stayed open.
  const onShow = useEffectEvent(() => {
    void logEvent(OA_DP_SUCCESS_VIEWED, { integration_type });
  });
  useEffect(() => {
    if (visible) onShow();
  }, [visible]);

  // This return has to stay below all the hooks, because React needs the same hooks to run in the
  // same order on each render.
  if (!look) return null;

  const { group, Graphic, lines } = look;
  const values = getTextValues(props);
  // A plan of one payment has no second one to announce.
  const shownLines = lines.filter(
    ([, key]) => key !== 'secondPaymentMessage' || values.secondPaymentProcessingDate,
  );
  // Only the button comes through here. A close request from the modal calls `onClose` directly
  // and therefore logs no click.
  const close = () => {
    const object_type = OrvaVozezareEvent.VIEW_CARD_DETAILS;
    void logEvent(OA_DP_SUCCESS_CLICKED, { object_type, integration_type });
    onClose();
  };

  // The description and the lines share `values`, so a translation may name any of its five
  // fields. `boldPurple` is the tag name the translations use for emphasised text and must match
  // them exactly.
  return (
    <FullScreenModal visible={visible} transparent animationType="slide" onRequestClose={onClose}>
      <Page backgroundColor="brand" testID={testID}>
        <Page.Content fillHeight>
          <Stack sizing="fluid" alignY="center" space={stacks.spacing_100}>
            <Box alignX="center" testID={`${testID}-graphic`}>
              <Graphic />
            </Box>
            <Typography type="page.title" align="center">
              {t(`${group}.title`)}
            </Typography>
            <Typography align="center">{t(`${group}.description`, values)}</Typography>
            <Surface radius="xxxl" elevation="raised" padding={stacks.spacing_100}>
              <Stack space={stacks.spacing_100} divider={<Divider />}>
                {shownLines.map(([Icon, key]) => (
                  <Columns key={key} space={stacks.spacing_75} alignY="center">
                    <Icon width={24} height={24} testID={`${testID}-icon`} />
                    <Column>
                      <Typography>
                        <Trans
                          t={t}
                          i18nKey={`${group}.${key}`}
                          values={values}
                          components={{
                            boldPurple: <Typography type="body.bold" color="tokens.text.action" />,
                          }}
                        />
                      </Typography>
                    </Column>
                  </Columns>
                ))}
              </Stack>
            </Surface>
          </Stack>
        </Page.Content>
        <Page.Footer backgroundColor="brand">
          <Button
            label={t(`${group}.ctaLabel`)}
            onPress={close}
            testID={`${testID}-dismiss-button`}
          />
        </Page.Footer>
      </Page>
    </FullScreenModal>
  );
}
