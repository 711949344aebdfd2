/*
 * Makes the two pages on which customers stop a prepaid plan or end a contract, in five languages.
 * One function takes the form's name and title and returns a page builder; that builder resolves
 * the texts, creates the fields and wraps them in the containers the content format nests. Both
 * forms share fields, checks and wording, so a change to one is a change to both.
 */
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, container, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { sitemap } from '../site/sitemap';
import { words } from '../site/words';

/**
 * Used twice on the date field, as its placeholder and as its error. Texts run English, German,
 * Dutch, French, Danish throughout.
 */
const chooseDay = ['Choose a day', 'Tag wählen', 'Kies een dag', 'Choisir un jour', 'Vælg en dag'] as const;

/** A form that content defines in full; the app draws its fields and sends them to `apiUrl`. */
const cancelForm = (formName: string, title: Texts) => (about: PageContext) => {
  const { say, sayAll } = about;
  // more is spread last so that it can override the defaults: the send button sets isRequired to
  // '' this way, while the other fields keep the text 'true'.
  const field = (kind: string, name: string, label: Texts, more: ContentNode = {}) =>
    component(`form-v2/${kind}`, { name, label: say(label), isRequired: 'true', ...more });
  // formName ends up in emailType and in apiUrl, for example 'forms/cancel-plan', whereas the prop
  // called formName carries the translated title. The number check counts characters, not digits:
  // of 15, '+49' and two spaces take 5 and leave 10. The day can be from 1 to 365 days ahead, and
  // as the offsets are negative, minDate holds -1 and maxDate -365.
  const form = container(
    'tuvora/components/form-v2/form-container',
    {
      intro: component('text', {
        text: `<p>${say([
          'We’re sorry to see you go. You can take your number with you.',
          'Schade, dass Sie gehen. Ihre Nummer können Sie mitnehmen.',
          'Jammer dat je gaat. Je nummer kan mee.',
          'Dommage de vous voir partir. Votre numéro peut vous suivre.',
          'Ærgerligt, at du stopper. Du kan tage dit nummer med.',
        ])}</p>`,
      }),
      number: field('form-text-input-field', 'msisdn', words.mobile, {
        placeholder: say(words.mobile),
        maxChar: '15',
        validationRegex: '^[0-9+ ]{8,15}$',
        validationErrorMessage: say(words.wrongMobile),
      }),
      day: field(
        'form-date-field',
        'endDate',
        ['Last day', 'Letzter Tag', 'Laatste dag', 'Dernier jour', 'Sidste dag'],
        {
          placeholder: say(chooseDay),
          validationRegex: '',
          validationErrorMessage: say(chooseDay),
          // Days back from today: the last day lies ahead.
          minDate: { dateInNumber: -1 },
          maxDate: { dateInNumber: -365 },
        },
      ),
      reason: field(
        'form-dropdown-field',
        'reason',
        ['Why?', 'Warum?', 'Waarom?', 'Pourquoi ?', 'Hvorfor?'],
        {
          validationRegex: '',
          validationErrorMessage: say([
            'Choose a reason',
            'Grund wählen',
            'Kies een reden',
            'Choisir une raison',
            'Vælg en grund',
          ]),
          items: [
            { value: 'PRICE', key: say(['Too expensive', 'Zu teuer', 'Te duur', 'Trop cher', 'For dyrt']) },
            {
              value: 'NETWORK',
              key: say(['The network', 'Das Netz', 'Het netwerk', 'Le réseau', 'Netværket']),
            },
            {
              value: 'OTHER',
              key: say(['Something else', 'Etwas anderes', 'Iets anders', 'Autre chose', 'Noget andet']),
            },
          ],
        },
      ),
      send: field('form-button-input', 'send', ['Send', 'Absenden', 'Versturen', 'Envoyer', 'Send'], {
        type: 'submit',
        isRequired: '',
      }),
    },
    {
      formName: say(title),
      emailType: formName,
      service: 'customer-care',
      apiUrl: `forms/${formName}`,
      formSuccess: sayAll({
        formSuccessLabel: words.thanks,
        formSuccessDescription: [
          'We’ll confirm it by e-mail.',
          'Wir bestätigen es per E-Mail.',
          'We bevestigen het per e-mail.',
          'Nous confirmons par e-mail.',
          'Vi bekræfter på e-mail.',
        ],
        formSuccessCTA: words.close,
      }),
    },
  );
  const grid = container('wcm/foundation/components/responsivegrid', { form_container: form });
  return page(say(title), [{ ...container('tuvora/components/container', { responsivegrid: grid }) }]);
};

/**
 * cancelForm runs twice on loading, but only to fix name and title; texts are resolved when the
 * returned builder gets its context.
 */
export const cancelForms: NonNullable<Feature['pages']> = {
  [sitemap.cancelPrepaid[0]]: cancelForm('cancel-plan', [
    'Stop my plan',
    'Tarif kündigen',
    'Bundel opzeggen',
    'Résilier mon forfait',
    'Opsig min pakke',
  ]),
  [sitemap.cancelContract[0]]: cancelForm('cancel-contract', [
    'End my contract',
    'Vertrag kündigen',
    'Abonnement opzeggen',
    'Résilier mon contrat',
    'Opsig min aftale',
  ]),
};
