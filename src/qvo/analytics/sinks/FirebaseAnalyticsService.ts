/*
 * Forwards user changes, events and screen views to Firebase Analytics behind the common
 * AnalyticsService interface. Events are first brought to one record shape and dropped if their
 * name cannot be used, while a screen view is sent in two forms at once.
 */
import { firebaseAnalytics } from '@qvo/services/firebaseAnalytics/firebaseAnalytics';

import type { AnalyticsService } from '../types';

/**
 * The limit is inclusive: a name of 40 characters is sent, one of 41 is dropped.
 */
const MAX_NAME_LENGTH = 40;

export const FirebaseAnalyticsService: AnalyticsService = {
  // A missing user or an empty id becomes null, which clears the id in Firebase, so later events
  // are not tied to the user who signed out.
  onUserChanged: ({ user }) => firebaseAnalytics.setUserId(user?.id || null),

  logEvent: async (event, properties) => {
    // Callers may pass a name with separate properties or a ready event object. In the second case
    // the properties argument is not used; the object's own properties are sent.
    const record = typeof event === 'string' ? { event, properties } : event;
    // An unusable name ends the call quietly: the promise resolves and nothing is thrown, so the
    // caller cannot tell that the event was dropped.
    if (!record.event || record.event.length > MAX_NAME_LENGTH) return;
    await firebaseAnalytics.logEvent(record.event, record.properties);
  },

  logScreenView: async (name, properties) => {
    // The view goes out both as an event under its own name and as Firebase's built-in screen
    // view. The two calls start together, and the result rejects if either one fails. Because
    // properties are spread last, a screen_name or screen_class among them would replace the value
    // set here.
    await Promise.all([
      firebaseAnalytics.logEvent(name, properties),
      firebaseAnalytics.logScreenView({ screen_name: name, screen_class: name, ...properties }),
    ]);
  },
};
