import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { dateFormatOf } from '../configuration/rules';
import { icon, whiteIcon } from '../pictures/pictures';
import { sitemap } from '../site/sitemap';
import { words } from '../site/words';

/** A discount for prepaid customers whose plan renews by itself. */
const offer = (about: PageContext) => {
  const { say, sayAll } = about;
  const appTitle = say([
    'A gift for you',
    'Ein Geschenk für Sie',
    'Een cadeau voor je',
    'Un cadeau pour vous',
    'En gave til dig',
  ]);
  const banner = say([
    '{0} off for {1} renewals',
    '{0} Rabatt auf {1} Verlängerungen',
    '{0} korting op {1} verlengingen',
    '{0} de remise sur {1} renouvellements',
    '{0} rabat på {1} fornyelser',
  ]);
  const note = say(['from {0}', 'ab dem {0}', 'vanaf {0}', 'à partir du {0}', 'fra den {0}']);
  return page(appTitle, [
    component('retention-promo', {
      appTitle,
      confirmButtonProps: {
        text: say(['Yes, please', 'Ja, gern', 'Ja, graag', 'Oui, volontiers', 'Ja tak']),
      },
      injectedValuesFormatMap: { FULL_DATE_FORMAT: 'DD MMMM YYYY', DATE_FORMAT: dateFormatOf(about) },
      offerBanner: {
        promotionActive: { text: banner },
        promotionPending: { text: banner },
        infoLabel: {
          promotionActive: { text: note, color: '#24243d' },
          promotionPending: { text: note, color: '#24243d' },
        },
      },
      noActionNeededSection: {
        description: `<p>${say([
          'You needn’t do anything: on {0} you pay {1} instead of {2}.',
          'Sie müssen nichts tun: Am {0} zahlen Sie {1} statt {2}.',
          'Je hoeft niets te doen: op {0} betaal je {1} in plaats van {2}.',
          'Vous n’avez rien à faire : le {0}, vous payez {1} au lieu de {2}.',
          'Du skal ikke gøre noget: Den {0} betaler du {1} i stedet for {2}.',
        ])}</p>`,
      },
      autorenew: {
        ...sayAll({
          titlePrefix: ['Step 1', 'Schritt 1', 'Stap 1', 'Étape 1', 'Trin 1'],
          title: [
            'Let {0} renew automatically',
            '{0} automatisch verlängern',
            'Laat {0} vanzelf verlengen',
            'Renouveler {0} automatiquement',
            'Forny {0} automatisk',
          ],
        }),
        labels: sayAll({
          on: [
            'Renewal is on',
            'Verlängerung ist an',
            'Verlengen staat aan',
            'Renouvellement activé',
            'Fornyelse er slået til',
          ],
          off: [
            'Renewal is off',
            'Verlängerung ist aus',
            'Verlengen staat uit',
            'Renouvellement désactivé',
            'Fornyelse er slået fra',
          ],
        }),
        styles: {
          enabledBorderColor: '#24243d',
          disabledBorderColor: '#bfd3fc',
          enabledColor: '#24243d',
          disabledColor: '#bfd3fc',
        },
      },
      cpa: sayAll({
        titlePrefix: ['Step 2', 'Schritt 2', 'Stap 2', 'Étape 2', 'Trin 2'],
        title: [
          'Save a payment method',
          'Zahlungsart speichern',
          'Bewaar een betaalmethode',
          'Enregistrer un moyen de paiement',
          'Gem en betalingsmåde',
        ],
      }),
    }),
  ]);
};

const accepted = (about: PageContext) =>
  page(about.say(words.thanks), [
    component('generic-card-block', {
      title: about.say(words.thanks),
      image: { src: icon('gift') },
      injectedValuesFormatMap: { DATE_FORMAT: dateFormatOf(about) },
      description: `<p>${about.say([
        'From {3} you get {0} off for {1} renewals of {2}.',
        'Ab dem {3} bekommen Sie {0} Rabatt auf {1} Verlängerungen von {2}.',
        'Vanaf {3} krijg je {0} korting op {1} verlengingen van {2}.',
        'Dès le {3}, {0} de remise sur {1} renouvellements de {2}.',
        'Fra den {3} får du {0} rabat på {1} fornyelser af {2}.',
      ])}</p>`,
    }),
  ]);

const notStored = ({ say, country }: PageContext) => {
  const title = say([
    'That wasn’t saved',
    'Das wurde nicht gespeichert',
    'Dat is niet opgeslagen',
    'Rien n’a été enregistré',
    'Det blev ikke gemt',
  ]);
  return page(title, [
    component('generic-card-block', {
      title,
      // Only the British pop-up is white.
      image: { src: (country === 'GB' ? icon : whiteIcon)('alert') },
      description: `<p>${say([
        'Try again, or use another payment method. Your discount will wait for you.',
        'Versuchen Sie es noch einmal oder mit einer anderen Zahlungsart. Ihr Rabatt wartet auf Sie.',
        'Probeer het opnieuw of kies een andere betaalmethode. Je korting blijft op je wachten.',
        'Réessayez, ou choisissez un autre moyen de paiement. Votre remise vous attend.',
        'Prøv igen, eller vælg en anden betalingsmåde. Din rabat venter på dig.',
      ])}</p>`,
    }),
  ]);
};

export const renewalOffer: NonNullable<Feature['pages']> = {
  [sitemap.retentionOffer[0]]: offer,
  'retention/order-confirmation': accepted,
  'retention/customer-offer/failure': notStored,
};
