/*
 * Drives the bill screens through the whole rendered app. A test starts it for one phone number
 * with some API answers replaced, goes to a path, presses things by id or text, and then checks
 * the screen, the requests or the logged events. The switching tests mostly share askForCard,
 * which stops where the confirmation sheet should appear. The final test instead puts the sheet
 * into a route of its own, so that it can make the sign-up callbacks fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  OrchestrationOnboardingNavigationContext,
  useOnboardingNavigation,
} from '@qvo/navigation/onboarding/onboardingNavigation';
import { OrvaError } from '@qvo/providers/api/errors';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { DDAtoVCSwitchModal } from './DDAtoVCSwitchModal';

// Resolves to true, so a copy counts as successful and the confirmation is shown.
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));

const RENTER = '2125550100';
/** Pays rent in a portal from the bank account. */
const GUS = '6175550105';
const SWITCH = '/bill/switch-selfpay';

/**
 * Serves both as a failing API answer and as the rejection of mocked callbacks.
 */
const refusal = new OrvaError({ code: 'G20000', message: 'No' });

async function open(path: string, options: Parameters<typeof renderApp>[0]) {
  // The mock is shared by the whole file. Without clearing it, the case without a number would
  // still see the copy made by the case before it.
  jest.mocked(copyText).mockClear();
  const app = await renderApp(options);
  await navigate(path);
  return app;
}

it('lists what the rent is made of and who it is paid to', async () => {
  // The second item has no name and an empty amount, so its row must read Unknown and $0.00. The
  // expected text runs together because the text content of the rows is joined without separators.
  const bill = [{ name: 'Rent', amount: '$1,934.56' }, { amount: '' }];
  await open('/bill-details', { phone: RENTER, answers: { 'GET /bill/*/details': { bill } } });
  expect(screen.getByTestId('rent-balance-details-line-items')).toHaveTextContent(
    'Rent$1,934.56Unknown$0.00',
  );
  expect(screen.getByTestId('property-details-address-line2')).toHaveTextContent(
    'Austin, TX 78701',
  );
  expect(screen.queryByTestId('need-help-button')).toBeNull();
});

it('lists a move-in bill from its breakdown, closed while it has only one item', async () => {
  const app = await open('/payments/move-in-details', {
    phone: '2135550115',
    flags: { 'move-in-bill-pull': true },
    answers: {
      'GET /bill/*/breakdown': { lineItems: [{ displayTitle: 'Deposit', amountCents: 123_456 }] },
    },
  });
  // A single item starts closed, so the label is missing until the header is tapped.
  expect(screen.queryByText('Deposit')).toBeNull();
  await tap('Details');
  // 123456 cents are shown as $1,234.56.
  expect(screen.getByText('$1,234.56')).toBeVisible();
  // Both data hooks run in the component, yet a move-in bill must not request the rent details.
  expect(app.requestsTo('GET /bill/*/details')).toEqual([]);
});

// The last column holds the expected copyText calls, and its length is also the number of
// confirmations: one after a copy, none without a number.
it.each([
  ['copies the account number', {}, [['000123456789']]],
  ['leaves the clipboard alone without a number', { 'GET /bill/dda/details': refusal }, []],
])('the help for a household bill %s', async (_, answers, copies) => {
  const app = await open('/biller/cc-oa-need-help-dda?billerAccountPublicId=ba_bank', {
    phone: '6175550101',
    answers,
  });
  await press('cc-oa-need-help-copy-account-number');
  expect(jest.mocked(copyText).mock.calls).toEqual(copies);
  expect(screen.queryAllByText('Account number copied')).toHaveLength(copies.length);
  // Expected in both cases, since a press is reported before the number is checked.
  expect(app.events('dda_help_menu_clicked')).toMatchObject([
    { object_type: 'copy_account_number', integration_type: 'early_pay_dda' },
  ]);
});

describe('switching to the virtual card', () => {
  // Goes from the bill through the help to the switch row. The answers decide whether that row
  // leads to the sheet or to the explanation.
  async function askForCard(answers = {}) {
    const app = await open('/bill-details', { phone: GUS, answers });
    await press('need-help-button');
    await press('oa-dda-vc-switch');
    await press('switch-orva-payment');
    // Covers the 2,000 ms that the row waits before it closes the menu and the sheet can open.
    await wait(2_000);
    return app;
  }

  it('is refused when the bill is not eligible', async () => {
    await askForCard({ [`GET ${SWITCH}/eligibility`]: { canSwitchToVc: false } });
    expect(screen.getByTestId('dda-to-vc-card-unavailable-modal')).toBeVisible();
    expect(screen.queryByTestId('switch-confirmation-modal')).toBeNull();
  });

  it('needs the acknowledgement, can be retried, and survives a failed refetch', async () => {
    // The first attempt is refused, which must leave the sheet open behind the error.
    const app = await askForCard({ [`POST ${SWITCH}`]: refusal });
    expect(screen.getByTestId('switch-confirmation-modal-cta')).toBeDisabled();
    await press('acknowledged-switch-checkbox');
    await press('switch-confirmation-modal-cta');
    await tap('Close');

    // Now the switch succeeds but the payment status cannot be read. The result must still be
    // logged as a success.
    delete app.answers[`POST ${SWITCH}`];
    app.answers['GET /payment/*/status'] = refusal;
    // The checkbox is not pressed again, because the acknowledgement outlives the failed attempt.
    await press('switch-confirmation-modal-cta');
    expect(app.getPath()).toBe('/bill-details/switch-to-vc');
    expect(app.events('oa_switch_payment_method_result')).toMatchObject([
      { result: 'failure' },
      { result: 'success', from_payment_method: 'early_pay_dda' },
    ]);
  });

  // The first list leads from the sign-up to the open sheet, the second from the finished switch
  // to home. The portal needs no further press after the switch.
  it.each([
    [
      'the portal',
      [
        'orva-anywhere-dda-single-primary-cta',
        'portal-item-2',
        'oa-dda-portal-question-mark-icon',
        'oa-dda-portal-debit-switch-tooltip-switch-link',
      ],
      [],
    ],
    [
      'the help',
      ['orva-anywhere-dda-single-page-help-button', 'oa-dda-vc-switch', 'switch-orva-payment'],
      ['orva-anywhere-intro-apply-button'],
    ],
  ])('ends a sign-up from %s on a home with the card', async (_, before, after) => {
    await renderApp({
      phone: '2125550130',
      experiments: { 'orva-anywhere-dda-portal': 'treatment' },
    });
    await tap('Keep going');
    // Presses the boxes in one go; the single wait after the loop lets the updates settle before
    // Confirm is tapped.
    for (const checkbox of screen.getAllByRole('checkbox')) fireEvent.press(checkbox);
    await wait();
    await tap('Confirm');
    for (const testID of before) await press(testID);
    // The help route goes through the delayed switch row, and both cases share the wait.
    await wait(2_000);
    await press('acknowledged-switch-checkbox');
    await press('switch-confirmation-modal-cta');
    await wait(1_000);
    for (const testID of after) await press(testID);

    expect(screen.getByText('March rent')).toBeVisible();
    expect(screen.queryByText('Orva Bank Account')).toBeNull();
  });

  it('is not sent again when finishing the sign-up fails afterward', async () => {
    // Each callback fails on its first call and succeeds from then on, so two of the three presses
    // below end in the error modal.
    const completeStep = jest.fn().mockRejectedValueOnce(refusal).mockResolvedValue(undefined);
    const completeOnboarding = jest
      .fn()
      .mockRejectedValueOnce(refusal)
      .mockResolvedValue(undefined);
    function DuringSignUp() {
      // Keeps the real navigation value and replaces only the two callbacks that finish the
      // sign-up.
      const navigation = { ...useOnboardingNavigation(), completeStep, completeOnboarding };
      const { modalRef, openModal } = useModalRef();
      // Opens the sheet on mount, so the test can skip the help menu and its delay.
      useEffect(openModal, [openModal]);
      return (
        <OrchestrationOnboardingNavigationContext value={navigation as never}>
          <DDAtoVCSwitchModal ref={modalRef} testID="sheet" />
        </OrchestrationOnboardingNavigationContext>
      );
    }
    const app = await open('/flows/split-rent/dda-need-help', {
      phone: '2125550130',
      experiments: { 'orva-anywhere-dda-portal': 'treatment' },
      answers: { [`POST ${SWITCH}`]: {} },
      routes: { 'flows/split-rent/(accept-offer)/dda-need-help': DuringSignUp },
    });
    await press('acknowledged-switch-checkbox');
    await press('switch-confirmation-modal-cta');
    await tap('Close');
    await press('switch-confirmation-modal-cta');
    await tap('Close');
    await press('switch-confirmation-modal-cta');

    // Three presses send one switch request: once the switch has gone through, a retry repeats
    // only what is left of the sign-up.
    expect(app.sent(SWITCH)).toHaveLength(1);
    expect(completeOnboarding).toHaveBeenCalledTimes(2);
  });
});
