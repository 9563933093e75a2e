/*
 * Walks a new renter through the phone app's whole sign-up under Jest, with keys set for the
 * analytics, flag and monitoring SDKs. The helpers change an input or look for a text, and give
 * the app time to settle in between. The steps build on each other, so a screen that fails to
 * appear ends the walk there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { CardField } from '@stripe/stripe-react-native';

import { router } from '@qvo/navigation/router';
import { pressHardwareBack, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { watchForFaults } from './soundness';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: {
      scheme: 'orva',
      extra: {
        stripePublishableKey: 'pk_test_key',
        hasMapKey: true,
        build: {
          SINGULAR: { apiKey: 'key', secret: 'secret' },
          AMPLITUDE_API_KEY: 'key',
          AMPLITUDE_DEPLOYMENT_KEY: { native: 'key' },
          LAUNCH_DARKLY: { mobileKey: 'mob-key' },
          DATADOG_CLIENT_TOKEN: 'token',
          DATADOG_ENV: 'test',
          DATADOG_APPLICATION_ID: 'app',
          SOCURE_SDK_KEY: 'key',
        },
      },
    },
  },
}));

/**
 * Has to run at the top level, because it registers the beforeEach that empties the error list and
 * captures console.error.
 */
const expectSoundScreen = watchForFaults();

/**
 * Looks again after each wait of 1,000 ms, at most 30 times. The soundness check comes before the
 * final lookup, so a React error that kept the text away is reported instead of a mere missing
 * text.
 */
async function see(text: string | RegExp) {
  for (let seconds = 0; seconds < 30 && !screen.queryAllByText(text).length; seconds += 1) {
    await wait(1_000);
  }
  expectSoundScreen();
  screen.getAllByText(text);
}

/**
 * When several inputs share the label, the last one in the tree gets the text.
 */
async function fill(label: string, text: string) {
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1)!, text);
  await wait(1_000);
}

/**
 * Finds inputs by host type, without needing a label. The cast lets a plain string through where
 * the signature wants a component.
 */
async function typeIntoField(text: string) {
  fireEvent.changeText(screen.UNSAFE_getAllByType('TextInput' as never).at(-1)!, text);
  await wait();
}

it('takes a new renter through the sign-up to home, where Back leaves the app', async () => {
  const app = await renderApp();
  await see('Create account');
  await tap('Create account');
  await typeIntoField('6465550125');
  await tap('Send code');
  await typeIntoField('123456');
  await see('Phone number verified');
  await tap('Continue');

  await see('Create your account');
  await fill('First name (legal)', 'Mara');
  await fill('Last name (legal)', 'Quill');
  await fill('Email address', 'mara@example.com');
  await tap('Create account');

  await see('Search for your property');
  await fill('Search by property name or address', 'maple');
  await tap('Maple Court Apartments');
  await see('Which unit do you live in?');
  await tap('Unit 2B');
  await tap('Continue');
  await tap('Confirm address');

  await see('How much is your rent?');
  await fill('Estimated rent', '2051');
  await tap('Continue');
  await fill('Date of birth', '01021990');
  await fill('Social security number', '123450001');
  await tap('Continue');

  await see('You’ve been approved!');
  await tap('Continue');
  await see('Customize your schedule');
  await tap('20');
  await tap('Continue');

  await see('Add your card');
  // The card is never typed here: the event alone tells the form that it is complete.
  fireEvent(screen.UNSAFE_getByType(CardField), 'cardChange', { complete: true });
  await wait();
  await tap('Add card');
  await see(/We successfully added/);
  await tap('Continue');

  await see('You made it to the last step!');
  await tap(/I authorize Orva to charge my card/);
  await tap(/I agree to a recurring monthly membership fee/);
  await tap('Confirm');
  await see(/^Ready to go for/);
  await tap('Finish');
  await see('How did you hear about Orva?');
  await tap('Reddit');
  await tap('Submit');
  await see('Home');

  // Back must find no sign-up screen left in the history.
  await pressHardwareBack();
  expect(app.getPath()).toBe('/');
  expect(router.canGoBack()).toBe(false);
  expect(app.sent('/offer/*/accept')).toHaveLength(1);
  expectSoundScreen();
});
