import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';

/** What the buyer of an eSIM is told before the order. */
export const eSimAlert = ({ say }: PageContext) =>
  component('alert-banner', {
    showUserType: [''],
    hideUserType: [''],
    icon: icon('esim'),
    title: say([
      'Before you install your eSIM',
      'Bevor Sie Ihre eSIM installieren',
      'Voor je je eSIM installeert',
      'Avant d’installer votre eSIM',
      'Før du installerer dit eSIM',
    ]),
    warningMessage: say([
      'Your phone ({0}) has to support eSIM and be unlocked. <u>Rather have a SIM card? Tap here.</u>',
      'Ihr Handy ({0}) muss eSIM unterstützen und darf keine Netzsperre haben. <u>Lieber eine SIM-Karte? Tippen Sie hier.</u>',
      'Je telefoon ({0}) moet eSIM ondersteunen en mag geen simlock hebben. <u>Liever een simkaart? Tik hier.</u>',
      'Votre téléphone ({0}) doit accepter l’eSIM et ne pas être verrouillé. <u>Plutôt une carte SIM ? Touchez ici.</u>',
      'Din telefon ({0}) skal kunne bruge eSIM og må ikke være låst til et netværk. <u>Hellere et SIM-kort? Tryk her.</u>',
    ]),
  });
