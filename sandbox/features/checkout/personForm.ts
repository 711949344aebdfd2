import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { addressTexts } from './addressTexts';

/** The form that asks who a SIM is for, and where it goes. */
export const personForm = (about: PageContext, fields: ContentNode = {}) => {
  const { say } = about;
  return component('personaldetails', {
    ...addressTexts(about),
    yourPersonalDetailsLabel: say({
      en: 'Who is the SIM for?',
      de: 'Für wen ist die SIM-Karte?',
      nl: 'Voor wie is de simkaart?',
      fr: 'Pour qui est la carte SIM ?',
      da: 'Hvem er SIM-kortet til?',
    }),
    firstNameLabel: say({ en: 'First name', de: 'Vorname', nl: 'Voornaam', fr: 'Prénom', da: 'Fornavn' }),
    firstNamePlaceholder: say({ en: 'Emma', de: 'Jonas', nl: 'Sanne', fr: 'Chloé', da: 'Freja' }),
    firstNameErrorRequired: say({
      en: 'Please enter the first name.',
      de: 'Bitte geben Sie den Vornamen ein.',
      nl: 'Vul de voornaam in.',
      fr: 'Indiquez le prénom.',
      da: 'Indtast fornavnet.',
    }),
    firstNameErrorPattern: say({
      en: 'A name has only letters.',
      de: 'Ein Name hat nur Buchstaben.',
      nl: 'Een naam heeft alleen letters.',
      fr: 'Un nom n’a que des lettres.',
      da: 'Et navn har kun bogstaver.',
    }),
    lastNameLabel: say({ en: 'Last name', de: 'Nachname', nl: 'Achternaam', fr: 'Nom', da: 'Efternavn' }),
    lastNamePlaceholder: say({ en: 'Clarke', de: 'Weber', nl: 'de Vries', fr: 'Moreau', da: 'Sørensen' }),
    lastNameErrorRequired: say({
      en: 'Please enter the last name.',
      de: 'Bitte geben Sie den Nachnamen ein.',
      nl: 'Vul de achternaam in.',
      fr: 'Indiquez le nom.',
      da: 'Indtast efternavnet.',
    }),
    lastNameErrorPattern: say({
      en: 'A name has only letters.',
      de: 'Ein Name hat nur Buchstaben.',
      nl: 'Een naam heeft alleen letters.',
      fr: 'Un nom n’a que des lettres.',
      da: 'Et navn har kun bogstaver.',
    }),
    emailAddressLabel: say({
      en: 'E-mail address',
      de: 'E-Mail-Adresse',
      nl: 'E-mailadres',
      fr: 'Adresse e-mail',
      da: 'E-mailadresse',
    }),
    emailAddressPlaceholder: say({
      en: 'name@example.com',
      de: 'name@example.com',
      nl: 'naam@example.com',
      fr: 'nom@example.com',
      da: 'navn@example.com',
    }),
    emailErrorRequired: say({
      en: 'Please enter your e-mail address.',
      de: 'Bitte geben Sie Ihre E-Mail-Adresse ein.',
      nl: 'Vul je e-mailadres in.',
      fr: 'Indiquez votre adresse e-mail.',
      da: 'Indtast din e-mailadresse.',
    }),
    emailErrorPattern: say({
      en: 'This doesn’t look like an e-mail address yet.',
      de: 'Das sieht noch nicht nach einer E-Mail-Adresse aus.',
      nl: 'Dit lijkt nog niet op een e-mailadres.',
      fr: 'Cela ne ressemble pas encore à une adresse e-mail.',
      da: 'Det ligner ikke en e-mailadresse endnu.',
    }),
    existingUserErrorMsg: say({
      en: 'You already have an account with this address. Log in, and we’ll fill in the rest.',
      de: 'Mit dieser Adresse haben Sie schon ein Konto. Melden Sie sich an, dann füllen wir den Rest aus.',
      nl: 'Je hebt al een account met dit adres. Log in, dan vullen wij de rest in.',
      fr: 'Vous avez déjà un compte avec cette adresse. Connectez-vous, nous remplissons le reste.',
      da: 'Du har allerede en konto med denne adresse. Log ind, så udfylder vi resten.',
    }),
    updateDeliveryAddressCheckboxLabel: say({
      en: 'Use this address from now on',
      de: 'Diese Adresse ab jetzt verwenden',
      nl: 'Gebruik dit adres voortaan',
      fr: 'Utiliser cette adresse désormais',
      da: 'Brug denne adresse fremover',
    }),
    saveAddress: say({
      en: 'Save this address',
      de: 'Diese Adresse speichern',
      nl: 'Bewaar dit adres',
      fr: 'Enregistrer cette adresse',
      da: 'Gem adressen',
    }),
    orderDetailsCta: say({ en: 'Continue', de: 'Weiter', nl: 'Verder', fr: 'Continuer', da: 'Fortsæt' }),
    ...fields,
  });
};
