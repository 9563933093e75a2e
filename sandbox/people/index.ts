/*
 * Gathers the sandbox subjects, indexes their people by phone number, and fills in a person at
 * first sign-in. seedPerson looks the number up, copies name, email and address from the seed, and
 * then lets the seed's own build shape accounts and payments. A number without a seed gives a
 * plain new person.
 */
import { joinUnique } from '../joinUnique';
import { lookUp, newPerson, type Person } from '../state';
import { billDetails } from './billDetails';
import { billsSignUp } from './billsSignUp';
import { home, type Seed, type Subject } from './builders';
import { homeStates } from './homeStates';
import { moveInSignUp } from './moveInSignUp';
import { paymentPlans } from './paymentPlans';
import { payments } from './payments';
import { relink } from './relink';
import { renters } from './renters';
import { rentSignUp } from './rentSignUp';
import { settings } from './settings';
import { wallet } from './wallet';

export const subjects: Subject[] = [
  renters,
  rentSignUp,
  moveInSignUp,
  homeStates,
  payments,
  paymentPlans,
  wallet,
  billDetails,
  billsSignUp,
  settings,
  relink,
];

export const seeds: Seed[] = subjects.flatMap((subject) => subject.people);

/**
 * The phone number is the key, so area code and line together must be unique across the subjects.
 */
const seedsByPhone = joinUnique(...seeds.map((seed) => ({ [seed.phone]: seed })));

/**
 * Derived from the name alone, so two seeds with the same name would share an email.
 */
const emailOf = (name: string): string => `${name.toLowerCase().replaceAll(' ', '.')}@example.com`;

/** A seeded person on the first sign-in with their number, else a new renter without an account. */
export function seedPerson(userId: string, phone: string, now: Date): Person {
  const person = newPerson(userId, phone);
  const seed = lookUp(seedsByPhone, phone);
  if (!seed) return person;

  const [firstName = '', lastName = ''] = seed.name.split(' ');
  person.hasAccount = true;
  Object.assign(person.customer, {
    firstName,
    lastName,
    email: emailOf(seed.name),
    emailVerified: true,
    address: home,
  });
  // Runs last, so a build finds the customer's details in place and may overwrite them.
  seed.build(person, now);
  return person;
}

/** Whether the email belongs to a seeded person other than the one with this number. */
export const isTakenEmail = (email: string, phone: string): boolean =>
  seeds.some((seed) => seed.phone !== phone && emailOf(seed.name) === email);
