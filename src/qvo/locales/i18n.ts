import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

import { defaultNamespace, resources } from './resources';

export const i18n = createInstance();

void i18n.use(initReactI18next).init({
  lng: 'en',
  fallbackLng: 'en',
  defaultNS: defaultNamespace,
  resources,
  initAsync: false,
  interpolation: { escapeValue: false },
  // Without a handler a placeholder that gets no value stays on the screen as {{name}}.
  missingInterpolationHandler: () => '',
});

// Lists arrive already joined; the built-in format would split them into characters.
i18n.services.formatter?.add('list', (value) => String(value ?? ''));
