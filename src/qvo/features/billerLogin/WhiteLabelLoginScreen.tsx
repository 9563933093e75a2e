import { useEffect, useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';
import { BillerAuthSessionAuthStatus } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthStatus';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { AuthFormRenderer } from './form/AuthFormRenderer';
import { BillerAuthRequestContent } from './form/BillerAuthRequestContent';
import { BillerHeader } from './form/BillerHeader';
import { TrustBadges } from './form/TrustBadges';
import { chooseOverlay, type ExitPhase } from './overlays/chooseOverlay';
import { LoginSheets } from './overlays/LoginSheets';
import { MultiBillLoadingModal } from './overlays/MultiBillLoadingModal';
import { ReconnectedModal } from './overlays/ReconnectedModal';
import { useOneModalAtATime } from './overlays/useOneModalAtATime';
import { WhiteLabelAuthErrorModal } from './overlays/WhiteLabelAuthErrorModal';
import { InvalidModalType, isOneTapStep, isStepValid, type FieldMap } from './session/authSession';
import { useWhiteLabelAuthFlow } from './session/useWhiteLabelAuthFlow';
import { useLoginAnalytics } from './useLoginAnalytics';
import { useMultiBillPull } from './useMultiBillPull';

export function WhiteLabelLoginScreen() {
  const { billerAccountPublicId } = useTextParams();
  return billerAccountPublicId ? <BillerLogin /> : <BillNotLoaded reads={[]} />;
}

/** Signs the user in to a biller's own site, to connect a bill or to reconnect one. */
function BillerLogin() {
  const { t } = useTranslation('whiteLabelLogin');
  const { billerAccountPublicId, billerName, reauth, billerId, aggregateId } = useTextParams();
  const isReauth = reauth === 'true';
  const { iconRound40 } = useBillerImageUrls(billerId, aggregateId);

  const auth = useWhiteLabelAuthFlow({ billerAccountPublicId, isFocused: useIsFocused() });
  const { authResponse, isConnecting, terminalStatus, invalidModalType } = auth;
  const step = authResponse?.authState;
  const { logSubmit, logWaitClick } = useLoginAnalytics(billerName, authResponse);

  const { inBillPullState, startBillPull } = useMultiBillPull({
    billerAccountPublicId,
    billerName,
  });
  useEffect(() => {
    if (!isReauth && terminalStatus === BillerAuthSessionAuthStatus.SUCCEEDED) startBillPull();
  }, [isReauth, terminalStatus, startBillPull]);

  // No default values: the server must not get a field that it has not asked for yet.
  const form = useForm<FieldMap>();
  const values = useWatch({ control: form.control });
  const [codeResets, setCodeResets] = useState(0);
  const [closedRejection, setClosedRejection] = useState<BillerAuthSession>();
  const [exit, setExit] = useState<ExitPhase>('none');

  const overlay = chooseOverlay({
    ...auth,
    errorDetails: authResponse?.errorDetails,
    rejection: closedRejection === authResponse ? null : invalidModalType,
    isReauth,
    exit,
  });
  const modal = useOneModalAtATime(overlay.modal);

  const submit = () => {
    logSubmit();
    auth.submitForm({ ...form.getValues() });
  };
  const closeRejection = () => {
    setClosedRejection(authResponse);
    if (invalidModalType !== InvalidModalType.CODE) return;
    form.setValue('OTP', '');
    setCodeResets((count) => count + 1);
  };
  const goToBills = () => {
    setExit('leaving');
    router.dismissTo(Screens.BILLS);
  };
  const confirmExit = () => {
    logWaitClick('exit_connection_confirmation');
    goToBills();
  };
  const requestExit = () => {
    auth.setPauseAuthFlow(true);
    if (inBillPullState) return confirmExit();
    logWaitClick('exit_connection');
    setExit('asking');
  };
  const resume = () => {
    logWaitClick('exit_connection_abandon');
    auth.setPauseAuthFlow(false);
    setExit('none');
  };

  return (
    <FormProvider {...form}>
      <Page backgroundColor="lighter" stickyFooter testID="white-label-login-screen">
        <Page.Content gap={8}>
          {isOneTapStep(step) ? (
            <BillerAuthRequestContent billerName={billerName} />
          ) : (
            <>
              <BillerHeader imageUrl={iconRound40} />
              <AuthFormRenderer key={codeResets} currentAuthState={step} onOtpCompleted={submit} />
              <TrustBadges />
            </>
          )}
        </Page.Content>
        {!isOneTapStep(step) && (
          <Page.Footer>
            <Button
              label={t(isConnecting ? 'loadingStates.authenticating' : 'form.connectButton')}
              disabled={isConnecting || auth.isActionDisabled || !isStepValid(authResponse, values)}
              onPress={submit}
              testID="connect-button"
            />
          </Page.Footer>
        )}
      </Page>
      <MultiBillLoadingModal
        visible={modal === 'loading'}
        inBillPullState={inBillPullState}
        handleCtaPress={requestExit}
      />
      <WhiteLabelAuthErrorModal
        visible={modal === 'error'}
        errorDetails={authResponse?.errorDetails}
        onGoToBills={goToBills}
      />
      {isReauth && <ReconnectedModal visible={modal === 'reconnected'} billerName={billerName} />}
      <LoginSheets
        sheet={overlay.sheet}
        onCloseRejection={closeRejection}
        onExit={confirmExit}
        onResume={resume}
      />
    </FormProvider>
  );
}
