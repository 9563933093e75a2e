import { Events } from './names/Events';
import { Screens } from './names/Screens';
import { UserProperties } from './names/UserProperties';

/** The names that are sent as plain texts, without a factory. */
export const Analytics = { Screens, Events, UserProperties };
