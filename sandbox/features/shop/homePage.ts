/*
 * Puts together the shop's front page from top to bottom: two slides, the plan put forward, a
 * short list of plans, reasons to order and to stay, ratings, awards, topping up and questions.
 * Most blocks come from other modules and only need the context; the slides, the selling points
 * and the awards are built here. Country and language decide on some of the blocks, lines and
 * links. A block that doesn't apply leaves false or undefined in the list instead of changing its
 * order.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { award, icon, picture } from '../pictures/pictures';
import { link, type SiteLink } from '../site/sitemap';
import { offerList, planQuestions, planTexts, topUpBlock } from './blocks/blocks';
import { heroOffer, planBenefits, promoSummary } from './blocks/heroBlocks';
import { customerReviews, ratingHeader } from './blocks/reviewBlocks';
import { sellsTrips } from './offers/tripBundles';

/** The front page of the shop. */
export const home = (about: PageContext) => {
  const { country, say } = about;
  // Makes one slide with a button. lines may hold false, so a caller can write a condition in
  // place; those entries are dropped before the rest are joined with line breaks into one
  // paragraph. For the first slide, a GB page gets "No contract" and "Free delivery", and a DE
  // page gets a third line about keeping the number. The error message is the same on both slides,
  // whatever their picture or target.
  const slide = (
    image: Parameters<typeof picture>[0],
    title: string,
    lines: (string | false)[],
    label: string,
    target: SiteLink,
  ) =>
    component('getitnow', {
      imagePath: picture(image),
      title,
      description: `<p>${lines.filter(Boolean).join('\n')}</p>`,
      buttonCTALabel: label,
      buttonCTALink: link(about, target),
      isSimChoiceFlow: false,
      getItNowErrorMessage: say([
        'You’re logged in. Add a number under “My numbers and SIMs” instead.',
        'Sie sind angemeldet. Fügen Sie eine Nummer unter „Meine Nummern und SIM-Karten“ hinzu.',
        'Je bent ingelogd. Voeg een nummer toe bij ‘Mijn nummers en simkaarten’.',
        'Vous êtes connecté. Ajoutez un numéro dans « Mes numéros et cartes SIM ».',
        'Du er logget ind. Tilføj et nummer under »Mine numre og SIM-kort«.',
      ]),
    });
  // The order here is the order of the blocks. heroOffer can give undefined, and the conditions on
  // customerReviews and topUpBlock give false: reviews are added only for English, and the top-up
  // block everywhere but in the Netherlands. Those two tests are separate, so an English page for
  // the Netherlands has reviews and no top-up block. The list of plans asks for 3 cards at first,
  // and its button leads to thirtyDayPlans in GB and to prepaid elsewhere. The line on travel
  // add-ons has only English and German texts and depends on sellsTrips.
  return page('Tuvora', [
    slide(
      'network',
      say([
        'A free SIM, with you in two working days',
        'Eine kostenlose SIM, in zwei Werktagen da',
        'Een gratis simkaart, binnen twee werkdagen',
        'Une carte SIM gratuite en deux jours ouvrés',
        'Et gratis SIM-kort på to hverdage',
      ]),
      [
        say(['No contract', 'Kein Vertrag', 'Geen contract', 'Sans engagement', 'Ingen binding']),
        say([
          'Free delivery',
          'Kostenlose Lieferung',
          'Gratis bezorgd',
          'Livraison gratuite',
          'Gratis levering',
        ]),
        // Elsewhere a number can't come with the order.
        country === 'DE' && say(['Keep your number', 'Nummer behalten']),
      ],
      say(['Get my SIM', 'SIM bestellen', 'Bestel mijn simkaart', 'Commander ma SIM', 'Bestil mit SIM-kort']),
      'prepaid',
    ),
    slide(
      'beach',
      say([
        'Go abroad, pay what you pay at home',
        'Urlaub zum Heimattarif',
        'Op vakantie betaal je net als thuis',
        'En vacances, comme à la maison',
        'På ferie til hjemmepriser',
      ]),
      [
        say([
          'Your data works across the EU',
          'Ihr Datenvolumen gilt in der ganzen EU',
          'Je data werkt in de hele EU',
          'Vos données fonctionnent dans toute l’UE',
          'Dine data virker i hele EU',
        ]),
        sellsTrips(about) &&
          say(['Travel add-ons for the rest of the world', 'Reisepakete für den Rest der Welt']),
      ],
      say(['See the plans', 'Tarife ansehen', 'Bekijk de bundels', 'Voir les forfaits', 'Se pakkerne']),
      'prepaid',
    ),
    heroOffer(about),
    offerList(
      about,
      { type: 'BUNDLE', billing: 'PREPAID' },
      {
        title: say(planTexts.chooseTitle),
        subTitle: say(planTexts.noContract),
        initialPlanCardsToDisplay: 3,
        ctaBottomLabel: say([
          'See all plans',
          'Alle Tarife ansehen',
          'Bekijk alle bundels',
          'Voir tous les forfaits',
          'Se alle pakker',
        ]),
        ctaBottomLink: link(about, country === 'GB' ? 'thirtyDayPlans' : 'prepaid'),
      },
    ),
    promoSummary(about),
    planBenefits(about),
    component('usp', {
      title: say([
        'Why people stay',
        'Warum unsere Kunden bleiben',
        'Waarom klanten blijven',
        'Pourquoi nos clients restent',
        'Derfor bliver vores kunder',
      ]),
      uspList: [
        {
          icon: icon('speed'),
          title: say([
            '5G in every plan',
            '5G in jedem Tarif',
            '5G in elke bundel',
            'La 5G dans chaque forfait',
            '5G i alle pakker',
          ]),
          body: say([
            '<p>Full speed, even on the small ones.</p>',
            '<p>Volle Geschwindigkeit, auch in den kleinen.</p>',
            '<p>Volle snelheid, ook in de kleine.</p>',
            '<p>Pleine vitesse, même dans les petits.</p>',
            '<p>Fuld fart, også i de små.</p>',
          ]),
        },
        {
          icon: icon('refresh'),
          title: say([
            'Change it in the app',
            'In der App änderbar',
            'Wijzig het in de app',
            'Modifiable dans l’application',
            'Skift i appen',
          ]),
          body: say([
            '<p>Bigger or smaller: two taps.</p>',
            '<p>Größer oder kleiner: zwei Schritte.</p>',
            '<p>Groter of kleiner: twee tikken.</p>',
            '<p>Plus grand ou plus petit : deux gestes.</p>',
            '<p>Større eller mindre: to tryk.</p>',
          ]),
        },
        {
          icon: icon('chat'),
          title: say([
            'People who answer',
            'Menschen, die antworten',
            'Mensen die antwoorden',
            'Des gens qui répondent',
            'Mennesker, der svarer',
          ]),
          body: say([
            '<p>Within a minute, seven days a week.</p>',
            '<p>In einer Minute, an sieben Tagen die Woche.</p>',
            '<p>Binnen een minuut, zeven dagen per week.</p>',
            '<p>En une minute, sept jours sur sept.</p>',
            '<p>Inden for et minut, syv dage om ugen.</p>',
          ]),
        },
      ],
    }),
    ratingHeader(about),
    // The app asks for English reviews here.
    about.language === 'en' && customerReviews(about),
    awards(about),
    country !== 'NL' && topUpBlock(about),
    planQuestions(about),
  ]);
};

/**
 * home uses this constant although it is defined further down. That works because home runs only
 * after the module has loaded; calling it during loading, above this line, would throw.
 */
const awards = ({ say }: PageContext) => {
  // The picture and its alternative text are made from the same three strings, so they can't say
  // different things. "App of", "the year" and "2024" give the text "App of the year, 2024".
  const prize = (first: string, second: string, year: string) => ({
    image: award(first, second, year),
    alt: `${first} ${second}, ${year}`,
  });
  // Each name is split in two because award takes two parts. The split follows the language and
  // not the meaning: in Danish "Årets" and "app" stand where English has "App of" and "the year".
  // Translate the two halves together, since the alternative text joins them with a space.
  return component('awards', {
    title: say([
      'What the testers say',
      'Das sagen die Tester',
      'Dit zeggen de testers',
      'L’avis des testeurs',
      'Det siger testerne',
    ]),
    awards: [
      prize(
        say(['Best', 'Bester', 'Beste', 'Meilleur', 'Bedste']),
        say(['service', 'Service', 'service', 'service', 'service']),
        '2025',
      ),
      prize(
        say(['Fair', 'Faire', 'Eerlijke', 'Prix', 'Fair']),
        say(['prices', 'Preise', 'prijzen', 'justes', 'pris']),
        '2025',
      ),
      prize(
        say(['App of', 'App des', 'App van', 'Appli de', 'Årets']),
        say(['the year', 'Jahres', 'het jaar', 'l’année', 'app']),
        '2024',
      ),
      prize(
        say(['Top', 'Top', 'Top', 'Top', 'Top']),
        say(['network', 'Netz', 'netwerk', 'réseau', 'netværk']),
        '2024',
      ),
    ],
  });
};
