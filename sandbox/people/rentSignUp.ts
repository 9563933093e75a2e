/*
 * Describes people who stand at different points of a rent sign-up, each as a phone number, a
 * name, a note and a build function. Loading the module only stores these functions; a person
 * changes when build runs, and it changes in place. The usual path is to get a connection, make an
 * offer and attach it, set the offer state on the connection, and then call done with a step of
 * the SPLIT_RENT category. Helpers such as offered and riverside shorten that path, while other
 * builds spell it out because they need their own address or connection type.
 */
import { approve, attachOffer, newOffer, requireVerification } from '../offers';
import { connect, stepsOf } from '../state';
import {
  accountOf,
  addCard,
  done,
  expectRenter,
  home,
  maple,
  mover,
  numbersIn,
  offered,
  oweSecondPayment,
  RENT,
  renter,
  riverside,
  type Subject,
} from './builders';

/**
 * The list of active renters also draws on numbersIn(212), so the two lists keep their arguments
 * apart: 104 to 106 here fit between 103 and 107 there. Check both before taking a new number.
 */
const number = numbersIn(212);

export const rentSignUp: Subject = {
  title: 'Rent sign-up',
  people: [
    {
      phone: number(104),
      name: 'Eli Frost',
      shows: 'Sign-up begun: the rent amount is next',
      build: (person) => {
        maple(person);
        done(person, 'SPLIT_RENT', 'SELECT_PROPERTY');
      },
    },
    {
      phone: number(105),
      name: 'Faye Lin',
      shows: 'Sign-up approved: schedule, card and offer are left',
      build: (person) => {
        // The callback approves the offer, and the assignment then sets offerState on the
        // connection that offered returns. These are separate records, so one does not stand in
        // for the other.
        offered(person, approve).offerState = 'APPROVED';
        done(person, 'SPLIT_RENT', 'P2P_PROPERTY_CONFIRMATION');
      },
    },
    {
      phone: number(106),
      name: 'Gus Hale',
      shows: 'Sign-up denied after the credit check',
      build: (person) => {
        // DENIED is written twice on purpose: first on the offer inside the callback, then on the
        // returned connection.
        offered(person, (offer) => (offer.offerState = 'DENIED')).offerState = 'DENIED';
      },
    },
    {
      phone: number(115),
      name: 'Pia Snow',
      shows: 'Credit file frozen during sign-up',
      build: (person) => {
        // The callback leaves the offer as offered made it; only the connection carries the reason
        // for the denial.
        offered(person, () => undefined).creditDenialReason = 'FROZEN';
      },
    },
    {
      phone: number(116),
      name: 'Quentin Ray',
      shows: 'Sign-up waits for a proof of income',
      build: (person) => {
        // The verification lives on the person and the offer refers to it by id, so both are
        // written inside the callback, where the offer is at hand. The non-null assertion relies
        // on requireVerification having stored its entry under the id it returns. The income is in
        // dollars, unlike the amounts in cents elsewhere.
        const connection = offered(person, (offer) => {
          offer.currentEvaluationStep = 'VerifyIncome';
          const id = requireVerification(person, 'BANK_INCOME');
          person.verifications[id]!.incomeDollars = 40_000;
          offer.onboardingIncomeVerificationId = id;
        });
        // The connection holds its state in two fields with different vocabularies, so PENDING is
        // paired with PENDINGEVALUATE.
        connection.offerState = 'PENDING';
        connection.offerStateLegacy = 'PENDINGEVALUATE';
      },
    },
    {
      phone: number(117),
      name: 'Rosa Penn',
      shows: 'Sign-up waits for the landlord (accept under “Switches”)',
      build: (person) => {
        // The spread makes a new object, so the shared home address keeps its own street. The
        // customer and the connection are both given this one address.
        const address = { ...home, addressLine1: '12 Birch Lane', addressLine2: '' };
        person.customer.address = address;
        const connection = connect(person, {
          category: 'SPLIT_RENT',
          name: address.addressLine1,
          type: 'P2P',
          address,
          contactName: 'Morgan Lake',
        });
        const offer = newOffer(RENT);
        approve(offer);
        attachOffer(person, connection, offer);
        connection.offerState = 'APPROVED';
        // The wait for the landlord is kept on the account behind the connection, not on the
        // offer, which is already approved.
        accountOf(person, connection).landlord.step = 'WAITING_FOR_PROPERTY';
        done(person, 'SPLIT_RENT', 'CREDIT_CHECK');
        // Written after done, so that PENDING stands for this step whatever done has set before.
        stepsOf(person, 'SPLIT_RENT').P2P_PROPERTY_CONFIRMATION = 'PENDING';
      },
    },
    {
      phone: number(122),
      name: 'Wren Otis',
      shows: 'New renter whose property has already sent name, unit and rent',
      // Unit 2B is in the unit list of property 101; a changed list there has to keep it.
      build: (person) => expectRenter(person, { propertyId: 101, unit: '2B' }),
    },
    {
      phone: number(125),
      name: 'Zane Holt',
      shows: 'New renter whose property is known, but not the unit',
      build: (person) => expectRenter(person, { propertyId: 102 }),
    },
    {
      phone: number(126),
      name: 'Abby Tran',
      shows: 'New renter who may live at one of two properties (use “prefilled onboarding”)',
      // The second candidate, property 103, is nested under other and comes without a unit.
      build: (person) =>
        expectRenter(person, { propertyId: 101, unit: '1A', other: { propertyId: 103 } }),
    },
    {
      phone: number(127),
      name: 'Bram Ngo',
      shows: 'Approved renter in Washington who is to invite the landlord',
      build: (person) => {
        // Spelled out in full instead of derived from home, because the state has to be WA. The
        // connection gets no contactName, as the landlord is still to be invited.
        const address = {
          addressLine1: '5 Pine Street',
          addressLine2: '',
          city: 'Seattle',
          state: 'WA',
          zipCode: '98101',
        };
        person.customer.address = address;
        const connection = connect(person, {
          category: 'SPLIT_RENT',
          name: address.addressLine1,
          type: 'P2P',
          address,
        });
        const offer = newOffer(RENT);
        approve(offer);
        attachOffer(person, connection, offer);
        connection.offerState = 'APPROVED';
        done(person, 'SPLIT_RENT', 'CREDIT_CHECK');
      },
    },
    {
      phone: number(130),
      name: 'Enid Sol',
      shows: 'Approved renter with a rent portal: only the offer is left',
      build: (person) => {
        const connection = riverside(person);
        const offer = newOffer(RENT);
        approve(offer);
        attachOffer(person, connection, offer);
        connection.offerState = 'APPROVED';
        // Rank 1 makes this the default card. It is added before done names SETUP_PAYMENT_METHOD,
        // so the person has a card to match that step.
        addCard(person, '5556', 1);
        done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
      },
    },
    {
      phone: number(131),
      name: 'Gil Abara',
      shows: 'Credit check is next; may split the rent or pay it at once',
      build: (person) => {
        offered(person, () => undefined);
        person.mayPayAtOnce = true;
      },
    },
    {
      phone: number(135),
      name: 'Dario Lund',
      shows: 'Credit check is next, for a property outside the network (use “bank data”)',
      build: (person) => {
        const connection = connect(person, {
          category: 'SPLIT_RENT',
          name: 'Out of network',
          type: 'ORVA_VOZEZARE',
          address: home,
        });
        // The offer is attached without approve and the connection's offerState is not touched,
        // since the credit check is still ahead.
        attachOffer(person, connection, newOffer(RENT));
        done(person, 'SPLIT_RENT', 'ESTIMATE_RENT');
      },
    },
    {
      phone: number(136),
      name: 'Elin Marsh',
      shows: 'Her offer has expired, so the application starts over',
      build: (person) => {
        // The offer went through approve, yet its connection says NOTSET; this mismatch is what
        // sets the person apart from an approved one.
        offered(person, approve).offerState = 'NOTSET';
      },
    },
    {
      phone: number(137),
      name: 'Finn Osei',
      shows: 'The server asks to restart his application',
      build: (person) => {
        offered(person, () => undefined);
        person.mustRestart = true;
      },
    },
    {
      phone: number(138),
      name: 'Gwen Tate',
      shows: 'Her landlord has failed the identity check',
      build: (person) => {
        const connection = connect(person, {
          category: 'SPLIT_RENT',
          name: home.addressLine1,
          type: 'P2P',
          address: home,
        });
        // The failure is filed under the account's unconfirmed changes, so the connection must
        // exist before accountOf can look the account up. No offer is attached.
        accountOf(person, connection).unconfirmedChanges.kycFailure = { id: 'kyc-1' };
        done(person, 'SPLIT_RENT', 'SELECT_PROPERTY');
      },
    },
    {
      phone: number(139),
      name: 'Hugo Vance',
      shows: 'Owes a second payment, so he may not apply for move-in (start at /move-in)',
      build: (person, now) => {
        // Arguments are evaluated first, so renter has set up the account before the debt is put
        // on it. The move-in part is added last.
        oweSecondPayment(person, renter(person, now), now);
        mover(person);
      },
    },
  ],
};
