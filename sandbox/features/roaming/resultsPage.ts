import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { FlagName } from '../pictures/flags';
import { flag, icon } from '../pictures/pictures';
import { countryName, farAway } from '../shop/offers/offerDetail';
import { words } from '../site/words';
import { destinations } from './destinations';
import { travelQuestions } from './travelQuestions';
import { travelEsim, travelSimBanner } from './travelSimPages';

/** Countries that no ferry sails to. */
const inland: FlagName[] = ['AT', 'CZ', 'HU', 'LU'];

/** What to know where a plan works as at home. */
function goodToKnow({ say, language }: PageContext) {
  const countries = (text: string) => `<a href="/countryList" target="_popup">${text}</a>`;
  const entry = (
    image: Parameters<typeof icon>[0],
    heading: string,
    description: string,
    descriptionSecondary: string,
    hideFor: string[] = [],
  ) => ({
    icon: icon(image),
    heading,
    description: `<p>${description}</p>`,
    descriptionSecondary: `<p>${descriptionSecondary}</p>`,
    hideFor,
  });
  const surfing = say([
    'Switch data roaming on when you arrive.',
    'Bei der Ankunft Daten-Roaming einschalten.',
    'Zet bij aankomst dataroaming aan.',
    'Activez l’itinérance à l’arrivée.',
    'Slå dataroaming til, når du ankommer.',
  ]);
  const calling = say([
    'Calls home and within the EU are part of your plan.',
    'Anrufe nach Hause und innerhalb der EU sind im Tarif.',
    'Bellen naar huis en binnen de EU zit in je bundel.',
    'Les appels vers la France et dans l’UE sont inclus.',
    'Opkald hjem og inden for EU er med i din pakke.',
  ]);
  const ferries = say([
    'Ships have a network of their own, and it’s expensive. Use flight mode on board.',
    'Schiffe haben ein eigenes, teures Netz. An Bord hilft der Flugmodus.',
    'Schepen hebben een eigen, duur netwerk. Gebruik aan boord de vliegtuigstand.',
    'Les bateaux ont leur propre réseau, et il est cher. À bord, passez en mode avion.',
    'Skibe har deres eget dyre net. Brug flytilstand om bord.',
  ]);
  return [
    entry(
      'data',
      say(['Data', 'Surfen', 'Internetten', 'Internet', 'Internet']),
      surfing,
      `${surfing} ${say([
        `Where it works: {0} and ${countries('these countries')}.`,
        `Gilt für: {0} und ${countries('diese Länder')}.`,
        `Dat geldt voor {0} en ${countries('deze landen')}.`,
        `Pays couverts : {0}, et aussi ${countries('ceux-ci')}.`,
        `Det gælder {0} og ${countries('disse lande')}.`,
      ])}`,
    ),
    entry('calls', say(words.calls), calling, calling),
    entry(
      'roaming',
      say(['On a ferry', 'Auf der Fähre', 'Op de veerboot', 'Sur un ferry', 'På færgen']),
      ferries,
      ferries,
      inland.map((code) => countryName(language, code)),
    ),
  ];
}

/** The page that a country's rates and bundles are shown on. */
export const results = (about: PageContext) => {
  const { say, sayAll, country } = about;
  return page(say(['Abroad', 'Im Ausland', 'Buitenland', 'À l’étranger', 'I udlandet']), [
    component('roamingratesfinderresults', {
      ...sayAll({
        travellingToCountryText: [
          'Your trip: {0}',
          'Ihr Reiseziel: {0}',
          'Je bestemming: {0}',
          'Votre destination : {0}',
          'Din rejse: {0}',
        ],
        editCtaLabel: words.change,
        accordionTitle: ['Good to know', 'Gut zu wissen', 'Goed om te weten', 'Bon à savoir', 'Godt at vide'],
        roamingAddOnsTitle: [
          'Data for your trip',
          'Daten für die Reise',
          'Data voor je reis',
          'Des données pour le voyage',
          'Data til rejsen',
        ],
        roamingAddOnsSubTitle: [
          'It ends automatically.',
          'Endet von selbst.',
          'Stopt vanzelf.',
          'S’arrête toute seule.',
          'Stopper af sig selv.',
        ],
        roamingAddOnsCtaLabel: words.buy,
        payGRatesTitle: [
          'Outside your plan',
          'Außerhalb des Tarifs',
          'Buiten je bundel',
          'Hors forfait',
          'Uden for pakken',
        ],
        payGRatesDescription: [
          '<p>Paid from your credit or with your bill.</p>',
          '<p>Vom Guthaben oder mit der Rechnung.</p>',
          '<p>Van je tegoed of via je factuur.</p>',
          '<p>Débité du crédit ou facturé.</p>',
          '<p>Fra din saldo eller på regningen.</p>',
        ],
        payGRatesDataHeading: words.data,
        payGRatesCallsHeading: words.calls,
        payGRatesTextsHeading: words.texts,
        payGRatesBlockedLabel: [
          'Not available',
          'Nicht möglich',
          'Niet mogelijk',
          'Indisponible',
          'Ikke muligt',
        ],
      }),
      variant: country === 'GB' || country === 'FR' ? 'secondary' : 'primary',
      secondary: sayAll({
        accordionTitleLoggedin: [
          '<p>Travelling with <b>{0}</b></p>',
          '<p>Unterwegs mit <b>{0}</b></p>',
          '<p>Op reis met <b>{0}</b></p>',
          '<p>En voyage avec <b>{0}</b></p>',
          '<p>På rejse med <b>{0}</b></p>',
        ],
        accordionTitleNonLoggedin: [
          '<p>Travelling with any of our plans</p>',
          '<p>Unterwegs mit jedem unserer Tarife</p>',
          '<p>Op reis met al onze bundels</p>',
          '<p>En voyage avec tous nos forfaits</p>',
          '<p>På rejse med alle vores pakker</p>',
        ],
      }),
      accordionData: goodToKnow(about),
      countryList: destinations(about)
        .filter(({ country_code }) => !farAway.includes(country_code))
        .map((known) => ({
          countryName: known.country,
          countryCode: known.country_code,
          countryFlag: flag(known.country_code),
        })),
      showPostpaidBundles: country === 'DE',
      ...(country === 'GB' && { travelEsim }),
    }),
    country === 'GB' && travelSimBanner,
    travelQuestions(about),
  ]);
};
