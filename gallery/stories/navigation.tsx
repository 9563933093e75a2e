/*
 * Serves both a gallery of headers and menus and a set of whole screens from one route. The
 * `screen` parameter of the address picks an entry from a table of ready elements; without one,
 * the gallery appears, with a link for each entry. Both are rendered beneath the same providers,
 * so the samples find the API, safe area, experiment and modal contexts they may ask for. Small
 * local components hold the state that the interactive samples need.
 */
import { Link, useLocalSearchParams } from 'expo-router';
import { SafeAreaProviderCompat } from 'expo-router/react-navigation';
import { useState, type ReactElement, type ReactNode } from 'react';
import { z } from 'zod';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Form } from '@qvo/design-system/forms/Form';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ExperimentationProvider } from '@qvo/experimentation/ExperimentationProvider';
import { PhoneConfirmBrandedValuePropPage } from '@qvo/features/auth/valueProposition/PhoneConfirmBrandedValuePropPage';
import { PhoneEntryBrandedValuePropPage } from '@qvo/features/auth/valueProposition/PhoneEntryBrandedValuePropPage';
import { PhoneEntrySimpleValuePropPage } from '@qvo/features/auth/valueProposition/PhoneEntrySimpleValuePropPage';
import { CallMeContainer } from '@qvo/features/help/CallMeContainer';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { MenuModal } from '@qvo/features/help/MenuModal';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import { WelcomeCarouselScreen } from '@qvo/features/welcome/WelcomeCarouselScreen';
import { WelcomeSingleScreen } from '@qvo/features/welcome/WelcomeSingleScreen';
import { AccountHeader } from '@qvo/navigation/headers/AccountHeader';
import { ProgressBarHeader } from '@qvo/navigation/headers/ProgressBarHeader';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';
import { renderIconHeader } from '@qvo/navigation/headers/renderIconHeader';
import { renderIconLinkButtonHeader } from '@qvo/navigation/headers/renderIconLinkButtonHeader';
import { renderOrvaLogoHeader } from '@qvo/navigation/headers/renderOrvaLogoHeader';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { ApiProvider } from '@qvo/providers/api/ApiProvider';

import { Stories, Story } from '../Story';

/**
 * Builds the same screen with or without a credit. Called with no argument, it still passes a
 * `referralInformation` object, whose `referralAmount` is undefined.
 */
const referee = (referralAmount?: number) => (
  <WelcomeSingleScreen referralInformation={{ referralAmount }} screenContext="referee" />
);

/**
 * `phone` needs at least one character, while `code` may stay empty, so a screen that asks only
 * for the phone number is not held back by the code it never shows.
 */
const phoneForm = z.object({ phone: z.string().min(1), code: z.string() });
const nothing = () => {};
/**
 * Gives a page the form it expects above it. The defaults cover both keys of `phoneForm`, so the
 * phone and code pages can share this wrapper.
 */
const inForm = (page: ReactElement) => (
  <Form schema={phoneForm} defaultValues={{ phone: '', code: '' }}>
    {page}
  </Form>
);

/** Whole screens, each at an address of its own. */
const screens: Record<string, ReactElement> = {
  welcome: <WelcomeCarouselScreen />,
  referee: referee(),
  refereeWithCredit: referee(5000),
  phoneSimple: inForm(<PhoneEntrySimpleValuePropPage onSubmit={nothing} />),
  phoneBranded: inForm(<PhoneEntryBrandedValuePropPage variant="treatmentB" onSubmit={nothing} />),
  codeBranded: inForm(
    <PhoneConfirmBrandedValuePropPage
      variant="treatmentC"
      formattedPhone="(555) 010-1234"
      isRecaptchaComplete
      isSubmitting={false}
      onSubmit={nothing}
      handleResendPress={(onSuccess) => onSuccess?.()}
    />,
  ),
};

/**
 * Stands in for the experiment service: flags are off, no variant is assigned, and the
 * asynchronous calls resolve without doing anything. The branded pages above therefore get their
 * variant through a prop. It is created once outside the component, so the provider receives the
 * same object on every render.
 */
const noFlags = {
  onUserChanged: async () => {},
  refresh: async () => {},
  isFeatureFlagEnabled: () => false,
  getExperimentAssignedVariant: () => undefined,
  supportsOverrides: () => false,
  flush: async () => {},
};

/**
 * All three keys are required, but `ReactNode` admits null, so an empty place has to be written
 * out as `left={null}`.
 */
const Bar = ({ left, title, right }: Record<'left' | 'title' | 'right', ReactNode>) => (
  <Columns alignX="between" alignY="center" background="tokens.background.lighter" padding={2}>
    {left}
    {title}
    {right}
  </Columns>
);

/**
 * `openModal` and `closeModal` act through `modalRef`, so the ref has to reach `MenuModal`.
 * `renderHelpHeader` returns a function, and the second pair of parentheses calls it to get the
 * element; without them React would be handed a function, which it does not render.
 */
const HelpMenu = () => {
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <>
      {renderHelpHeader({ onPress: openModal })()}
      <MenuModal
        ref={modalRef}
        options={[HelpCenterOption, RestartOnboardingOption, LogoutOption]}
        closeModal={closeModal}
      />
    </>
  );
};

/**
 * The state setter serves as the ref callback: React calls it with the container's handle on
 * mounting and with null on unmounting.
 */
const CallMe = () => {
  // Null until the container has mounted, and a press in that time does nothing because of
  // `handle?.open()`.
  const [handle, setHandle] = useState<{ open: () => void } | null>(null);
  return (
    <>
      <Button size="sm" color="secondary" label="Call me" onPress={() => handle?.open()} />
      <CallMeContainer ref={setHandle} />
    </>
  );
};

/**
 * Walks the bar forward an eighth at a time: step 1 gives 0.125 and step 4 gives 0.5. At step 3
 * the header is told to hide and at step 4 to show again, so both transitions can be watched. The
 * surrounding box keeps its height of 72, so the button stays in place meanwhile.
 */
const Progress = () => {
  const [step, setStep] = useState(1);
  return (
    <>
      <Box height={72} background="tokens.surface.subdued">
        <ProgressBarHeader isVisible={step !== 3} progress={step / 8} />
      </Box>
      <Button size="sm" color="secondary" label="Next" onPress={() => setStep(step + 1)} />
    </>
  );
};

export default function NavigationStories() {
  // The parameter is absent on the plain address; the lookup then uses '', which is no key of
  // `screens`, and falls through to `Parts`. With `?screen=referee` it finds that element instead.
  const { screen } = useLocalSearchParams<{ screen?: string }>();
  return (
    <ApiProvider>
      <SafeAreaProviderCompat>
        <ExperimentationProvider service={noFlags}>
          <ModalProvider>{screens[screen ?? ''] ?? <Parts />}</ModalProvider>
        </ExperimentationProvider>
      </SafeAreaProviderCompat>
    </ApiProvider>
  );
}

/**
 * The links come from the keys of `screens`, so adding an entry there is enough to make it
 * reachable. Among the headers, some helpers are called twice, as in `renderOrvaLogoHeader()()`,
 * because the first call only returns a render function; the others are passed on after one call.
 */
const Parts = () => (
  <Stories>
    <Story name="Screens">
      {Object.keys(screens).map((name) => (
        <Link key={name} href={`/navigation?screen=${name}`}>
          <Typography link>{name}</Typography>
        </Link>
      ))}
    </Story>
    <Story name="Headers">
      <Bar
        left={renderDefaultBackHeader({ canGoBack: true })}
        title={renderOrvaLogoHeader()()}
        right={<HelpMenu />}
      />
      <Bar
        left={renderCloseHeader({ canGoBack: true })}
        title={renderTextHeader('bills.selectProvider')()}
        right={renderIconHeader({ icon: ArrowPathIcon, accessibilityLabel: 'Refresh' })}
      />
      <Bar
        left={null}
        title={null}
        right={renderIconLinkButtonHeader({ icon: ArrowPathIcon, label: 'Refresh' })}
      />
    </Story>
    <Story name="AccountHeader">
      <AccountHeader />
    </Story>
    <Story name="ProgressBarHeader">
      <Progress />
    </Story>
    <Story name="CallMeContainer">
      <CallMe />
    </Story>
  </Stories>
);
