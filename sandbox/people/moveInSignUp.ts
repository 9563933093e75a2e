/*
 * Seeds three people at successive points of the move-in sign-up, each starting from mover: costs
 * just sent, offer approved, and payment method set up. The later two attach an offer over
 * MOVE_IN_COSTS and mark a step as done, so that sign-up resumes after it.
 */
import { MOVE_IN_COSTS } from '../moveIn';
import { approve, attachOffer, newOffer } from '../offers';
import { newId } from '../state';
import { addCard, done, mover, numbersIn, type Subject } from './builders';

const number = numbersIn(212);

export const moveInSignUp: Subject = {
  title: 'Move-in sign-up',
  people: [
    {
      phone: number(140),
      name: 'Elsa Moreau',
      shows: 'Moves in: the property has sent the costs (needs the product “move-in”)',
      build: mover,
    },
    {
      phone: number(141),
      name: 'Finn Castell',
      shows: 'Moves in: approved, the plan and the payment are left (needs the product “move-in”)',
      build: (person) => {
        const connection = mover(person);
        const offer = newOffer(MOVE_IN_COSTS);
        // Approved before it is attached, unlike the next person's offer, which is attached as
        // newOffer returns it because the decision is still to come.
        approve(offer);
        attachOffer(person, connection, offer);
        done(person, 'MOVE_IN', 'P2P_PROPERTY_CONFIRMATION');
        addCard(person, '3155', 1);
      },
    },
    {
      phone: number(142),
      name: 'Greta Holm',
      shows: 'Moves in: denied as soon as she pays at once (needs the product “move-in”)',
      build: (person) => {
        attachOffer(person, mover(person), newOffer(MOVE_IN_COSTS));
        done(person, 'MOVE_IN', 'SETUP_PAYMENT_METHOD');
        addCard(person, '5556', 1);
        person.riskProfile = { riskProfileId: newId('risk'), dobYear: '1990', ssnMask: '0002' };
      },
    },
  ],
};
