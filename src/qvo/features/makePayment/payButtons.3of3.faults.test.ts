import { testPayButtons } from './testing/payButtons';

testPayButtons(3, 3);
