import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import {
  allowRequests,
  beginSignUp,
  enter,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';
import { getGetUnconfirmedChangesQueryKey } from '@qvo/providers/api/codegen/account/account';
import { HttpError } from '@qvo/providers/api/errors';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { shareText } from '@qvo/services/share/share';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { OnboardingP2pIntroContainer } from './containers';
import { InviteYourPropertyPage } from './InviteYourPropertyPage';
import { findLandlordScreen } from './P2PPropertyConfirmation';
import { PropertyAcceptPage } from './PropertyAcceptPage';
import { RemindYourPropertyPage } from './RemindYourPropertyPage';
import { SetUpPropertyPage } from './SetUpPropertyPage';
import { WaitingForPropertyToConfirmPage } from './WaitingForPropertyToConfirmPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@qvo/services/share/share', () => ({ shareText: jest.fn(async () => true) }));

const { ONBOARDING, REAPPLY, STEP_UP, RELINK } = UserOnboardingFlow;
const { P2P_WAITING_FOR_PROPERTY_TO_CONFIRM, P2P_LANDLORD_EMAIL, ORVA_VOZEZARE_ADDRESS_ENTRY } =
  PersistKey;

const INVITE = 'POST /biller/ba/invite/generate';
const LINK = 'https://invite.example/1';
const failure = new HttpError(500, '');
const homeAddress = { addressLine1: '1 Old Road', city: 'Reno', state: 'NV', zipCode: '89501' };
const newAddress = { addressLine1: '2 New Road', city: 'Reno', state: 'NV', zipCode: '89502' };
const completeStep = jest.fn(async () => {});

const setAccount = (address: object = homeAddress) => {
  signUp.answers['GET /account'] = {
    enterOnboardingCategory: 'SPLIT_RENT',
    customer: { firstName: 'Ann', address },
    productConnections: [
      {
        categoryType: 'SPLIT_RENT',
        status: 'PENDING',
        offerId: 'offer',
        billerConnection: {
          billerAccountPublicId: 'ba',
          billerType: 'P2P',
          billerAddress: newAddress,
        },
      },
    ],
  };
};

beforeEach(async () => {
  jest.clearAllMocks();
  await beginSignUp();
  setAccount();
  signUp.answers[INVITE] = { link: LINK };
  signUp.navigation = { completeStep };
  allowRequests(
    'GET /account/onboarding/status',
    'GET /biller/ba/p2p-connection-status',
    'GET /offer/offer',
    'POST /account/ba/unconfirmed-changes',
    'POST /biller/invite/cancel',
  );
});

/** Opens a page in the tree of a flow, among the pages that it may lead to. */
const open = (
  Page: ComponentType,
  url: string,
  others: string[] = [],
  flow: UserOnboardingFlow = ONBOARDING,
) =>
  openScreen(
    () => (
      <UserOnboardingFlowProvider value={flow}>
        <Page />
      </UserOnboardingFlowProvider>
    ),
    url,
    others,
  );

describe('the invite', () => {
  const openInvite = (flow: UserOnboardingFlow = ONBOARDING) =>
    open(InviteYourPropertyPage, '/onboarding/invite-your-property', [], flow);

  it.each([
    [ONBOARDING, '1 Old Road'],
    [RELINK, '2 New Road'],
  ])('names the home in question and lets the renter on: %s', async (flow, line) => {
    await openInvite(flow);
    expect(screen.getByTestId('continue-button')).toBeDisabled();
    await press('share-button');
    const [message] = jest.mocked(shareText).mock.calls[0]!;
    expect(message).toMatch(new RegExp(`Ann at ${line}.*\n\n${LINK}$`));
    expect(screen.getByTestId('continue-button')).toBeEnabled();
  });

  it.each(['share-button', 'copy-button'])(
    'is nothing without its link, which a press on the %s asks for again',
    async (button) => {
      signUp.answers[INVITE] = failure;
      await openInvite();
      signUp.answers[INVITE] = { link: LINK };
      await press(button);
      expect(getSent()).toHaveLength(2);
      expect([shareText, copyText].flatMap((send) => jest.mocked(send).mock.calls)).toEqual([]);
      expect(screen.queryByText('Link copied')).toBeNull();
      expect(screen.getByTestId('continue-button')).toBeDisabled();
      await press(button);
      expect(screen.getByTestId('continue-button')).toBeEnabled();
    },
  );

  it.each([
    ['WA', false],
    ['wa', true],
  ])('may be shared from %s: %s', async (state, canShare) => {
    setAccount({ ...homeAddress, state });
    await openInvite();
    expect(screen.queryByTestId('share-button') !== null).toBe(canShare);
    expect(screen.queryByText(/not permitted/) === null).toBe(canShare);
  });
});

describe('the reminder', () => {
  const WAITING = '/onboarding/waiting-for-property-to-confirm';
  const REMIND = '/biller/invite/remind';
  const openReminder = () =>
    open(RemindYourPropertyPage, '/onboarding/remind-your-property', [WAITING]);

  it('is mailed once, however often somebody presses, and remembered', async () => {
    let deliver = () => {};
    signUp.answers[`POST ${REMIND}`] = () => new Promise<void>((resolve) => (deliver = resolve));
    const app = await openReminder();
    await enter('remind-property-input', 'lord@');
    expect(screen.getByTestId('send-button')).toBeDisabled();
    await enter('remind-property-input', 'lord@example.com');
    act(() => {
      fireEvent.press(screen.getByTestId('send-button'));
      fireEvent.press(screen.getByTestId('send-button'));
    });
    await wait();
    await press('skip-button');
    expect(app.getPathname()).not.toBe(WAITING);
    deliver();
    await wait();
    expect(getSent()).toEqual([[REMIND, { email: 'lord@example.com' }]]);
    expect(await persistentStorage.getItem(P2P_LANDLORD_EMAIL)).toBe('lord@example.com');
    expect(app.getPathname()).toBe(WAITING);
  });

  it('stays when it could not be sent', async () => {
    signUp.answers[`POST ${REMIND}`] = failure;
    await openReminder();
    await enter('remind-property-input', 'lord@example.com');
    await press('send-button');
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    expect(screen.getByTestId('remind-property-input')).toHaveProp('value', 'lord@example.com');
    expect(await persistentStorage.getItem(P2P_LANDLORD_EMAIL)).toBeNull();
  });
});

describe('waiting for the landlord', () => {
  const PAGE = 'waiting-for-property-to-confirm';

  it.each([
    [ONBOARDING, '/onboarding'],
    [ONBOARDING, '/flows/split-rent'],
    [REAPPLY, '/reapply/(reapply)'],
    [STEP_UP, '/reapply/(step-up)'],
    [RELINK, '/relink'],
  ])('ends within one look, in the tree of the renter: %s in %s', async (flow, tree) => {
    const status = (isDone: boolean) => ({
      'GET /account/onboarding/status': {
        steps: [{ step: 'P2P_PROPERTY_CONFIRMATION', status: isDone ? 'COMPLETE' : 'PENDING' }],
      },
      'GET /biller/ba/p2p-connection-status': {
        step: isDone ? 'WAITING_FOR_ACCEPT_OFFER' : 'WAITING_FOR_PROPERTY',
      },
    });
    Object.assign(signUp.answers, status(false));
    const app = await open(
      WaitingForPropertyToConfirmPage,
      `${tree}/${PAGE}`,
      [`${tree}/property-accept`],
      flow,
    );
    await wait(5_000);
    expect(app.getPathname()).toMatch(new RegExp(`/${PAGE}$`));
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('true');

    Object.assign(signUp.answers, status(true));
    await wait(5_000);
    expect(app.getSegments().join('/')).toBe(`${tree}/property-accept`.slice(1));
  });

  const giveUp = async (flow: UserOnboardingFlow, tree: string) => {
    const app = await open(
      WaitingForPropertyToConfirmPage,
      `${tree}/${PAGE}`,
      [`${tree}/orva-anywhere-intro`],
      flow,
    );
    await press('invite-property-open-modal-link');
    await press('cancel-invite-modal-primary-button');
    return app;
  };

  it.each([
    [ONBOARDING, '/onboarding', undefined, '2 New Road'],
    [RELINK, '/relink', { ...newAddress, addressLine1: '3 Typed Road' }, '3 Typed Road'],
    [STEP_UP, '/reapply/(step-up)', undefined, '2 New Road'],
  ])('can be given up for the rent portal: %s', async (flow, tree, typed, addressLine1) => {
    if (typed) {
      await persistentStorage.setItem(ORVA_VOZEZARE_ADDRESS_ENTRY, JSON.stringify(typed));
    }
    const app = await giveUp(flow, tree);
    expect(getSent().map(([path]) => path)).toContain('/biller/invite/cancel');
    expect(app.getSegments().join('/')).toBe(`${tree}/orva-anywhere-intro`.slice(1));
    expect(app.getSearchParams()).toMatchObject({ addressLine1, addressState: 'NV' });
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('false');
  });

  it('goes on when the invite could not be cancelled', async () => {
    signUp.answers['POST /biller/invite/cancel'] = failure;
    const app = await giveUp(ONBOARDING, '/onboarding');
    expect(app.getPathname()).toBe(`/onboarding/${PAGE}`);
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('true');
  });
});

describe('what the landlord confirmed', () => {
  const CHANGES = '/account/ba/unconfirmed-changes';
  const REMINDER = '/onboarding/approved-reminder';
  const rentAmountChange = { id: 'rent', rentAmountCents: 210_050 };
  const addressChange = { id: 'address', ...newAddress, addressLine1: '4 True Road' };
  const openAccept = (flow: UserOnboardingFlow = ONBOARDING) =>
    open(PropertyAcceptPage, '/onboarding/property-accept', [REMINDER], flow);

  beforeEach(() => {
    signUp.answers['GET /offer/offer'] = { estimatedBillAmountCent: 200_000 };
  });

  it.each([
    [{}, [], 'generic', '1 Old Road', '$2,000'],
    [{ rentAmountChange }, ['rent'], 'rent', '1 Old Road', '$2,100.50'],
    [
      { rentAmountChange, addressChange },
      ['address', 'rent'],
      'address_rent',
      '4 True Road',
      '$2,100.50',
    ],
  ])('is shown and then accepted: %j', async (changes, issueIds, screen_type, line, rent) => {
    signUp.answers[`GET ${CHANGES}`] = changes;
    const app = await openAccept();
    expect(screen.getByText(line)).toBeOnTheScreen();
    expect(screen.getByText(rent)).toBeOnTheScreen();
    expect(screen.queryAllByText('Updated')).toHaveLength(issueIds.length);
    await press('property-accept-cta');
    expect(getSent()).toEqual([[CHANGES, { issueIds }]]);
    expect(signUp.events).toContainEqual([
      'p2p_property_finished_signup_generic_cta_clicked',
      { flow: ONBOARDING, screen_type },
    ]);
    expect(app.getPathname()).toBe(REMINDER);
  });

  it('is read anew where the app has asked before the landlord answered', async () => {
    signUp.queryClient.setDefaultOptions({ queries: { staleTime: Infinity } });
    signUp.queryClient.setQueryData(
      getGetUnconfirmedChangesQueryKey({ billerAccountPublicId: 'ba' }),
      {},
    );
    signUp.answers[`GET ${CHANGES}`] = { rentAmountChange };
    await openAccept();
    expect(screen.getByText('$2,100.50')).toBeOnTheScreen();
  });

  it('is not accepted before it has been read and seen', async () => {
    let answer = (_: object) => {};
    signUp.answers[`GET ${CHANGES}`] = () =>
      new Promise((_, reject) => (answer = reject as typeof answer));
    await openAccept(REAPPLY);
    const button = () => screen.getByTestId('property-accept-cta');
    expect(button()).toBeBusy();
    answer(failure);
    await wait();

    signUp.answers[`GET ${CHANGES}`] = failure;
    await press('property-accept-cta');
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();

    signUp.answers[`GET ${CHANGES}`] = { rentAmountChange };
    await press('property-accept-cta');
    expect(screen.getByText('$2,100.50')).toBeOnTheScreen();
    expect(getSent()).toEqual([]);

    await press('property-accept-cta');
    expect(getSent()).toEqual([[CHANGES, { issueIds: ['rent'] }]]);
    expect(completeStep).toHaveBeenCalledWith('P2P_PROPERTY_CONFIRMATION');
  });
});

describe('the introduction', () => {
  const CONTINUE = 'orva-anywhere-how-it-works-proceed-button';
  const FAILED = 'onboarding-bill-connect-failed-modal';
  const openIntro = (query: string, flow: UserOnboardingFlow = ONBOARDING) =>
    open(
      OnboardingP2pIntroContainer,
      `/onboarding/p2p-intro${query}`,
      ['/onboarding/create-account'],
      flow,
    );

  it('connects the typed address once for two presses', async () => {
    signUp.answers['POST /biller/connect'] = { matchStatus: 'MATCHED' };
    await openIntro('?addressLine1=9 Elm Street&city=Reno&addressState=NV&zipCode=89501');
    act(() => {
      fireEvent.press(screen.getByTestId(CONTINUE));
      fireEvent.press(screen.getByTestId(CONTINUE));
    });
    await wait();
    expect(getSent('/biller/connect')).toEqual([
      [
        '/biller/connect',
        {
          billerPublicId: '',
          addressLine1: '9 Elm Street',
          addressLine2: '',
          city: 'Reno',
          state: 'NV',
          zipCode: '89501',
          propertyName: '',
          isP2P: true,
        },
      ],
    ]);
    expect(completeStep).toHaveBeenCalledWith('SELECT_PROPERTY');
    // The step may end without another screen, and the renter has to get on.
    await wait(2_000);
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });

  it.each([
    ['without an address', '', 0, 'generic-error-modal'],
    ['after a failure', '?addressLine1=9 Elm Street', 1, 'generic-error-modal'],
  ])('stays %s', async (_, query, requests, sheet) => {
    signUp.answers['POST /biller/connect'] = failure;
    await openIntro(query);
    await press(CONTINUE);
    expect(getSent('/biller/connect')).toHaveLength(requests);
    expect(screen.getByTestId(sheet)).toBeOnTheScreen();
    expect(completeStep).not.toHaveBeenCalled();
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });

  it('sends a renter who is not known there to the account', async () => {
    signUp.answers['POST /biller/connect'] = { matchStatus: 'FAILED' };
    const app = await openIntro('?addressLine1=9 Elm Street');
    await press(CONTINUE);
    await press(`${FAILED}-primary-button`);
    expect(app.getPathname()).toBe('/onboarding/create-account');
  });

  it.each([
    [RELINK, [], true],
    [RELINK, [{ name: 'OA_TO_P2P_RETARGET' }], false],
    [ONBOARDING, [], false],
  ])('warns whoever would leave another home: %s with %j', async (flow, tags, isWarned) => {
    Object.assign(signUp.answers['GET /account'] as object, { tags });
    await openIntro('', flow);
    expect(screen.queryByText('2 New Road') !== null).toBe(isWarned);
  });
});

it.each([
  [ONBOARDING, '/onboarding', 'invite-your-property'],
  [STEP_UP, '/reapply/(step-up)', '(p2p-invite-property)/invite-your-property'],
])('leads from the announcement to the invite: %s', async (flow, tree, next) => {
  const app = await open(SetUpPropertyPage, `${tree}/set-up-property`, [`${tree}/${next}`], flow);
  await press('set-up-property-screen-cta');
  expect(app.getSegments().join('/')).toBe(`${tree}/${next}`.slice(1));
});

const screens = {
  approvedScreen: 'approved',
  waitingForPropertyScreen: 'waiting',
  propertyAcceptScreen: 'accept',
  invitePropertySetUpScreen: 'setUp',
};
it.each([
  [undefined, 'true', undefined, undefined],
  ['true', undefined, undefined, undefined],
  ['false', 'false', undefined, 'approved'],
  ['false', 'true', undefined, 'setUp'],
  ['true', 'true', undefined, 'waiting'],
  ['false', 'true', { flow: 'RELINK', step: 'WAITING_FOR_PROPERTY' }, 'waiting'],
  ['false', 'true', { flow: 'RELINK', step: 'WAITING_FOR_ACCEPT_OFFER' }, 'accept'],
  ['true', 'true', { step: 'WAITING_FOR_ACCEPT_OFFER' }, 'waiting'],
] as const)(
  'waiting %s, approval seen %s and landlord at %j lead to %s',
  (isWaiting, hasSeenApproval, connection, screenName) => {
    const progress = { isWaiting, hasSeenApproval, connection };
    expect(findLandlordScreen(progress, screens)).toBe(screenName);
    const { approvedScreen: _, ...ofRelink } = screens;
    const otherwise = screenName === 'approved' ? 'setUp' : screenName;
    expect(findLandlordScreen(progress, ofRelink)).toBe(otherwise);
  },
);
