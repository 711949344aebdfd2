/*
 * Builds a newsletter about travelling, a page of brand stories and a longer article on batteries,
 * and registers them by path. The first two fill the same 'newsletter' component, the stories
 * through the helper story, while the article uses headed paragraphs. What the newsletter offers
 * depends on whether trip bundles are sold in the given context; the other two pages differ by
 * language alone.
 */
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import type { PictureName } from '@sandbox/features/pictures/illustrations';
import { picture } from '@sandbox/features/pictures/pictures';
import { sellsTrips } from '@sandbox/features/shop/offers/tripBundles';
import { link, linkValue, sitemap } from '@sandbox/features/site/sitemap';
import { article } from './article';

/**
 * One component makes up the whole page. Picture and button both lead to 'roaming', and each pairs
 * a link for the web with a linkValue for navigation in the app, so a new target has to be set in
 * four places.
 */
const news = (about: PageContext) => {
  // Asked once and used twice, so that the promotion and the paragraph below it agree: the add-on
  // is mentioned exactly when its box is shown. The texts for true exist in English and German
  // alone. Before sellsTrips may hold for a context in another language, both lists need that
  // translation.
  const hasBundles = sellsTrips(about);
  // Serves as the title of the page and as its h1.
  const title = about.say([
    'Your trip, sorted',
    'Gut auf Reisen',
    'Klaar voor de reis',
    'Prêt pour le voyage',
    'Klar til rejsen',
  ]);
  // When hasBundles is false, the conditional spread adds nothing, so the promotion key is absent
  // altogether and not present with an empty value.
  return page(title, [
    component('newsletter', {
      backgroundColor: '#ffffff',
      titleFields: { title, headingTag: 'h1' },
      imageFields: {
        image: picture('beach'),
        imageLink: link(about, 'roaming'),
        appNavigationLink: linkValue('roaming'),
      },
      ...(hasBundles && {
        promotion: {
          ...about.sayAll({
            title: ['Data for your trip', 'Daten für die Reise'],
            description: [
              '<p>It starts as soon as you buy it.</p>',
              '<p>Die Laufzeit beginnt mit dem Kauf.</p>',
            ],
          }),
          backgroundColor: '#e7f9ae',
          borderColor: '#bcf034',
        },
      }),
      descriptiveTextFields: {
        descriptiveText: `<p>${about.say(
          hasBundles
            ? [
                'In the EU your plan comes with you. For everywhere else there’s an add-on that ends automatically.',
                'In der EU reist Ihr Tarif mit. Für alle anderen Länder gibt es ein Reisepaket, das von selbst endet.',
              ]
            : [
                'In the EU your plan comes with you. For everywhere else, see the prices before you go.',
                'In der EU reist Ihr Tarif mit. Für alle anderen Länder sehen Sie vorher die Preise.',
                'In de EU reist je bundel mee. Voor andere landen zie je vooraf wat het kost.',
                'Dans l’UE, votre forfait vous suit. Ailleurs, consultez les prix avant de partir.',
                'I EU rejser din pakke med. For resten af verden kan du se priserne, før du tager af sted.',
              ],
        )}</p>`,
        backgroundColor: '#ffffff',
      },
      ctaFields: {
        ctaText: about.say([
          'Check a country',
          'Land prüfen',
          'Bekijk een land',
          'Choisir un pays',
          'Tjek et land',
        ]),
        ctaLink: link(about, 'roaming'),
        appNavigationLink: linkValue('roaming'),
        ctaWidth: '88',
      },
    }),
  ]);
};

/** A story of the brand: a picture, and what it is about. */
const story = (about: PageContext, image: PictureName, title: Texts, text: Texts, more: ContentNode = {}) =>
  component('newsletter', {
    titleFields: { title: about.say(title), headingTag: 'h2' },
    imageFields: { image: picture(image) },
    descriptiveTextFields: { descriptiveText: `<p>${about.say(text)}</p>` },
    ...more,
  });

/**
 * The first story passes no extra fields, so the default empty object leaves it without a button.
 * The second hands over ctaFields, which story spreads last; a field there with the name of one of
 * story's own would replace it whole, not merge with it. Titles are h2 here because several
 * stories share the page. The first title is written out again in batteryStory, so reword the two
 * together.
 */
const stories = (about: PageContext) =>
  page(about.say(['About Tuvora', 'Über Tuvora', 'Over Tuvora', 'À propos de Tuvora', 'Om Tuvora']), [
    story(
      about,
      'city',
      [
        'A phone lasts longer than you think',
        'Ein Handy hält länger, als man denkt',
        'Een telefoon gaat langer mee dan je denkt',
        'Un téléphone dure plus qu’on ne croit',
        'En telefon holder længere, end du tror',
      ],
      [
        'A new battery after three years costs less than a tank of petrol, and gives you two more years.',
        'Ein neuer Akku nach drei Jahren kostet weniger als eine Tankfüllung und bringt zwei weitere Jahre.',
        'Een nieuwe accu na drie jaar kost minder dan een tank benzine en geeft je nog twee jaar.',
        'Une batterie neuve après trois ans coûte moins qu’un plein et offre deux ans de plus.',
        'Et nyt batteri efter tre år koster mindre end en fuld tank og giver to år mere.',
      ],
    ),
    story(
      about,
      'esim',
      [
        'Two numbers, one phone',
        'Zwei Nummern, ein Handy',
        'Twee nummers, één telefoon',
        'Deux numéros, un téléphone',
        'To numre, én telefon',
      ],
      [
        'Work on the eSIM, life on the SIM. In the evening you switch work off.',
        'Arbeit auf der eSIM, Leben auf der SIM. Abends schalten Sie die Arbeit aus.',
        'Werk op de eSIM, privé op de simkaart. Na werktijd zet je je werknummer uit.',
        'Le travail sur l’eSIM, la vie sur la SIM. Le soir, on coupe le travail.',
        'Arbejde på eSIM, livet på SIM. Om aftenen slukker du for arbejdet.',
      ],
      {
        ctaFields: {
          ctaText: about.say([
            'Order a free SIM',
            'Kostenlose SIM bestellen',
            'Gratis simkaart bestellen',
            'Commander une SIM gratuite',
            'Bestil et gratis SIM-kort',
          ]),
          ctaLink: link(about, 'freeSim'),
          appNavigationLink: linkValue('freeSim'),
        },
      },
    ),
  ]);

/** One of the stories at length. */
const batteryStory = (about: PageContext) =>
  page(
    about.say([
      'A phone lasts longer than you think',
      'Ein Handy hält länger, als man denkt',
      'Een telefoon gaat langer mee dan je denkt',
      'Un téléphone dure plus qu’on ne croit',
      'En telefon holder længere, end du tror',
    ]),
    [
      article(about, [
        [
          ['Charge it to 80%', 'Bis 80 % laden', 'Laad tot 80%', 'Chargez à 80 %', 'Lad op til 80 %'],
          [
            'A battery ages fastest when it is full. Most phones can stop charging by themselves.',
            'Voll altert ein Akku am schnellsten. Die meisten Handys können das Laden selbst beenden.',
            'Een volle accu veroudert het snelst. De meeste telefoons kunnen zelf stoppen met laden.',
            'Pleine, une batterie vieillit plus vite. La plupart des téléphones peuvent arrêter la charge d’eux-mêmes.',
            'Et fuldt batteri ældes hurtigst. De fleste telefoner kan selv stoppe opladningen.',
          ],
        ],
        [
          ['Keep it cool', 'Kühl halten', 'Houd hem koel', 'Gardez-le au frais', 'Hold den kølig'],
          [
            'Not in the car in summer, not under the pillow at night.',
            'Im Sommer nicht im Auto, nachts nicht unter dem Kissen.',
            'In de zomer niet in de auto, ’s nachts niet onder je kussen.',
            'Pas dans la voiture en été, ni sous l’oreiller la nuit.',
            'Ikke i bilen om sommeren, og ikke under puden om natten.',
          ],
        ],
      ]),
    ],
  );

/**
 * The newsletter and the stories take their paths from the sitemap, and the article has a fixed
 * one. story is missing from the table because it returns a component and not a page. A builder
 * added above is reachable once it has a path here.
 */
export const newsPages: Feature = {
  pages: {
    [sitemap.newsletter[0]]: news,
    [sitemap.brand[0]]: stories,
    'tuv-connected/battery': batteryStory,
  },
};
