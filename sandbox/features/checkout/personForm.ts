import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { words } from '../site/words';
import { addressTexts } from './addressTexts';

/** The form that asks who a SIM is for, and where it goes. */
export const personForm = (about: PageContext, fields: ContentNode = {}) => {
  const { say } = about;
  return component('personaldetails', {
    ...addressTexts(about),
    yourPersonalDetailsLabel: say([
      'Who is the SIM for?',
      'Für wen ist die SIM-Karte?',
      'Voor wie is de simkaart?',
      'Pour qui est la carte SIM ?',
      'Hvem er SIM-kortet til?',
    ]),
    firstNameLabel: say(words.firstName),
    firstNamePlaceholder: say(['Alex', 'Lena', 'Lisa', 'Léa', 'Sofie']),
    firstNameErrorRequired: say([
      'Please enter the first name.',
      'Bitte geben Sie den Vornamen ein.',
      'Vul de voornaam in.',
      'Indiquez le prénom.',
      'Indtast fornavnet.',
    ]),
    firstNameErrorPattern: say([
      'A name can have only letters.',
      'Ein Name hat nur Buchstaben.',
      'Een naam bestaat alleen uit letters.',
      'Un nom ne contient que des lettres.',
      'Et navn må kun indeholde bogstaver.',
    ]),
    lastNameLabel: say(words.lastName),
    lastNamePlaceholder: say(['Taylor', 'Fischer', 'de Jong', 'Dupont', 'Jensen']),
    lastNameErrorRequired: say([
      'Please enter the last name.',
      'Bitte geben Sie den Nachnamen ein.',
      'Vul de achternaam in.',
      'Indiquez le nom.',
      'Indtast efternavnet.',
    ]),
    lastNameErrorPattern: say([
      'A name can have only letters.',
      'Ein Name hat nur Buchstaben.',
      'Een naam bestaat alleen uit letters.',
      'Un nom ne contient que des lettres.',
      'Et navn må kun indeholde bogstaver.',
    ]),
    emailAddressLabel: say(words.email),
    emailAddressPlaceholder: say([
      'name@example.com',
      'name@example.com',
      'naam@example.com',
      'nom@example.com',
      'navn@example.com',
    ]),
    emailErrorRequired: say([
      'Please enter your e-mail address.',
      'Bitte geben Sie Ihre E-Mail-Adresse ein.',
      'Vul je e-mailadres in.',
      'Indiquez votre adresse e-mail.',
      'Indtast din e-mailadresse.',
    ]),
    emailErrorPattern: say(words.wrongEmail),
    existingUserErrorMsg: say([
      'You already have an account with this address. Log in, and we’ll fill in the rest.',
      'Mit dieser Adresse haben Sie schon ein Konto. Melden Sie sich an, dann füllen wir den Rest aus.',
      'Je hebt al een account met dit adres. Log in, dan vullen wij de rest in.',
      'Vous avez déjà un compte avec cette adresse. Connectez-vous, nous remplissons le reste.',
      'Du har allerede en konto med denne adresse. Log ind, så udfylder vi resten.',
    ]),
    updateDeliveryAddressCheckboxLabel: say([
      'Use this address from now on',
      'Diese Adresse ab jetzt verwenden',
      'Gebruik dit adres voortaan',
      'Utiliser cette adresse désormais',
      'Brug denne adresse fremover',
    ]),
    saveAddress: say([
      'Save this address',
      'Diese Adresse speichern',
      'Bewaar dit adres',
      'Enregistrer cette adresse',
      'Gem adressen',
    ]),
    orderDetailsCta: say(words.next),
    ...fields,
  });
};
