import type { PageContext } from '@sandbox/core/feature';
import { iconPicture, picture } from '@sandbox/features/pictures/pictures';
import { promotions } from './promotions';

/** Referring a friend: the invitation, and the link to hand on. */
export const referTexts = ({ sayAll, say }: PageContext) => ({
  ...sayAll({
    appRafTitle: promotions.refer.title,
    appRafRegisteredSubTitle: [
      'Share your link. When a friend joins, you both save.',
      'Geben Sie Ihren Link weiter. Kommt jemand dazu, sparen Sie beide.',
      'Deel je link. Doet een vriend mee, dan besparen jullie allebei.',
      'Partagez votre lien. Quand un ami nous rejoint, vous économisez tous les deux.',
      'Del dit link. Når en ven er med, sparer I begge.',
    ],
    appRafNonRegisteredSubTitle: promotions.refer.text,
    ctaLabel: ['Count me in', 'Mitmachen', 'Doe mee', 'Je participe', 'Jeg er med'],
    continueLabel: ['Count me in', 'Mitmachen', 'Doe mee', 'Je participe', 'Jeg er med'],
    copyCTALabel: ['Copy', 'Kopieren', 'Kopiëren', 'Copier', 'Kopiér'],
    copiedCTALabel: ['Copied', 'Kopiert', 'Gekopieerd', 'Copié', 'Kopieret'],
    emailLabel: ['E-mail', 'E-Mail', 'E-mail', 'E-mail', 'E-mail'],
    facebookLabel: ['Facebook', 'Facebook'],
    whatsappLabel: ['WhatsApp', 'WhatsApp'],
    shareLabel: ['Share', 'Teilen', 'Delen', 'Partager', 'Del'],
    emailShareMessage: [
      'mailto:?subject=Half price at Tuvora&body=Hi, with my link you pay half for the first three months: {0}',
      'mailto:?subject=Halber Preis bei Tuvora&body=Hallo, mit meinem Link zahlst du drei Monate nur die Hälfte: {0}',
      'mailto:?subject=Halve prijs bij Tuvora&body=Hoi, met mijn link betaal je drie maanden de helft: {0}',
      'mailto:?subject=Moitié prix chez Tuvora&body=Salut, avec mon lien tu paies moitié prix pendant trois mois : {0}',
      'mailto:?subject=Halv pris hos Tuvora&body=Hej, med mit link betaler du det halve i tre måneder: {0}',
    ],
  }),
  appRafNonRegisteredDescription: `<p>${say([
    'Your friend gets half price for three months, and you get a thank-you on your next bill or as credit.',
    'Ihre Freunde zahlen drei Monate die Hälfte, und Sie bekommen ein Dankeschön als Guthaben.',
    'Je vriend betaalt drie maanden de helft, en jij krijgt een bedankje als tegoed.',
    'Votre ami paie moitié prix pendant trois mois, et nous vous remercions avec du crédit.',
    'Din ven betaler det halve i tre måneder, og vi takker dig med taletid.',
  ])}</p>`,
  appRafRegisteredImage: picture('refer'),
  appRafNonRegisteredImage: picture('refer'),
  emailIcon: iconPicture('mail'),
  facebookIcon: iconPicture('community'),
  whatsappIcon: iconPicture('chat'),
});
