import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon, picture } from '../pictures/pictures';
import { link, type SiteLink } from '../sitemap';
import { offerList, planQuestions, planTexts, topUpBlock } from './blocks';

/** The front page of the shop. */
export const home = (about: PageContext) => {
  const { country, say } = about;
  const slide = (
    image: Parameters<typeof picture>[0],
    title: string,
    lines: string[],
    label: string,
    target: SiteLink,
  ) =>
    component('getitnow', {
      imagePath: picture(image),
      title,
      description: `<p>${lines.join('\n')}</p>`,
      buttonCTALabel: label,
      buttonCTALink: link(about, target),
      isSimChoiceFlow: false,
      getItNowErrorMessage: say({
        en: 'You’re logged in. Add a number under “My numbers and SIMs” instead.',
        de: 'Sie sind angemeldet. Fügen Sie eine Nummer unter „Meine Nummern und SIM-Karten“ hinzu.',
        nl: 'Je bent ingelogd. Voeg een nummer toe bij ‘Mijn nummers en simkaarten’.',
        fr: 'Vous êtes connecté. Ajoutez un numéro dans « Mes numéros et cartes SIM ».',
        da: 'Du er logget ind. Tilføj et nummer under “Mine numre og SIM-kort”.',
      }),
    });
  return page('Tuvora', [
    slide(
      'network',
      say({
        en: 'A free SIM, with you in two days',
        de: 'Eine kostenlose SIM, in zwei Tagen da',
        nl: 'Een gratis simkaart, binnen twee dagen',
        fr: 'Une carte SIM gratuite en deux jours',
        da: 'Et gratis SIM-kort på to dage',
      }),
      [
        say({
          en: 'No contract',
          de: 'Kein Vertrag',
          nl: 'Geen contract',
          fr: 'Sans engagement',
          da: 'Ingen binding',
        }),
        say({
          en: 'Free delivery',
          de: 'Kostenlose Lieferung',
          nl: 'Gratis bezorgd',
          fr: 'Livraison gratuite',
          da: 'Gratis levering',
        }),
        say({
          en: 'Keep your number',
          de: 'Nummer behalten',
          nl: 'Behoud je nummer',
          fr: 'Gardez votre numéro',
          da: 'Behold dit nummer',
        }),
      ],
      say({
        en: 'Get my SIM',
        de: 'SIM bestellen',
        nl: 'Bestel mijn simkaart',
        fr: 'Commander ma SIM',
        da: 'Få mit SIM-kort',
      }),
      'prepaid',
    ),
    slide(
      'beach',
      say({
        en: 'Holidays at home prices',
        de: 'Urlaub zum Heimattarif',
        nl: 'Op vakantie voor thuisprijzen',
        fr: 'En vacances, au prix de la maison',
        da: 'På ferie til hjemmepriser',
      }),
      [
        say({
          en: 'Your data works in all of Europe',
          de: 'Ihre Daten gelten in ganz Europa',
          nl: 'Je data werkt in heel Europa',
          fr: 'Vos données fonctionnent dans toute l’Europe',
          da: 'Din data virker i hele Europa',
        }),
        say({
          en: 'Travel packs for the rest of the world',
          de: 'Reisepakete für den Rest der Welt',
          nl: 'Reisbundels voor de rest van de wereld',
          fr: 'Des packs voyage pour le reste du monde',
          da: 'Rejsepakker til resten af verden',
        }),
      ],
      say({
        en: 'Where are you going?',
        de: 'Wohin geht’s?',
        nl: 'Waar ga je heen?',
        fr: 'Où allez-vous ?',
        da: 'Hvor skal du hen?',
      }),
      'prepaid',
    ),
    offerList(
      about,
      { type: 'BUNDLE', billing: 'PREPAID' },
      {
        title: say(planTexts.chooseTitle),
        subTitle: say(planTexts.noContract),
        initialPlanCardsToDisplay: 3,
        ctaBottomLabel: say({
          en: 'See all plans',
          de: 'Alle Tarife ansehen',
          nl: 'Bekijk alle bundels',
          fr: 'Voir tous les forfaits',
          da: 'Se alle pakker',
        }),
        ctaBottomLink: link(about, country === 'GB' ? 'thirtyDayPlans' : 'prepaid'),
      },
    ),
    component('usp', {
      title: say({
        en: 'Why people stay',
        de: 'Warum unsere Kunden bleiben',
        nl: 'Waarom klanten blijven',
        fr: 'Pourquoi nos clients restent',
        da: 'Derfor bliver vores kunder',
      }),
      uspList: [
        {
          icon: icon('speed'),
          title: say({
            en: '5G in every plan',
            de: '5G in jedem Tarif',
            nl: '5G in elke bundel',
            fr: 'La 5G dans chaque forfait',
            da: '5G i alle pakker',
          }),
          body: say({
            en: '<p>Full speed, also in the small ones.</p>',
            de: '<p>Volle Geschwindigkeit, auch in den kleinen.</p>',
            nl: '<p>Volle snelheid, ook in de kleine.</p>',
            fr: '<p>Pleine vitesse, même dans les petits.</p>',
            da: '<p>Fuld fart, også i de små.</p>',
          }),
        },
        {
          icon: icon('refresh'),
          title: say({
            en: 'Change it in the app',
            de: 'In der App änderbar',
            nl: 'Wijzig het in de app',
            fr: 'Modifiable dans l’application',
            da: 'Skift i appen',
          }),
          body: say({
            en: '<p>Bigger, smaller or paused: two taps.</p>',
            de: '<p>Größer, kleiner oder Pause: zwei Schritte.</p>',
            nl: '<p>Groter, kleiner of pauze: twee tikken.</p>',
            fr: '<p>Plus grand, plus petit ou en pause : deux gestes.</p>',
            da: '<p>Større, mindre eller pause: to tryk.</p>',
          }),
        },
        {
          icon: icon('chat'),
          title: say({
            en: 'People who answer',
            de: 'Menschen, die antworten',
            nl: 'Mensen die antwoorden',
            fr: 'Des gens qui répondent',
            da: 'Mennesker, der svarer',
          }),
          body: say({
            en: '<p>Within a minute, seven days a week.</p>',
            de: '<p>In einer Minute, an sieben Tagen die Woche.</p>',
            nl: '<p>Binnen een minuut, zeven dagen per week.</p>',
            fr: '<p>En une minute, sept jours sur sept.</p>',
            da: '<p>Inden for et minut, syv dage om ugen.</p>',
          }),
        },
      ],
    }),
    country !== 'NL' && topUpBlock(about),
    planQuestions(about),
  ]);
};
