/*
 * Builds the small web shop for phones: a list, one page for each phone and a page about delivery.
 * All of them are made from the phones table and come out as a page with a single text component.
 * The pages link to each other through linkTo, whose paths have to agree with the keys of
 * phonesPages.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { sitemap } from '../site/sitemap';

/**
 * The first path of the sitemap's entry is used for both the page keys and the links, so the two
 * move together.
 */
const [SHOP] = sitemap.phones;

/**
 * Each key is the last part of the phone's address. A new entry gets its own page and its place in
 * the list without further changes.
 */
const phones = {
  'fjord-7': {
    name: 'Fjord 7',
    text: [
      'Small, light, and two days on one charge.',
      'Klein, leicht und zwei Tage mit einer Ladung.',
      'Klein, licht en twee dagen op één lading.',
      'Petit, léger, deux jours d’autonomie.',
      'Lille, let og to dage på én opladning.',
    ],
  },
  'fjord-7-max': {
    name: 'Fjord 7 Max',
    text: [
      'A large screen, and a camera that sees in the dark.',
      'Ein großer Bildschirm und eine Kamera, die im Dunkeln sieht.',
      'Een groot scherm en een camera die in het donker ziet.',
      'Un grand écran et un appareil photo qui voit la nuit.',
      'En stor skærm og et kamera, der ser i mørke.',
    ],
  },
} satisfies Record<string, { name: string; text: Texts }>;

const delivery: Texts = [
  'Delivery and returns',
  'Lieferung und Rückgabe',
  'Bezorgen en retour',
  'Livraison et retours',
  'Levering og retur',
];

/**
 * The path is relative to the shop: "delivery" in English becomes /en/, the shop's path, then
 * /delivery.html. The text goes into the HTML unescaped, so it must be valid markup.
 */
const linkTo = ({ language }: PageContext, path: string, text: string) =>
  `<a href="/${language}/${SHOP}/${path}.html">${text}</a>`;

const webPage = (title: string, text: string) => page(title, [component('text', { text })]);

/**
 * All phones share one HTML string, in the order of the table.
 */
const shop = (about: PageContext) =>
  webPage(
    about.say(['Phones', 'Handys', 'Telefoons', 'Téléphones', 'Telefoner']),
    Object.entries(phones)
      .map(([path, { name, text }]) => `<h2>${linkTo(about, path, name)}</h2><p>${about.say(text)}</p>`)
      .join(''),
  );

const deliveryPage = ({ say }: PageContext) =>
  webPage(
    say(delivery),
    `<p>${say([
      'Order today, and it’s with you tomorrow. You have 30 days to send it back.',
      'Heute bestellt, morgen da. Sie haben 30 Tage Zeit für die Rückgabe.',
      'Vandaag besteld, morgen in huis. Je hebt 30 dagen om hem terug te sturen.',
      'Commandé aujourd’hui, livré demain. Vous avez 30 jours pour le renvoyer.',
      'Bestil i dag, og få den i morgen. Du har 30 dages returret.',
    ])}</p>`,
  );

/** The web shop for phones. No menu leads to it: a country's content would give it the second tab. */
export const phonesPages: Feature = {
  pages: {
    [SHOP]: shop,
    [`${SHOP}/delivery`]: deliveryPage,
    ...Object.fromEntries(
      Object.entries(phones).map(([path, { name, text }]) => [
        `${SHOP}/${path}`,
        (about: PageContext) =>
          webPage(name, `<p>${about.say(text)}</p><p>${linkTo(about, 'delivery', about.say(delivery))}</p>`),
      ]),
    ),
  },
};
