/*
 * Builds the pages on using the phone abroad and answers the data requests behind them. A visitor
 * picks a destination in the finder and goes on to the results page, whose prices ratesOf works
 * out for the chosen name; a second way leads from a list of countries to call to a page for each.
 * The keys of flags decide which countries there are, and destinations names them, so lists and
 * rates agree. Everything is worked out from the PageContext, and nothing is stored.
 */
import type { Country } from '@sandbox/core/customers';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { answers } from '../helpPages/article';
import { type FlagName, flags } from '../pictures/flags';
import { flag, icon, iconPicture } from '../pictures/pictures';
import { countryName } from '../shop/offerDetail';
import { sitemap } from '../sitemap';
import { words } from '../words';

/** Everywhere else in the list a plan works just as at home. */
const farAway: string[] = ['CH', 'GB', 'IN', 'TR', 'US'] satisfies FlagName[];
/**
 * From Britain each destination is far, from elsewhere only the five listed are. So FR is far for
 * a British customer and not for a German one, while CH is far for both.
 */
const isFar = (code: string, { country }: PageContext) => country === 'GB' || farAway.includes(code);

/**
 * The shared list of countries, for two components, the finder's JSON and ratesOf. The visitor's
 * own country is left out, and the names are sorted by the rules of the visitor's language. The
 * slug comes from the English name and so stays the same in each language: “New Zealand” would
 * give new-zealand.
 */
const destinations = ({ country, language }: PageContext) =>
  (Object.keys(flags) as FlagName[])
    .filter((code) => code !== country)
    .map((code) => ({
      country: countryName(language, code),
      country_code: code,
      slug: countryName('en', code).toLowerCase().replaceAll(' ', '-'),
    }))
    .sort((one, other) => one.country.localeCompare(other.country, language));

const finder = (about: PageContext) => {
  const title = about.say([
    'Where are you going?',
    'Wohin geht’s?',
    'Waar ga je heen?',
    'Où allez-vous ?',
    'Hvor skal du hen?',
  ]);
  // The link adds -results to the finder's own path, while the results page is registered under a
  // fixed one. They meet as long as the first entry of sitemap.roaming is
  // roaming/roaming-rate-finder.
  return component('roamingratesfinder', {
    title,
    mobileIcon: iconPicture('roaming'),
    ...about.sayAll({
      dropdownLabel: words.country,
      continueCtaLabel: ['Show prices', 'Preise zeigen', 'Toon prijzen', 'Voir les prix', 'Vis priser'],
      rlhDescription: [
        '<p>In the EU you surf and call as at home.</p>',
        '<p>In der EU surfen und telefonieren Sie wie zu Hause.</p>',
        '<p>In de EU internet en bel je net als thuis.</p>',
        '<p>Dans l’UE, vous surfez et appelez comme chez vous.</p>',
        '<p>I EU bruger du data og ringer som derhjemme.</p>',
      ],
    }),
    continueCtaLink: `/${about.language}/${sitemap.roaming[0]}-results.html`,
  });
};

/**
 * Used both for the links in whereToCall and for the registered pages, so the two can't drift
 * apart: CH gives roaming/call/ch.
 */
const ratesPath = (code: FlagName) => `roaming/call/${code.toLowerCase()}`;

/** Choosing a country to call. */
const whereToCall = (about: PageContext) =>
  component('wheretocall', {
    title: about.say([
      'Calling another country?',
      'Ins Ausland telefonieren?',
      'Naar het buitenland bellen?',
      'Appeler l’étranger ?',
      'Ringe til udlandet?',
    ]),
    countries: destinations(about).map(({ country, country_code }) => ({
      name: country,
      url: `/${about.language}/${ratesPath(country_code)}.html`,
    })),
  });

/**
 * Shared by the finder, the results and the travel eSIM page, so a change here shows on all three.
 */
const travelQuestions = (about: PageContext) =>
  answers(
    about,
    ['Before you leave', 'Vor der Abreise', 'Voor je vertrekt', 'Avant de partir', 'Før du rejser'],
    [
      [
        [
          'What do I have to switch on?',
          'Was muss ich einschalten?',
          'Wat moet ik aanzetten?',
          'Que dois-je activer ?',
          'Hvad skal jeg slå til?',
        ],
        [
          'Data roaming, in your phone’s settings. Nothing else.',
          'Daten-Roaming in den Einstellungen des Handys. Sonst nichts.',
          'Dataroaming, in de instellingen van je telefoon. Verder niets.',
          'L’itinérance des données, dans les réglages du téléphone. Rien d’autre.',
          'Dataroaming i telefonens indstillinger. Ikke andet.',
        ],
      ],
      [
        [
          'Can it get expensive?',
          'Kann es teuer werden?',
          'Kan het duur worden?',
          'Cela peut-il coûter cher ?',
          'Kan det blive dyrt?',
        ],
        [
          'No. Data stops when your credit or your travel data is used up.',
          'Nein. Daten enden, wenn Guthaben oder Reisedaten aufgebraucht sind.',
          'Nee. Data stopt als je tegoed of je reisdata op is.',
          'Non. Les données s’arrêtent quand le crédit ou l’option est épuisé.',
          'Nej. Data stopper, når saldo eller rejsedata er brugt.',
        ],
      ],
    ],
  );

/** What a plan does where, in short. */
function zones({ say }: PageContext) {
  // With “as const” each cell stays a tuple of five texts rather than a string[] of any length,
  // and the compiler knows that there is a first row to take as the head.
  const rows = [
    [
      ['Where', 'Wo', 'Waar', 'Où', 'Hvor'],
      ['Your plan', 'Ihr Tarif', 'Je bundel', 'Votre forfait', 'Din pakke'],
    ],
    [
      [
        'EU, Norway, Iceland',
        'EU, Norwegen, Island',
        'EU, Noorwegen, IJsland',
        'UE, Norvège, Islande',
        'EU, Norge, Island',
      ],
      ['As at home', 'Wie zu Hause', 'Net als thuis', 'Comme chez vous', 'Som derhjemme'],
    ],
    [
      ['Elsewhere', 'Anderswo', 'Elders', 'Ailleurs', 'Andre steder'],
      [
        'With a bundle for the trip',
        'Mit einem Reisepaket',
        'Met een reisbundel',
        'Avec une option voyage',
        'Med en rejsepakke',
      ],
    ],
  ] as const;
  const draw = ([where, plan]: (typeof rows)[number], tag: string) =>
    `<tr><${tag}>${say(where)}</${tag}><${tag}>${say(plan)}</${tag}></tr>`;
  const [head, ...body] = rows;
  return component('informativetable', {
    text: `<table>${draw(head, 'th')}${body.map((row) => draw(row, 'td')).join('')}</table>`,
  });
}

const rateFinder = (about: PageContext) =>
  page(about.say(['Abroad', 'Im Ausland', 'Buitenland', 'À l’étranger', 'I udlandet']), [
    finder(about),
    zones(about),
    whereToCall(about),
    travelQuestions(about),
  ]);

/** Bundles for a trip, by the country they are sold in. */
const travelData: Partial<Record<Country, string>> = { GB: '115505', DE: '125502' };

/** A second line for a trip, sold in Britain alone. */
const travelEsim = {
  showTravelESimFor: ['ios', 'android'],
  apiEndpoint: `/en/roaming/travel-esim.json?country`,
  betaTag: 'New',
  plansTitle: 'Or a travel eSIM',
  plansDescription: 'For a second line, next to your own.',
  travelEsimCta: {
    text: 'Take a look',
    bgColor: '#24243d',
    textColor: '#ffffff',
    ctaLink: `/en/roaming/travel-esim.html`,
    appNavigationType: 'webViewInApp',
  },
  backgroundColor: '#e7f9ae',
  textColor: '#24243d',
  validityMessage: 'Lasts {0} days',
};

/**
 * This page doesn't read which country was chosen, so its texts carry {0} where the name belongs.
 * The prices aren't here either; they come from ratesOf. For Britain travelEsim is added;
 * elsewhere the condition is false, which spreads to nothing.
 */
const results = (about: PageContext) => {
  const { say, sayAll } = about;
  return page(say(['Abroad', 'Im Ausland', 'Buitenland', 'À l’étranger', 'I udlandet']), [
    component('roamingratesfinderresults', {
      ...sayAll({
        travellingToCountryText: [
          'You’re going to {0}',
          'Sie reisen nach {0}',
          'Je gaat naar {0}',
          'Vous allez en {0}',
          'Du skal til {0}',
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
          'It ends by itself.',
          'Endet von selbst.',
          'Stopt vanzelf.',
          'S’arrête toute seule.',
          'Stopper af sig selv.',
        ],
        roamingAddOnsCtaLabel: words.buy,
        payGRatesTitle: ['Without a bundle', 'Ohne Paket', 'Zonder bundel', 'Sans option', 'Uden pakke'],
        payGRatesDescription: [
          '<p>Paid from your credit or with your bill.</p>',
          '<p>Vom Guthaben oder mit der Rechnung.</p>',
          '<p>Van je tegoed of via je rekening.</p>',
          '<p>Débité du crédit ou facturé.</p>',
          '<p>Fra din saldo eller på regningen.</p>',
        ],
        payGRatesDataHeading: ['Data', 'Daten', 'Data', 'Données', 'Data'],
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
      accordionData: [
        {
          icon: icon('data'),
          hideFor: [],
          ...sayAll({
            heading: ['Surfing', 'Surfen', 'Internetten', 'Internet', 'Internet'],
            description: [
              '<p>Switch data roaming on when you arrive.</p>',
              '<p>Bei der Ankunft Daten-Roaming einschalten.</p>',
              '<p>Zet bij aankomst dataroaming aan.</p>',
              '<p>Activez l’itinérance à l’arrivée.</p>',
              '<p>Slå dataroaming til, når du ankommer.</p>',
            ],
            descriptionSecondary: [
              '<p>Switch data roaming on in {0}.</p>',
              '<p>Ziel {0}: Daten-Roaming einschalten.</p>',
              '<p>Zet dataroaming aan in {0}.</p>',
              '<p>Destination {0} : activez l’itinérance.</p>',
              '<p>Slå dataroaming til i {0}.</p>',
            ],
          }),
        },
      ],
      collapseAccordionIn: [],
      countryList: destinations(about).map(({ country, country_code }) => ({
        countryName: country,
        countryCode: country_code,
        countryFlag: flag(country_code),
      })),
      showPostpaidBundles: false,
      ...(about.country === 'GB' && { travelEsim }),
    }),
    travelQuestions(about),
  ]);
};

/** What a country costs, as the content host tells for the name that was chosen. */
const ratesOf = (about: PageContext) => {
  const { country, query, say } = about;
  const name = query.get('country');
  // The name has to be the one that destinations gives in the same language, letter for letter. No
  // name, an unknown one or the visitor's own country gives undefined.
  const code = destinations(about).find((known) => known.country === name)?.country_code;
  // A country that wasn't found counts as far, so it shows prices rather than the promise that the
  // plan works there.
  const far = !code || isFar(code, about);
  // The prices below are written once and count as pounds or euros as they stand; for Denmark they
  // are multiplied. internationalRates has the same 7.5 of its own, so change both together.
  const kroner = country === 'DK' ? 7.5 : 1;
  // Where the plan works as at home the price is 0. In CH, calling costs a German customer 0.4 a
  // minute and a Danish one 0.4 × 7.5 = 3.
  const rate = (
    PAYG_type: string,
    sku: string,
    rank: number,
    title: string,
    price: number,
    unit: string,
  ) => ({
    PAYG_type,
    sku,
    rank,
    title,
    price: far ? price * kroner : 0,
    price_unit: unit,
  });
  // Only calls need a unit; the titles of the others, “1 MB” and “One text”, name their amount
  // already.
  const minute = say(['/min', '/Min.', '/min', '/min', '/min.']);
  // False when the country isn't far, undefined where no bundle is sold. Either way the spread
  // below adds nothing and bundle_30days is absent. A German customer going to CH gets 125502.
  const offerId = far && travelData[country];
  return {
    ...(offerId && {
      bundle_30days: { offerId, BasketURL: `/${about.language}/c/bolton/p/${offerId}.html` },
    }),
    RLH: far
      ? ''
      : say([
          'Your plan works here just as at home.',
          'Ihr Tarif gilt hier wie zu Hause.',
          'Je bundel werkt hier net als thuis.',
          'Votre forfait y fonctionne comme chez vous.',
          'Din pakke virker her som derhjemme.',
        ]),
    paygRates: [
      rate('DATA', 'roaming-data', 1, say(['1 MB', '1 MB', '1 MB', '1 Mo', '1 MB']), 0.1, ''),
      rate(
        'CALLS',
        'roaming-outgoing',
        2,
        say(['You call', 'Sie rufen an', 'Je belt', 'Vous appelez', 'Du ringer']),
        0.4,
        minute,
      ),
      rate(
        'CALLS',
        'roaming-incoming',
        3,
        say([
          'You’re called',
          'Sie werden angerufen',
          'Je wordt gebeld',
          'On vous appelle',
          'Du bliver ringet op',
        ]),
        0.15,
        minute,
      ),
      rate(
        'TEXT',
        'roaming-outgoing-text',
        4,
        say(['One text', 'Eine SMS', 'Eén sms', 'Un SMS', 'En sms']),
        0.12,
        '',
      ),
    ],
    Data_Blocked_Countries: 'no',
    IC_Voice_Blocked_Countries: 'no',
    OG_Voice_Blocked_Countries: 'no',
    OG_SMS_Blocked_Countries: 'no',
    Allowances_Blocked_Countries_Banner_Content: '',
  };
};

/**
 * Three sizes, each written as data, cost and days. The second gives 5 GB for 30 days at a cost of
 * 1100, as the product travel-CH-5 when the query asks for CH. travelEsim names this JSON as its
 * endpoint.
 */
const travelESims = ({ query }: PageContext) => ({
  data: {
    country: {
      items: [
        [1, 450, 7],
        [5, 1100, 30],
        [10, 1800, 30],
      ].map(([data, cost, validity]) => ({
        productId: `travel-${query.get('country')}-${data}`,
        reportingName: `Travel ${data}GB`,
        data,
        dataUnit: 'GB',
        cost,
        discountedCost: 0,
        validity,
      })),
    },
  },
});

/**
 * Title and text are in English alone, since travelEsim, which links here, is added for Britain
 * only. The questions still follow the visitor's language.
 */
const travelESim = (about: PageContext) =>
  page('Travel eSIM', [
    component('text', {
      text: '<h2>A second line for your trip</h2><p>Install it at home, and land with data. Your own number stays on.</p>',
    }),
    travelQuestions(about),
  ]);

/**
 * A Record over Country, so a new country doesn't compile until its currency is named.
 */
const currencies: Record<Country, string> = { GB: 'GBP', DE: 'EUR', NL: 'EUR', FR: 'EUR', DK: 'DKK' };

/** What calls from home to another country cost. */
const internationalRates = (code: FlagName) => (about: PageContext) => {
  // The outer call fixes the country when the pages are registered; this part runs later, with the
  // visitor's context.
  const { country, language, say, sayAll } = about;
  // Formats by the visitor's language and converts for Denmark alone: 0.1 becomes 0.75 kroner,
  // while in Britain the same 0.1 is shown in pounds.
  const price = (euros: number) =>
    new Intl.NumberFormat(language, { style: 'currency', currency: currencies[country] }).format(
      country === 'DK' ? euros * 7.5 : euros,
    );
  // Begins with a space because it's joined straight onto the formatted price.
  const minute = say([' a minute', ' pro Minute', ' per minuut', ' la minute', ' pr. minut']);
  // Asks the list itself and not isFar, so where the caller lives doesn't matter: a landline in CH
  // costs 0.02 × 2 = 0.04 a minute, one in FR 0.02, from Britain too. The price of a text isn't
  // doubled.
  const factor = farAway.includes(code) ? 2 : 1;
  return page(countryName(language, code), [
    component('internationalrates', {
      ...sayAll({
        selectCountryLabel: [
          'Whom are you calling?',
          'Wohin rufen Sie an?',
          'Waar bel je heen?',
          'Où appelez-vous ?',
          'Hvor ringer du hen?',
        ],
        description: ['From home', 'Von zu Hause', 'Van huis uit', 'Depuis chez vous', 'Hjemmefra'],
        landlineLabel: ['Landline', 'Festnetz', 'Vast', 'Fixe', 'Fastnet'],
        mobileLabel: ['Mobile', 'Handy', 'Mobiel', 'Mobile', 'Mobil'],
        smsLabel: ['Text', 'SMS', 'Sms', 'SMS', 'Sms'],
      }),
      landlineCallRate: price(0.02 * factor) + minute,
      mobileCallRate: price(0.05 * factor) + minute,
      smsRate: price(0.08),
    }),
    component('text', {
      text: `<p>${say(['World minutes make it cheaper.', 'Mit Weltminuten wird es günstiger.', 'Met wereldminuten is het goedkoper.', 'Les minutes monde coûtent moins.', 'Verdensminutter gør det billigere.'])}</p>`,
    }),
  ]);
};

/**
 * Page paths are registered without .html, which the links above add. Each flag gets a page of
 * call rates, the visitor's own country included, though whereToCall doesn't link that one. The
 * functions under contentData take the same context as the pages but return plain data instead of
 * components.
 */
export const travelPages: Feature = {
  pages: {
    [sitemap.roaming[0]]: rateFinder,
    'roaming/roaming-rate-finder-results': results,
    'roaming/travel-esim': travelESim,
    ...Object.fromEntries(
      (Object.keys(flags) as FlagName[]).map((code) => [ratesPath(code), internationalRates(code)]),
    ),
  },
  contentData: {
    'roaming/roaming-rate-finder.roamingcountries.json': destinations,
    'roaming/roaming-rate-finder-results.roamingcountries.countrydata.json': ratesOf,
    'roaming/travel-esim.json': travelESims,
  },
};
