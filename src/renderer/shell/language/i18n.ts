/*
 * Sets up the one i18next instance that the window's texts come from, with English bundled and the
 * other catalogues fetched on demand. A change of language makes i18next ask `loader` for that
 * catalogue, and `slots` then fills the values into the text found. A key the catalogue lacks is
 * looked up in English.
 */
import i18n, { type BackendModule, type Module } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { type Catalogue, dropTodoEntries, fillSlots } from '../../../shared/catalogue';
import { UI_LANGUAGES } from '../../../shared/ui-languages';
import english from '../../catalogues/en.json';

declare module 'i18next' {
  interface CustomTypeOptions {
    keySeparator: false;
    nsSeparator: false;
    resources: { translation: typeof english };
  }
}

/**
 * English is left out because it is imported above; the others stay functions that fetch their
 * file when called.
 */
const catalogues = import.meta.glob<Catalogue>(['../../catalogues/*.json', '!../../catalogues/en.json'], {
  import: 'default',
});

const slots: Module & { parse: typeof fillSlots } = { type: 'i18nFormat', parse: fillSlots };

/** Fetches a catalogue when its language is first chosen. */
const loader: BackendModule = {
  type: 'backend',
  init: () => {},
  read: (language, _namespace, done) => {
    catalogues[`../../catalogues/${language}.json`]!().then(
      (catalogue) => done(null, dropTodoEntries(catalogue)),
      (error) => done(error, null),
    );
  },
};

// With `initAsync: false` and English in `resources`, texts can be read as soon as this module has
// run. Without `partialBundledLanguages`, i18next would take the bundled resources for all there
// is and not ask `loader`.
void i18n
  .use(initReactI18next)
  .use(slots)
  .use(loader)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    supportedLngs: UI_LANGUAGES.map(({ code }) => code),
    load: 'currentOnly',
    resources: { en: { translation: english } },
    partialBundledLanguages: true,
    keySeparator: false,
    nsSeparator: false,
    initAsync: false,
    react: { useSuspense: false },
  });

/** The window's texts: ready in English from the first moment, and in another language after `changeLanguage`. */
export { i18n };
