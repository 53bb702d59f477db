/** Texts by language, namespace and entry. */
type Languages = Record<string, Record<string, Record<string, string>>>;

let languages: Languages = {};
let chosen = '';

export const TUITranslateService = {
  provideLanguages(resources: Languages) {
    languages = resources;
  },

  useI18n(language: string) {
    chosen = language;
  },

  /** The text of a key such as `Chat.SEND`; empty where no table has it. */
  t(key: string): string {
    const [namespace, entry] = key.split('.');
    return languages[chosen]?.[namespace]?.[entry] ?? '';
  },
};
