/*
 * Builds the card that tells a customer how long their contract runs, links to the contract and
 * carries the texts for confirming a mobile number with a code. The messages are translated once
 * and then repeated for each contract length. Only the label for ending a contract depends on the
 * country.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { link, linkValue } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';

/** Contract card: how long it runs, and where to read it. */
export function contractCard(about: PageContext) {
  // The context itself is still needed below, for the link and for the country.
  const { say } = about;
  // The end date takes the place of {0}, written in the form that dateFormat gives for the
  // language.
  const runs = say([
    'Your contract runs until {0}.',
    'Ihr Vertrag läuft bis zum {0}.',
    'Je contract loopt tot {0}.',
    'Votre contrat court jusqu’au {0}.',
    'Din aftale løber til {0}.',
  ]);
  // Shown alone, where there is no date to tell.
  const ends = say([
    'Once its term is over, you can end your contract in any month.',
    'Nach der Laufzeit können Sie Ihren Vertrag monatlich kündigen.',
    'Na de looptijd kun je je contract elke maand opzeggen.',
    'Une fois la durée d’engagement écoulée, vous pouvez résilier chaque mois.',
    'Når perioden er slut, kan du opsige din aftale hver måned.',
  ]);
  // Each length, 1, 12 and 24, gets an entry with the same two messages, so a contract of 12 finds
  // the entry whose duration is 12; another length needs its own number in the list. In
  // dateFormat, German and Danish have a full stop after the day, so the fifth appears as "5."
  // there and as "5" elsewhere. The label for ending a contract has only English and German
  // wordings, because that branch runs for Germany alone.
  return component('dashboard/contractInfo', {
    title: say(['Your contract', 'Ihr Vertrag', 'Je contract', 'Votre contrat', 'Din aftale']),
    contractInfoMessages: [1, 12, 24].map((duration) => ({
      duration,
      contractTerminationDateMessage: runs,
      contractTerminationStaticMessage: ends,
    })),
    dateFormat: say(['D MMMM YYYY', 'D. MMMM YYYY', 'D MMMM YYYY', 'D MMMM YYYY', 'D. MMMM YYYY']),
    buttonText: say([
      'Read my contract',
      'Vertrag ansehen',
      'Bekijk mijn contract',
      'Lire mon contrat',
      'Læs min aftale',
    ]),
    buttonLink: link(about, 'contract'),
    appNavigationLink: linkValue('contract'),
    // Only Germany ends contracts in the app.
    cancelContractLabel: about.country === 'DE' ? say(['End my contract', 'Vertrag kündigen']) : '',
    exceededLimitLabel: say(words.tooMany),
    exceededLimitDesc: say(words.tryAgainIn),
    verifyMobileNumberModal: {
      heading: say(['Is that you?', 'Sind Sie es?', 'Ben jij het?', 'Est-ce bien vous ?', 'Er det dig?']),
      frmFields: {
        mobileLabel: say(words.mobile),
        verifyCodeLabel: say(words.code),
        verifyCodePlaceholder: say(words.fiveDigits),
        ctaResendVerificationLabel: say(words.resend),
        ctaContinueLabel: say(words.next),
      },
      closeContinueLabel: say(words.notNow),
      validationMessages: {
        verifyCodeRequiredMsg: say(words.enterCode),
        invalidCodeMsg: say(words.wrongCode),
      },
    },
  });
}
