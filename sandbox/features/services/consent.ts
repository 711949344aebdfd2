/*
 * Answers the app’s request for the consent question with the texts and the groups of cookies in
 * one language, and gives websites a plain HTML version of the same question. Both draw on the
 * banner texts, so a wording changed there changes in both places. All languages are kept side by
 * side, and the choice among them falls at the request, or by the argument of the HTML version.
 * What the customer answers isn’t recorded here.
 */
import type { Language } from '@sandbox/core/customers';
import type { Feature } from '@sandbox/core/feature';
import type { ConsentGroup, ConsentTexts } from '@/platform/vendors/consentManager';
import { languageOfCall } from './servicePage';

/**
 * One text in each language. Leaving a language out is a compile error, so a lookup by Language
 * finds a text.
 */
type Texts = Record<Language, string>;

/**
 * The keys come from the app’s own ConsentTexts, so a text added or renamed there fails to compile
 * here until this table follows. The HTML version uses just the title, the description and the
 * label of acceptAll.
 */
const banner: Record<keyof ConsentTexts, Texts> = {
  title: {
    en: 'Your privacy',
    de: 'Ihre Privatsphäre',
    nl: 'Jouw privacy',
    fr: 'Vos données personnelles',
    da: 'Dit privatliv',
  },
  description: {
    en: 'We use cookies and similar services to run the app, to see what works well and to show you offers that suit you. You can change your mind at any time.',
    de: 'Wir nutzen Cookies und ähnliche Dienste, damit die App läuft, wir sie verbessern können und Sie passende Angebote sehen. Sie können Ihre Wahl jederzeit ändern.',
    nl: 'We gebruiken cookies en soortgelijke diensten om de app te laten werken, te verbeteren en je passende aanbiedingen te tonen. Je kunt je keuze altijd wijzigen.',
    fr: 'Nous utilisons des cookies et des services similaires pour faire fonctionner l’application, l’améliorer et vous proposer des offres adaptées. Vous pouvez changer d’avis à tout moment.',
    da: 'Vi bruger cookies og lignende tjenester til at få appen til at virke, gøre den bedre og vise dig tilbud, der passer. Du kan altid ændre dit valg.',
  },
  acceptAll: {
    en: 'Accept all',
    de: 'Alle akzeptieren',
    nl: 'Alles accepteren',
    fr: 'Tout accepter',
    da: 'Accepter alle',
  },
  rejectAll: {
    en: 'Reject all',
    de: 'Alle ablehnen',
    nl: 'Alles weigeren',
    fr: 'Tout refuser',
    da: 'Afvis alle',
  },
  settings: {
    en: 'Choose for yourself',
    de: 'Selbst auswählen',
    nl: 'Zelf kiezen',
    fr: 'Personnaliser mes choix',
    da: 'Vælg selv',
  },
  save: {
    en: 'Save my choice',
    de: 'Auswahl speichern',
    nl: 'Keuze opslaan',
    fr: 'Enregistrer mes choix',
    da: 'Gem mit valg',
  },
  alwaysActive: {
    en: 'Always on',
    de: 'Immer aktiv',
    nl: 'Altijd aan',
    fr: 'Toujours actif',
    da: 'Altid aktiv',
  },
};

/**
 * The groups go out in this order. The ids are what the app receives as OptanonGroupId, so they
 * are part of the contract, unlike the names, which are only shown. Only the first group sets
 * always; the others leave it out.
 */
const groups: { id: string; always?: boolean; name: Texts; about: Texts }[] = [
  {
    id: 'C0001',
    always: true,
    name: {
      en: 'Strictly necessary',
      de: 'Unbedingt erforderlich',
      nl: 'Strikt noodzakelijk',
      fr: 'Strictement nécessaires',
      da: 'Strengt nødvendige',
    },
    about: {
      en: 'Keep you logged in and your data safe.',
      de: 'Damit Sie angemeldet und Ihre Daten sicher bleiben.',
      nl: 'Houden je ingelogd en je gegevens veilig.',
      fr: 'Vous gardent connecté et protègent vos données.',
      da: 'Holder dig logget ind og dine data sikre.',
    },
  },
  {
    id: 'C0002',
    name: {
      en: 'Performance',
      de: 'Leistung',
      nl: 'Prestaties',
      fr: 'Performance',
      da: 'Ydeevne',
    },
    about: {
      en: 'Show us which pages help you and where something goes wrong.',
      de: 'Zeigen uns, welche Seiten Ihnen helfen und wo etwas schiefgeht.',
      nl: 'Laten ons zien welke pagina’s je helpen en waar iets misgaat.',
      fr: 'Nous montrent quelles pages vous aident et où ça coince.',
      da: 'Viser os, hvilke sider der hjælper dig, og hvor noget går galt.',
    },
  },
  {
    id: 'C0003',
    name: {
      en: 'Functional',
      de: 'Funktional',
      nl: 'Functioneel',
      fr: 'Fonctionnalité',
      da: 'Funktionelle',
    },
    about: {
      en: 'Remember your choices and tailor pages to them.',
      de: 'Merken sich Ihre Auswahl und passen Seiten daran an.',
      nl: 'Onthouden je keuzes en passen pagina’s daarop aan.',
      fr: 'Retiennent vos choix et adaptent les pages.',
      da: 'Husker dine valg og tilpasser siderne.',
    },
  },
  {
    id: 'C0004',
    name: {
      en: 'Targeting',
      de: 'Werbung',
      nl: 'Marketing',
      fr: 'Publicité ciblée',
      da: 'Målretning',
    },
    about: {
      en: 'Show you offers and short surveys that suit you.',
      de: 'Zeigen Ihnen Angebote und kurze Umfragen, die zu Ihnen passen.',
      nl: 'Tonen je aanbiedingen en korte enquêtes die bij je passen.',
      fr: 'Vous proposent des offres et de courts sondages qui vous correspondent.',
      da: 'Viser dig tilbud og korte undersøgelser, der passer til dig.',
    },
  },
];

/**
 * The same question as websites ask it, in HTML. It stays away where the app has told what the customer chose, which
 * in a browser it can do only once the page has loaded.
 */
export const questionOnWebsite = (language: Language) => `<aside hidden id="consent" style="position:fixed;
inset:auto 0 0;padding:20px;background:#fff;box-shadow:0 -4px 16px rgba(0,0,0,.16)"><b>${banner.title[language]}</b>
<p>${banner.description[language]}</p><button onclick="consent.remove()">${banner.acceptAll[language]}</button></aside>
<script>onload = () => setTimeout(() => { consent.hidden = Boolean(window.OTExternalConsent); }, 300);</script>`;

/** What the consent manager asks, in the customer's language. */
export const consent: Feature = {
  services(app) {
    app.get('/consent', (context) => {
      // The tables below are indexed with the result directly, so languageOfCall has to give one
      // of the languages they hold, whatever the query says.
      const language = languageOfCall(context.req.query('language'));
      const say = (texts: Texts) => texts[language];
      // Renames the fields to those of ConsentGroup and reduces each text to one language. Where
      // always isn’t set, AlwaysActive is undefined and JSON drops it, so the app sees no such
      // field for C0002 to C0004 rather than false.
      const Groups = groups.map(
        ({ id, always, name, about }): ConsentGroup => ({
          OptanonGroupId: id,
          GroupName: say(name),
          GroupDescription: say(about),
          AlwaysActive: always,
        }),
      );
      // Keeps the keys and swaps each set of languages for one string: for German, title becomes
      // “Ihre Privatsphäre”. Object.fromEntries forgets which keys there are, so it’s the type of
      // banner that ensures none is missing.
      const Texts = Object.fromEntries(Object.entries(banner).map(([name, texts]) => [name, say(texts)]));
      // The shorthand makes the variable names into keys of the answer, which is why Groups and
      // Texts are capitalised. Renaming either variable would change what the app receives.
      return context.json({ culture: { DomainData: { Groups, Texts } } });
    });
  },
};
