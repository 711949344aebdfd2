/*
 * Builds the help page on handing a number over to somebody else and registers it as a page of the
 * site. The page is an article of two questions with their answers, made from the visitor's
 * PageContext: the first answer ends with a link that depends on whether a customer is logged in.
 * Texts come in five languages, in the order English, German, Dutch, French and Danish, and
 * about.say picks one.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { link, type SiteLink, sitemap } from '@sandbox/features/site/sitemap';
import { article } from './article';

/** A guest logs in first. */
function start(about: PageContext) {
  // The label is already translated here, so the finished link fits into any of the sentences.
  const to = (target: SiteLink, label: Texts) => `<a href="${link(about, target)}">${about.say(label)}</a>`;
  // With a customer the link leads to contact, without one to login: a German guest reads
  // “Anmelden und loslegen”.
  return about.customer
    ? to('contact', [
        'Write to us to start',
        'Schreiben Sie uns dafür',
        'Schrijf ons om te beginnen',
        'Écrivez-nous pour commencer',
        'Skriv til os for at begynde',
      ])
    : to('login', [
        'Log in to start',
        'Anmelden und loslegen',
        'Log in om te beginnen',
        'Connectez-vous pour commencer',
        'Log ind for at begynde',
      ]);
}

/**
 * All five sentences of the first answer are built with the same link, and say then keeps one. The
 * link is markup, so the answers are HTML.
 */
const changeOwner = (about: PageContext) =>
  page(
    about.say([
      'Hand over a number',
      'Nummer übergeben',
      'Nummer overdragen',
      'Céder un numéro',
      'Overdrag et nummer',
    ]),
    [
      article(about, [
        [
          [
            'To somebody else',
            'An jemand anderen',
            'Aan iemand anders',
            'À quelqu’un d’autre',
            'Til en anden',
          ],
          [
            `You both agree, and the number moves with its plan. ${start(about)}.`,
            `Sie stimmen beide zu, und die Nummer zieht mit ihrem Tarif um. ${start(about)}.`,
            `Jullie stemmen allebei toe en het nummer verhuist met de bundel. ${start(about)}.`,
            `Vous êtes tous deux d’accord, et le numéro part avec son forfait. ${start(about)}.`,
            `I er begge enige, og nummeret flytter med sin pakke. ${start(about)}.`,
          ],
        ],
        [
          [
            'What you need',
            'Was Sie brauchen',
            'Wat je nodig hebt',
            'Ce qu’il vous faut',
            'Det skal du bruge',
          ],
          [
            'The new owner’s name, address and date of birth, and no unpaid bills.',
            'Name, Adresse und Geburtsdatum der neuen Person und keine offene Rechnung.',
            'Naam, adres en geboortedatum van de nieuwe eigenaar, en geen openstaande factuur.',
            'Le nom, l’adresse et la date de naissance du nouveau titulaire, et aucune facture en attente.',
            'Den nye ejers navn, adresse og fødselsdato, og ingen ubetalt regning.',
          ],
        ],
      ]),
    ],
  );

/**
 * The first entry of sitemap.changeOwner is the page's path, so a new path there moves the page
 * with it.
 */
export const ownerPage: Feature = { pages: { [sitemap.changeOwner[0]]: changeOwner } };
