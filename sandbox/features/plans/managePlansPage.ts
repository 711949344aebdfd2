import type { PageContext } from '@sandbox/core/feature';
import { component, container, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { contractCard } from '../dashboard/page/contractCard';
import { numberTexts } from '../dashboard/page/numberCards';
import { planTexts } from '../dashboard/page/planTexts';
import { link } from '../site/sitemap';
import { words } from '../site/words';

export const changeContractButton = ({ say }: PageContext) =>
  component('dashboard/managepostpaidplans', {
    buttonText: say(['Change plan', 'Tarif wechseln', 'Abonnement wijzigen', 'Changer', 'Skift pakke']),
  });

const changePlanCard = (about: PageContext) =>
  component('changemyplan', {
    showUserType: [''],
    hideUserType: ['postpaid'],
    changePlanProps: {
      thirtyDayPlans: link(about, 'changePlan'),
      twelveMonthPlans: link(about, 'changeYearPlan'),
      ...about.sayAll({
        title: ['Change my plan', 'Tarif wechseln', 'Bundel wijzigen', 'Changer de forfait', 'Skift pakke'],
        description: [
          'More data, or less? Your number and your credit stay.',
          'Mehr Daten oder weniger? Nummer und Guthaben bleiben.',
          'Meer data, of minder? Je nummer en je tegoed blijven.',
          'Plus de données, ou moins ? Vous gardez votre numéro et votre crédit.',
          'Mere data eller mindre? Du beholder dit nummer og din saldo.',
        ],
        popupConfirmationTitle: [
          'Give up your discount?',
          'Auf den Rabatt verzichten?',
          'Je korting opgeven?',
          'Renoncer à votre remise ?',
          'Vil du opgive din rabat?',
        ],
        popupConfirmationDescription: [
          'Your plan renews at a lower price. That ends when you change to another.',
          'Ihr Tarif verlängert sich zu einem günstigeren Preis. Mit einem Wechsel endet das.',
          'Je bundel wordt verlengd voor een lagere prijs. Dat stopt als je wisselt.',
          'Votre forfait se renouvelle à prix réduit. Cela prend fin si vous en changez.',
          'Din pakke fornyes til en lavere pris. Det stopper, når du skifter.',
        ],
        continueCtaLabel: words.next,
        cancelCtaLabel: [
          'Keep my plan',
          'Tarif behalten',
          'Bundel houden',
          'Garder mon forfait',
          'Behold min pakke',
        ],
      }),
    },
  });

/** What else can be done with a plan, for one kind of customer. */
const options = ({ say }: PageContext, userType: string, texts: [text: Texts, href: string][]) =>
  container(
    'tuvora/components/container',
    Object.fromEntries(
      texts.map(([text, href], index) => [
        `text_${index}`,
        component('text', { text: `<p>${say(text).replace(/\[(.*)\]/, `<a href="${href}">$1</a>`)}</p>` }),
      ]),
    ),
    { showUserType: [userType] },
  );

/** "My plans". */
export const managePlansPage = (about: PageContext) =>
  page(about.say(['My plans', 'Meine Tarife', 'Mijn bundels', 'Mes forfaits', 'Mine pakker']), [
    { ...numberTexts(about), simAccordionMode: true },
    component('dashboard/dashboardplans', planTexts(about)),
    about.country === 'DE' && contractCard(about),
    options(about, 'prepaid', [
      [
        [
          'Running low before the month is over? [See the add-ons]',
          'Reicht es nicht bis zum Monatsende? [Zu den Extras]',
          'Red je het einde van de maand niet? [Bekijk de extra’s]',
          'À court avant la fin du mois ? [Voir les options]',
          'Rækker det ikke måneden ud? [Se tilvalg]',
        ],
        link(about, 'addOns'),
      ],
    ]),
    options(about, 'postpaid', [
      [
        ['Need more for a month? [See the add-ons]', 'Einen Monat lang mehr? [Zu den Extras]'],
        link(about, 'addOns'),
      ],
      [
        [
          'What did last month cost? [See your bills]',
          'Was hat der letzte Monat gekostet? [Zu den Rechnungen]',
        ],
        link(about, 'bills'),
      ],
    ]),
    changePlanCard(about),
  ]);
