// Sprig's SDK is not linked yet, so phones record the calls too. Its adapter belongs here.
export { sprig } from './sprig.web';
