/*
 * Checks both exported catalogues: how `AnalyticsV2` factories turn an event key and its kind into
 * an object, and which characters and lengths the plain names in `Analytics` may have.
 */
import * as catalogue from './index';

const { Analytics, AnalyticsV2 } = catalogue;

const properties = { path: '/' };

describe('event factories', () => {
  it('name the event and carry properties as their kind says', () => {
    const { AuthEvents, BrazeEvents, HelpMenuEvents } = AnalyticsV2;
    // The wider function type lets the test pass an argument to a 'none' factory and show that it
    // is dropped at run time.
    const bare: (passed: object) => object = BrazeEvents.BrazeSdkEnabledAnalyticsEvent;

    expect(bare(properties)).toEqual({ event: 'braze_sdk_enabled' });
    expect(AuthEvents.ScreenEmailLoginAnalyticsEvent(properties)).toEqual({
      event: 'screen_email_login',
      properties,
    });
    // `toBe` demands the same object, so a factory must not copy the properties it is given.
    expect(HelpMenuEvents.HelpMenuOpenedAnalyticsEvent(properties).properties).toBe(properties);
    expect(HelpMenuEvents.HelpMenuOpenedAnalyticsEvent()).toEqual({
      event: 'help_menu_opened',
      properties: {},
    });
  });

  it('keep digits and capitals of the event in their names', () => {
    const { DodidudCallMeEvents, Email2faEvents, OrvaVozezareEvents } = AnalyticsV2;

    expect([
      Email2faEvents.Email2faSuccessAnalyticsEvent().event,
      DodidudCallMeEvents.ButtonTOErrorAnalyticsEvent({}).event,
      OrvaVozezareEvents.DDAAccountnumberCopiedAnalyticsEvent().event,
    ]).toEqual(['email_2fa_success', 'button_TO_error', 'DDA_accountnumber_copied']);
  });

  // The factory name is equal in both groups but the kind differs, so merging the groups would
  // lose one of the two shapes.
  it('stay apart where two groups hold the same event', () => {
    const name = 'CcScreenReviewPaymentsViewedAnalyticsEvent';

    expect(AnalyticsV2.ControlCenterBillsInAppEvents[name](properties)).toHaveProperty(
      'properties',
    );
    expect(AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents[name]()).not.toHaveProperty(
      'properties',
    );
  });
});

it('offers the two catalogues alone', () => {
  expect(Object.keys(catalogue).sort()).toEqual(['Analytics', 'AnalyticsV2']);
});

it('keeps every plain name fit for the services that receive it', () => {
  const screens = Object.values(Analytics.Screens);
  const events = Object.values(Analytics.Events);

  // The prefix takes 7 characters and up to 33 follow, so screens share the 40-character limit of
  // events. Filtering makes a failure list the offending names.
  expect(screens.filter((name) => !/^screen_[a-z0-9_]{1,33}$/.test(name))).toEqual([]);
  expect(events.filter((name) => !/^(?!screen_)[a-z0-9_]{1,40}$/.test(name))).toEqual([]);
});
