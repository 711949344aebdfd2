/*
 * Builds the form on which a SIM is registered and the two pages that tell how it went. The form
 * hands its labels, errors and choices to the person form it shares with the checkout, while both
 * outcomes come from one function that differs only in its title and text. Each text is a pair,
 * English first and French second, and the page context picks one when the page is built.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { personForm } from '../checkout/personForm';
import { steps } from '../site/journey';
import { link } from '../site/sitemap';

// French law asks who uses a SIM, so these pages have English and French.

const registration = (about: PageContext) => {
  // The lists given to sayAll are still in both languages, whereas the fields after it are
  // finished strings or built with say. A new label in two languages belongs inside the sayAll
  // group, and one fixed example, such as the postcode, outside it.
  const { say, sayAll } = about;
  // Turns pairs into the options of a select, in the order given. In French, ['Ms', 'Madame']
  // becomes { name: 'Madame' }; an option carries nothing but this translated name, so its text
  // changes with the language.
  const named = (...names: [string, string][]) => names.map((name) => ({ name: say(name) }));
  return page(say(['Register your SIM', 'Enregistrer votre SIM']), [
    personForm(about, {
      ...sayAll({
        legalRegistrationLabel: ['Register your SIM', 'Enregistrer votre SIM'],
        titleLabel: ['Title', 'Civilité'],
        titlePlaceholder: ['Choose', 'Choisir'],
        titleErrorRequired: ['Please choose a title.', 'Choisissez une civilité.'],
        dobLabel: ['Date of birth', 'Date de naissance'],
        dobPlaceholder: ['DD/MM/YYYY', 'JJ/MM/AAAA'],
        dobError: ['You have to be 18 or older.', 'Vous devez avoir 18 ans ou plus.'],
        registrationLabel: ['Your document', 'Votre pièce d’identité'],
        simRegistrationInfo: [
          'French law asks for it. It takes a minute.',
          'La loi le demande. Cela prend une minute.',
        ],
        documentLabel: ['Type of document', 'Type de document'],
        documentPlaceholder: ['Choose', 'Choisir'],
        documentErrorRequired: ['Please choose a document.', 'Choisissez un document.'],
        documentNumberLabel: ['Document number', 'Numéro du document'],
        documentNumberPlacholder: ['As on the document', 'Comme sur le document'],
        documentNumberErrorPattern: [
          'Up to 15 letters and digits, without spaces.',
          'Jusqu’à 15 lettres et chiffres, sans espace.',
        ],
        addressLabel: ['Your address', 'Votre adresse'],
        changeAddressLabel: ['Search for the address', 'Chercher l’adresse'],
        cityPatternError: ['This name is too short.', 'Ce nom est trop court.'],
        simChoiceButtonLabel: ['Register', 'Enregistrer'],
      }),
      // The examples are French in English too.
      firstNamePlaceholder: 'Léa',
      lastNamePlaceholder: 'Dupont',
      houseNumberPlaceholder: '12 bis',
      streetPlaceholder: 'Rue Nationale',
      zipCodePlaceholder: '59000',
      cityPlaceholder: 'Lille',
      titleOptions: named(['Ms', 'Madame'], ['Mr', 'Monsieur']),
      documentTypes: named(
        ['Identity card', 'Carte d’identité'],
        ['Passport', 'Passeport'],
        ['Residence permit', 'Titre de séjour'],
      ),
      termsAndConditions: `<p>${say([`I agree to the <a href="${link(about, 'terms')}">terms</a>.`, `J’accepte les <a href="${link(about, 'terms')}">conditions générales</a>.`])}</p>`,
    }),
  ]);
};

/**
 * Takes the two texts first and gives back the page function, which gets its context later.
 * Success and failure both use the failedlegalregistration component and put their own texts into
 * its two error fields, so the success page shows its good news through
 * errorLegalRegistrationMessage too. The texts for a SIM that is registered already and for a
 * success go along on both pages.
 */
const outcome = (title: Texts, text: Texts) => (about: PageContext) =>
  page(about.say(['Your registration', 'Votre enregistrement']), [
    steps(
      about,
      [
        ['Identity', 'Identité'],
        ['Done', 'Terminé'],
      ],
      1,
    ),
    component(
      'failedlegalregistration',
      about.sayAll({
        errorLegalRegistrationMessage: title,
        errorLegalRegistrationBody: text,
        errorAlreadyActivatedMessage: ['This SIM is registered', 'Cette SIM est enregistrée'],
        errorAlreadyActivatedBody: ['There’s nothing left to do.', 'Vous n’avez plus rien à faire.'],
        legalRegistrationSucess: ['Thank you! Your SIM is registered.', 'Merci ! Votre SIM est enregistrée.'],
        dashboardButtonLabel: ['Go to My Tuvora', 'Aller à Mon Tuvora'],
      }),
    ),
  ]);

/**
 * The form is listed as a function, while outcome is called right here, once for each result, when
 * the module loads. That only fixes the pair of texts; the language is still chosen each time a
 * page is built.
 */
export const frenchRegistration: NonNullable<Feature['pages']> = {
  'cart/legal-registration-personal-details': registration,
  'cart/sim-details/failed-legal-registration': outcome(
    ['That didn’t work', 'Cela n’a pas fonctionné'],
    ['Please go back and check your details.', 'Revenez en arrière et vérifiez vos informations.'],
  ),
  'cart/sim-details/success-legal-registration': outcome(
    ['Your SIM is registered', 'Votre SIM est enregistrée'],
    ['Thank you! It works from now on.', 'Merci ! Elle fonctionne dès maintenant.'],
  ),
};
