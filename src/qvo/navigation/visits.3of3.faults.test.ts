/*
 * Runs the shared visits tests with the arguments 3 and 3.
 */
import { testVisits } from '@qvo/testing/faults/visits';

testVisits(3, 3);
