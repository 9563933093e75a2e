/*
 * Shows a user with frozen credit what to do next and offers one or two ways on. The product
 * category decides whether paying in full is offered, and the `reattempt` URL parameter decides
 * which title appears and whether the body text does. Checking again opens the soft credit check
 * screen that the caller names, while paying in full hands the evaluation to
 * `useEvaluateOfferForPayInFull` and deals here with its failure only. That hook's flags block
 * both buttons, so no second way can be taken during an evaluation.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  BellWithWarning,
  OutlineBankNotesIcon,
  OutlineEnvelopeIcon,
  OutlineProcessingIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Card } from '@qvo/design-system/cards/Card';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { useEvaluateOfferForPayInFull } from '../useEvaluateOfferForPayInFull';

const { stacks } = getTheme().spacing;
const { FrozenCreditCheckAgainCtaClickedAnalyticsEvent, FrozenCreditPifCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingMoveInEvents;

const logger = getLogger('FrozenCreditPage');

export function FrozenCreditPage({ softCreditCheckScreen }: { softCreditCheckScreen: string }) {
  const { t } = useTranslation('onboardingFrozenCredit');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  // Gates the pay-in-full instruction and the secondary button alike, so the text doesn't mention
  // a choice that has no button. Change both places together.
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  // URL parameters are text, so this compares with the string 'true'. A missing parameter, or
  // another value such as '1', gives the initial title without the body.
  const isReattempt = useTextParams().reattempt === 'true';
  // Paying in full here completes the credit check step alone. The page itself neither marks a
  // step nor navigates after success; that is left to the hook.
  const { evaluateOffer, isLoading, isPending } = useEvaluateOfferForPayInFull({
    stepsToMarkAsComplete: [OnboardingStepStep.CREDIT_CHECK],
  });
  // Either flag disables both buttons, but only `isPending` turns on the spinner of the secondary
  // one.
  const isBlocked = isLoading || isPending;

  const checkAgain = () => {
    void logEvent(FrozenCreditCheckAgainCtaClickedAnalyticsEvent());
    // A push keeps this page below the credit check in the history. The parameter has the name and
    // value that `isReattempt` reads above.
    router.push({ pathname: softCreditCheckScreen, params: { reattempt: 'true' } });
  };
  const payInFull = async () => {
    void logEvent(FrozenCreditPifCtaClickedAnalyticsEvent());
    try {
      // A rejection is caught here so that it doesn't escape from the button's `onPress`. The user
      // stays on the page and can try again.
      await evaluateOffer();
    } catch (error) {
      logger.error('Error evaluating offer', undefined, error);
      openErrorModal();
    }
  };

  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_100} align="center">
            <BellWithWarning testID="frozen-credit-bell-with-warning" />
            <Typography type="hero.md" align="center" testID="frozen-credit-title">
              {t(isReattempt ? 'title.reattempt' : 'title.initial')}
            </Typography>
            {isReattempt && (
              <Typography align="center" testID="frozen-credit-body">
                {t('body')}
              </Typography>
            )}
          </Stack>
          <Card>
            <Stack space={stacks.spacing_100} divider={<Divider />}>
              <Instruction
                Icon={OutlineEnvelopeIcon}
                testID="frozen-credit-instructions-check-email"
              >
                {t('instructions.checkEmail')}
              </Instruction>
              <Instruction
                Icon={OutlineProcessingIcon}
                testID="frozen-credit-instructions-come-back"
              >
                <Trans
                  t={t}
                  i18nKey="instructions.comeBack"
                  components={{
                    bold: <Typography type="body.bold" color="tokens.text.link.inline" />,
                  }}
                />
              </Instruction>
              {isMoveIn && (
                <Instruction Icon={OutlineBankNotesIcon} testID="frozen-credit-instructions-or-pif">
                  {t('instructions.orPif')}
                </Instruction>
              )}
            </Stack>
          </Card>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_75}>
          <Button
            label={t('primaryButtonCTA')}
            disabled={isBlocked}
            onPress={checkAgain}
            testID="frozen-credit-primary-cta-button"
          />
          {isMoveIn && (
            <Button
              color="secondary"
              label={t('secondaryButtonCTA')}
              loading={isPending}
              disabled={isBlocked}
              onPress={payInFull}
              testID="frozen-credit-secondary-cta-button"
            />
          )}
        </Stack>
      </Page.Footer>
    </Page>
  );
}

interface InstructionProps {
  /**
   * Capitalized because JSX takes a lowercase tag for a built-in element, not for a variable.
   */
  Icon: Drawing;
  children: ReactNode;
  testID: string;
}

/**
 * The arrow function is assigned below `FrozenCreditPage`, which works because the page looks it
 * up only while rendering, when the module has finished loading. `testID` goes on the text, not on
 * the row.
 */
const Instruction = ({ Icon, children, testID }: InstructionProps) => (
  <Columns space={stacks.spacing_75} alignY="center">
    <Column sizing="content">
      <Icon width={24} height={24} />
    </Column>
    <Column>
      <Typography testID={testID}>{children}</Typography>
    </Column>
  </Columns>
);
