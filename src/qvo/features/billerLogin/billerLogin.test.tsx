import { fireEvent, screen, within } from '@testing-library/react-native';

import { queryClient } from '@qvo/providers/api/queryClient';
import { enter, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { isStepValid } from './session/authSession';

const POLL_MS = 5_500;
const ROUTE = '/bills/bill-connect/white-label-login?billerName=Finch';

async function openLogin(query = '&billerAccountPublicId=ba_login') {
  const app = await renderApp({ phone: '7025550104' });
  await navigate(ROUTE + query);
  return { ...app, logins: () => app.sent('/biller/*/auth') };
}

async function logIn(username: string, password = 'secret') {
  await enter('username-field', username);
  await enter('password-field', password);
  await press('connect-button');
}

async function enterCode(code: string) {
  const [firstCell] = within(screen.getByTestId('verification-code')).getAllByDisplayValue('');
  fireEvent.changeText(firstCell!, code);
  await wait();
}

describe('logging in to a biller', () => {
  it.each([
    ['maria', '/bills/bill-connect/confirmation'],
    ['tap-maria', '/bills/bill-connect/confirmation'],
    ['none-maria', '/bills/bill-connect/bill-unavailable'],
  ])('as %s polls until it reaches %s', async (username, path) => {
    const app = await openLogin();
    await wait(POLL_MS);
    await logIn(username);
    await wait(5 * POLL_MS);

    expect(app.getPath()).toBe(path);
    expect(app.logins()[0]).toEqual({});
    expect(app.logins().at(-1)).toMatchObject({
      fieldMap: { USERNAME: username, PASSWORD: 'secret' },
    });
    expect(
      JSON.stringify(
        queryClient
          .getMutationCache()
          .getAll()
          .map(({ state }) => state),
      ),
    ).not.toContain('secret');
  });

  it('keeps rejected credentials, clears a rejected code, and sends only fields it has shown', async () => {
    const app = await openLogin();
    await wait(POLL_MS);
    await logIn('otp-maria', 'wrong');
    await tap('Try again');
    expect(screen.getByDisplayValue('otp-maria')).toBeOnTheScreen();

    await logIn('otp-maria');
    await enterCode('111111');
    await tap('Close');
    await enterCode('123456');

    expect(screen.getByText('Getting your current bill')).toBeOnTheScreen();
    expect(app.logins().slice(2)).toMatchObject([
      { fieldMap: expect.not.objectContaining({ OTP: expect.anything() }) },
      { fieldMap: { OTP: '111111' } },
      { fieldMap: { USERNAME: 'otp-maria', PASSWORD: 'secret', OTP: '123456' } },
    ]);
  });

  it('keeps pulling the bill after a failed request and an empty response', async () => {
    const app = await openLogin();
    await wait(POLL_MS);
    await logIn('maria');
    app.answers['GET /bill'] = new Error('offline');
    await wait(2 * POLL_MS);
    app.answers['GET /bill'] = [];
    await wait(POLL_MS);
    expect(screen.getByText('Getting your current bill')).toBeOnTheScreen();

    delete app.answers['GET /bill'];
    await wait(3 * POLL_MS);
    expect(app.getPath()).toBe('/bills/bill-connect/confirmation');
  });

  it('reconnects a bill without pulling it', async () => {
    const app = await openLogin('&billerAccountPublicId=ba_first&reauth=true');
    await wait(POLL_MS);
    await logIn('maria');
    await wait(2 * POLL_MS);

    expect(screen.getByText('Your bill is reconnected')).toBeOnTheScreen();
    await tap('Go to Bills');
    expect(app.getPath()).toBe('/bills');
  });

  it('explains several accounts, and stops for good after a failed request', async () => {
    const app = await openLogin();
    await wait(POLL_MS);
    await logIn('two-maria');
    expect(screen.getByText(/multiple active accounts/)).toBeOnTheScreen();
    await tap('Go to Bills');

    app.answers['POST /biller/*/auth'] = new Error('offline');
    await navigate(`${ROUTE}&billerAccountPublicId=ba_login`);
    await wait(4 * POLL_MS);
    expect(screen.getByText(/can’t connect your account/)).toBeOnTheScreen();
    expect(app.logins()).toHaveLength(3);
  });

  it('pauses while it asks whether to exit, and logs each answer once', async () => {
    const app = await openLogin();
    await tap('Exit connection');
    await wait(2 * POLL_MS);
    expect(app.logins()).toEqual([]);

    await tap('Go back');
    await tap('Exit connection');
    await tap('Continue');

    expect(app.getPath()).toBe('/bills');
    expect(app.events('cc_connect_account_wait_clicked')).toMatchObject(
      [
        'exit_connection',
        'exit_connection_abandon',
        'exit_connection',
        'exit_connection_confirmation',
      ].map((object_name) => ({ object_name })),
    );
  });
});

it.each([
  [undefined, ' 123456 ', true],
  [undefined, '12345', false],
  ['^\\d{4}$', '123456', false],
  ['(broken', '123456', true],
])('with the pattern %s the code "%s" is valid: %s', (pattern, OTP, expected) => {
  const authValidations: Record<string, string> = pattern ? { OTP: pattern } : {};
  expect(isStepValid({ authState: 'SMS_OTP_MFA_REQUESTED', authValidations }, { OTP })).toBe(
    expected,
  );
});
