import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { beginSignUp, enter, getSent, openScreen, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { WhereDoYouPayRentPage } from './chooser/WhereDoYouPayRentPage';
import {
  OnboardingOrvaVozezareDdaAddBankContainer,
  OnboardingOrvaVozezareHowItWorksContainer,
  OnboardingOrvaVozezareIntroContainer,
} from './containers';
import { DDANeedHelpExperimentPage } from './DDANeedHelpExperimentPage';
import { OADDAPortalPage } from './portal/OADDAPortalPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('./portal/page/PortalWebPage', () =>
  jest.requireActual('./portal/page/PortalWebPage.web'),
);
jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: jest.fn(),
}));

const { ONBOARDING, REAPPLY, RELINK, NONE } = UserOnboardingFlow;
const SURVEY = '/onboarding/how-did-you-hear-about-us';
const PROCEED = 'orva-anywhere-how-it-works-proceed-button';
const failure = new HttpError(500, '');
const completeStep = jest.fn(async () => {});

const bill = {
  billerType: 'ORVA_VOZEZARE',
  orvaVozezarePayType: 'EARLY_PAY_DDA',
  billTransactionId: 'tx',
  bpStartDate: '2026-03-01',
  bpEndDate: '2026-03-31',
};
const setBill = (changes: object) => {
  signUp.answers['GET /bill/ba'] = { ...bill, ...changes };
};
const names = () => signUp.events.map(([name]) => name);

beforeEach(async () => {
  jest.clearAllMocks();
  await beginSignUp();
  signUp.answers['GET /account'] = {
    enterOnboardingCategory: 'SPLIT_RENT',
    customer: { firstName: 'Ann', lastName: 'Lee', address: { city: 'Reno', zipCode: '89501' } },
    productConnections: [
      {
        categoryType: 'SPLIT_RENT',
        status: 'PENDING',
        billerConnection: { billerAccountPublicId: 'ba', billerType: 'ORVA_VOZEZARE' },
      },
    ],
  };
  signUp.answers['GET /bill/dda/details'] = {
    ddaDetails: { routingNumber: '110', accountNumber: '987' },
  };
  signUp.answers['GET /payment/ba/status'] = [];
  setBill({});
  signUp.navigation = { completeStep };
});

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

describe('the introduction', () => {
  const APPLY = 'orva-anywhere-intro-apply-button';
  const PROPERTY = 'GET /v3/orchestration/biller/properties/104';
  const CONNECT = '/biller/connect';
  const KNOWN = '?isInNetwork=true&property=104';
  const address = { addressLine1: '7 River Walk', city: 'Chicago', state: 'IL', zipCode: '60601' };
  const property = { identityBillerId: 9104, name: 'Riverside', address };
  const openIntro = (query: string, flow?: UserOnboardingFlow) =>
    open(
      OnboardingOrvaVozezareIntroContainer,
      `/onboarding/orva-anywhere-intro${query}`,
      ['/onboarding/p2p-intro'],
      flow,
    );
  beforeEach(() => {
    signUp.answers[`POST ${CONNECT}`] = { matchStatus: 'MATCHED' };
  });

  it('reads a known property once more before it is connected, once for two presses', async () => {
    signUp.answers[PROPERTY] = failure;
    await openIntro(KNOWN);
    await press(APPLY);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    expect(getSent(CONNECT)).toEqual([]);

    signUp.answers[PROPERTY] = property;
    await persistentStorage.setItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY, '{}');
    act(() => {
      fireEvent.press(screen.getByTestId(APPLY));
      fireEvent.press(screen.getByTestId(APPLY));
    });
    await wait();
    expect(getSent(CONNECT)).toEqual([
      [CONNECT, expect.objectContaining({ ...address, billerId: 9104, propertyName: 'Riverside' })],
    ]);
    expect(await persistentStorage.getItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY)).toBeNull();
    expect(completeStep).toHaveBeenCalledWith('SELECT_PROPERTY');
  });

  it('takes the address of a known property along to the landlord', async () => {
    signUp.answers[PROPERTY] = property;
    const app = await openIntro(KNOWN);
    await press('orva-anywhere-intro-secondary-button');
    await press('orva-anywhere-intro-pay-option-modal-P2P');
    await press('orva-anywhere-intro-pay-option-modal-cta');
    expect(app.getPathname()).toBe('/onboarding/p2p-intro');
    expect(app.getSearchParams()).toMatchObject({
      addressLine1: '7 River Walk',
      addressState: 'IL',
      propertyName: 'Riverside',
    });
  });

  it.each([
    [RELINK, new OrvaError({ code: 'Y60004', message: '' }), 'property-updated-modal'],
    [ONBOARDING, new OrvaError({ code: 'Y60004', message: '' }), 'generic-error-modal'],
    [ONBOARDING, { matchStatus: 'FAILED' }, 'onboarding-bill-connect-failed-modal'],
  ])('explains why nothing was connected: %s', async (flow, answer, sheet) => {
    signUp.answers[`POST ${CONNECT}`] = answer;
    await openIntro('?addressLine1=9 Elm Street', flow);
    await press(APPLY);
    expect(screen.getByTestId(sheet)).toBeOnTheScreen();
    expect(completeStep).not.toHaveBeenCalled();
    expect(screen.getByTestId(APPLY)).toBeEnabled();
  });
});

describe('after the offer', () => {
  const ADD_BANK = '/onboarding/orva-anywhere-dda-add-bank';
  const openSteps = (flow?: UserOnboardingFlow) =>
    open(
      OnboardingOrvaVozezareHowItWorksContainer,
      '/onboarding/orva-anywhere-how-it-works',
      [ADD_BANK, SURVEY, '/onboarding/where-do-you-pay-rent'],
      flow,
    );

  it.each([
    ['NO_ISSUE', ADD_BANK],
    ['OA_BP_LATE_ONBOARD', SURVEY],
  ])('the bank account comes next, unless it is too late: %s', async (serviceIssueCode, next) => {
    setBill({ serviceIssueCode });
    const app = await openSteps();
    expect(screen.getByText(/March/)).toBeOnTheScreen();
    await press(PROCEED);
    expect(app.getPathname()).toBe(next);
  });

  it('a renter who applied again is done', async () => {
    await openSteps(REAPPLY);
    await press(PROCEED);
    expect(completeStep).toHaveBeenCalledWith('ACCEPT_OFFER');
  });

  it('one page can show it all', async () => {
    signUp.variants = { 'orva-anywhere-dda-portal': 'treatment' };
    const app = await openSteps();
    await press('copy-account');
    expect(copyText).toHaveBeenCalledWith('987');
    expect(screen.getByText('Account number copied')).toBeOnTheScreen();
    expect(names()).toContain('DDA_accountnumber_copied');
    expect(names()).not.toContain('home_clicked');
    await press('orva-anywhere-dda-single-primary-cta');
    expect(app.getPathname()).toBe('/onboarding/where-do-you-pay-rent');
  });
});

describe('the page of the bank account', () => {
  const SHEET = 'dda-late-onboard-speedbump-modal';
  const KEY = PersistKey.SHOWN_DDA_LATE_ONBOARD_SPEEDBUMP;
  const openPage = () =>
    open(OnboardingOrvaVozezareDdaAddBankContainer, '/onboarding/orva-anywhere-dda-add-bank', [
      SURVEY,
    ]);

  it('tells once, after a while, that the account works from next month on', async () => {
    setBill({ bpStartDate: '2026-03-11' });
    await openPage();
    await wait(2_900);
    expect(screen.queryByTestId(SHEET)).toBeNull();
    await wait(200);
    expect(screen.getByText(/between Mar 11th and Mar 31st/)).toBeOnTheScreen();
    await press(`${SHEET}-primary-button`);
    expect(screen.queryByTestId(SHEET)).toBeNull();
    expect(await persistentStorage.getItem(KEY)).toBe('true');
  });

  it.each([
    ['the window is open', {}, 'false'],
    ['it is too late anyway', { serviceIssueCode: 'OA_BP_LATE_ONBOARD' }, 'false'],
    ['home has told meanwhile', { bpStartDate: '2026-03-11' }, 'true'],
  ])('tells nothing when %s', async (_, changes, known) => {
    setBill(changes);
    await openPage();
    await persistentStorage.setItem(KEY, known);
    await wait(3_100);
    expect(screen.queryByTestId(SHEET)).toBeNull();
  });

  it('reads a bill once more when asked, and not without end when that fails', async () => {
    await openPage();
    const read = jest.fn(() => {
      throw failure;
    });
    signUp.answers['GET /bill/ba'] = read;
    void signUp.queryClient.refetchQueries({ type: 'active' });
    await wait(1_000);
    expect(read.mock.calls.length).toBeLessThan(3);
    expect(screen.getByText('987')).toBeVisible();
  });

  it('copies no number that is not there', async () => {
    setBill({ orvaVozezarePayType: 'VIRTUAL_CARD' });
    await openPage();
    await press('copy-routing');
    expect(copyText).not.toHaveBeenCalled();
    expect(screen.queryByText('Routing number copied')).toBeNull();
    expect(signUp.events).toContainEqual([
      'home_clicked',
      { object_name: 'balance_section_copy_info', integration_type: 'virtual_card' },
    ]);
  });
});

it('shows more of the account, whichever flow the renter is in', async () => {
  const url = '/orva-vozezare/dda-need-help-experiment';
  const details = '/orva-vozezare/dda-account-details';
  const app = await open(DDANeedHelpExperimentPage, url, [details], NONE);
  await press('dda-need-help-step-2-cta');
  expect(app.getPathname()).toBe(details);
});

describe('the rent portal', () => {
  const CARD = 'oa-dda-portal-instructions-overlay';
  const openPortal = (portalUrl: string, flow?: UserOnboardingFlow) =>
    open(
      OADDAPortalPage,
      `/onboarding/dda-portal?portalUrl=${encodeURIComponent(portalUrl)}`,
      [SURVEY, '/index'],
      flow,
    );

  it('stays open while the bill is read again', async () => {
    await openPortal('https://portal.example/login');
    const portal = screen.getByTestId('oa-dda-portal-webview');
    let answer = () => {};
    signUp.answers['GET /bill/ba'] = () =>
      new Promise<object>((resolve) => (answer = () => resolve(bill)));
    void signUp.queryClient.refetchQueries();
    await wait();
    expect(screen.getByTestId('oa-dda-portal-webview')).toBe(portal);
    expect(screen.getByText('https://portal.example/login')).toBeOnTheScreen();
    answer();
    await wait();
    expect(screen.getByTestId('oa-dda-portal-webview')).toBe(portal);
  });

  it.each(['javascript:alert(1)', 'file:///etc/hosts', ''])('opens no %p', async (url) => {
    await openPortal(url);
    expect(screen.getByTestId('oa-dda-portal-webview')).toHaveTextContent('');
  });

  it('keeps the details open while the card is folded', async () => {
    await openPortal('https://portal.example');
    await press(`${CARD}-collapse-row-button`);
    await press(`${CARD}-additional-details-closed`);
    expect(screen.getByText('Ann Lee')).toBeOnTheScreen();
    expect(screen.getByText('Reno 89501')).toBeOnTheScreen();
    await press(`${CARD}-expand-row-button`);
    expect(screen.queryByText('Ann Lee')).toBeNull();
    await press(`${CARD}-collapse-row-button`);
    expect(screen.getByText('Ann Lee')).toBeOnTheScreen();
    expect(names().filter((name) => /overlay|extra/.test(name))).toEqual([
      'oa_dda_overlay_opened',
      'extra_bank_details_opened',
      'oa_dda_overlay_closed',
      'oa_dda_overlay_opened',
    ]);
  });
});

describe('the choice of a rent portal', () => {
  const PORTAL = '/orva-vozezare/dda-portal';
  const openChooser = (flow: UserOnboardingFlow = NONE) =>
    open(
      WhereDoYouPayRentPage,
      '/orva-vozezare/where-do-you-pay-rent',
      [PORTAL, SURVEY, '/index'],
      flow,
    );

  it.each([
    [' maple.example.com ', 'https://maple.example.com', 'portal_url'],
    ['http://maple.example', 'http://maple.example', 'portal_url'],
    ['AT&T 100%', 'https://search.example/search?igu=1&q=AT%26T%20100%25', 'search_query'],
    [
      'ftp://maple.example',
      'https://search.example/search?igu=1&q=ftp%3A%2F%2Fmaple.example',
      'search_query',
    ],
  ])('opens the page for %p', async (text, url, search_type) => {
    const app = await openChooser();
    await enter('portal-search-input', text);
    fireEvent(screen.getByTestId('portal-search-input'), 'submitEditing');
    await wait();
    expect(app.getPathname()).toBe(PORTAL);
    // As pushed: the router's own hook would decode it once more.
    expect(JSON.stringify(app.getRouterState())).toContain(JSON.stringify({ portalUrl: url }));
    expect(signUp.events).toContainEqual([
      'google_search_web_view_opened',
      { search_type, search_query: search_type === 'portal_url' ? url : text },
    ]);
  });

  it('does not search for blanks', async () => {
    const app = await openChooser();
    await enter('portal-search-input', '  ');
    expect(screen.getByTestId('portal-search-button')).toBeDisabled();
    fireEvent(screen.getByTestId('portal-search-input'), 'submitEditing');
    await wait();
    expect(app.getPathname()).toBe('/orva-vozezare/where-do-you-pay-rent');
  });

  it.each([
    [ONBOARDING, SURVEY],
    [NONE, '/'],
  ])('can be put off: %s', async (flow, next) => {
    const app = await openChooser(flow);
    await press('do-this-later-button');
    await press('oa-portal-skip-verification-modal-primary-button');
    expect(app.getPathname()).toBe(next);
  });
});
