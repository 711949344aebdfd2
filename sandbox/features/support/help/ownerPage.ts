import type { Feature, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { sitemap } from '@sandbox/features/site/sitemap';
import { article } from './article';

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
            `You both agree, and the number moves with its plan. <a href="/${about.language}/roveriri/login.html">Log in to start</a>.`,
            `Sie stimmen beide zu, und die Nummer zieht mit ihrem Tarif um. <a href="/${about.language}/roveriri/login.html">Anmelden und loslegen</a>.`,
            `Jullie stemmen allebei toe en het nummer verhuist met de bundel. <a href="/${about.language}/roveriri/login.html">Log in om te beginnen</a>.`,
            `Vous êtes tous deux d’accord, et le numéro part avec son forfait. <a href="/${about.language}/roveriri/login.html">Connectez-vous pour commencer</a>.`,
            `I er begge enige, og nummeret flytter med sin pakke. <a href="/${about.language}/roveriri/login.html">Log ind for at begynde</a>.`,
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
            'The new owner’s name, address and date of birth, and no open bill.',
            'Name, Adresse und Geburtsdatum der neuen Person und keine offene Rechnung.',
            'Naam, adres en geboortedatum van de nieuwe eigenaar, en geen open rekening.',
            'Le nom, l’adresse et la date de naissance du nouveau titulaire, et aucune facture en attente.',
            'Den nye ejers navn, adresse og fødselsdato, og ingen ubetalt regning.',
          ],
        ],
      ]),
    ],
  );

export const ownerPage: Feature = { pages: { [sitemap.changeOwner[0]]: changeOwner } };
