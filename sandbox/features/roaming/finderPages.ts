import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { whiteIcon } from '../pictures/pictures';
import { sellsTrips } from '../shop/offers/tripBundles';
import { sitemap } from '../site/sitemap';
import { words } from '../site/words';
import { whereToCall } from './callRatesPages';
import { destinations } from './destinations';
import { travelQuestions } from './travelQuestions';

const finder = (about: PageContext) => {
  const title = about.say([
    'Where are you going?',
    'Wohin geht’s?',
    'Waar ga je heen?',
    'Où allez-vous ?',
    'Hvor skal du hen?',
  ]);
  return component('roamingratesfinder', {
    title,
    // The other countries ask on a page of its own, without what else there is to say.
    variant: ['GB', 'DE', 'DK'].includes(about.country) ? 'secondary' : 'primary',
    mobileIcon: whiteIcon('roaming'),
    ...about.sayAll({
      dropdownLabel: words.country,
      continueCtaLabel: ['Show prices', 'Preise zeigen', 'Toon prijzen', 'Voir les prix', 'Vis priser'],
      rlhDescription: [
        '<p>In the EU you use data and call just as you do at home.</p>',
        '<p>In der EU surfen und telefonieren Sie wie zu Hause.</p>',
        '<p>In de EU internet en bel je net als thuis.</p>',
        '<p>Dans l’UE, vous surfez et appelez comme chez vous.</p>',
        '<p>I EU bruger du data og ringer som derhjemme.</p>',
      ],
    }),
    continueCtaLink: `/${about.language}/${sitemap.roaming[0]}-results.html`,
  });
};

const withBundle = ['With a travel add-on', 'Mit einem Reisepaket'] as const;

const fromCredit = [
  'Paid from your credit',
  'Vom Guthaben bezahlt',
  'Betaald van je tegoed',
  'Débité de votre crédit',
  'Betales af din saldo',
] as const;

/** What a plan does where, in short. */
function zones({ country, say }: PageContext) {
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
      ['Just as at home', 'Wie zu Hause', 'Net als thuis', 'Comme chez vous', 'Som derhjemme'],
    ],
    [
      ['Elsewhere', 'Anderswo', 'Elders', 'Ailleurs', 'Andre steder'],
      sellsTrips({ country }) ? withBundle : fromCredit,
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

export const finderPages: Feature = {
  pages: { [sitemap.roaming[0]]: rateFinder },
  contentData: { 'roaming/roaming-rate-finder.roamingcountries.json': destinations },
};
