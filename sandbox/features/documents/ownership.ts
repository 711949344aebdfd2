/*
 * Answers a request for one phone number with a PDF letter that confirms who holds it. The route
 * finds the customer and then the line, and the line's country decides both the language and the
 * sending company. Fixed sentences sit in a table, those with a name, number or day in them come
 * from small functions, and all pass through the same language choice before the pen writes them
 * from top to bottom.
 */
import { languageOf } from '@sandbox/core/customers';
import { customerOf, type Feature } from '@sandbox/core/feature';
import { ownLine } from '@sandbox/core/lines';
import { type Texts, textIn } from '@sandbox/core/texts';
import { addressOf, answerPdf, longDate } from './paper';

/**
 * Each row runs English, German, Dutch, French, Danish. The place in the row is what ties a
 * wording to its language, so a swapped pair would still compile.
 */
const texts = {
  heading: [
    'Proof of ownership',
    'Bestätigung der Rufnummer',
    'Bewijs van je nummer',
    'Attestation de titularité',
    'Bekræftelse af dit nummer',
  ],
  salutation: [
    'To whom it may concern,',
    'Sehr geehrte Damen und Herren,',
    'Geachte heer of mevrouw,',
    'Madame, Monsieur,',
    'Til rette vedkommende',
  ],
  use: [
    'This letter may be shown wherever it is asked for.',
    'Dieses Schreiben dient zur Vorlage bei Behörden und anderen Stellen.',
    'Deze brief is bedoeld om te laten zien waar ernaar wordt gevraagd.',
    'Cette attestation est établie pour servir et valoir ce que de droit.',
    'Brevet kan vises, hvor der er brug for det.',
  ],
  greeting: [
    'Yours faithfully,',
    'Mit freundlichen Grüßen',
    'Met vriendelijke groet,',
    'Veuillez agréer, Madame, Monsieur, nos salutations distinguées.',
    'Med venlig hilsen',
  ],
  signature: [
    'Tuvora Customer Services',
    'Ihr Kundenservice von Tuvora',
    'De klantenservice van Tuvora',
    'Le service clients Tuvora',
    'Tuvoras kundeservice',
  ],
  valid: [
    'Written by machine, and valid without a signature.',
    'Maschinell erstellt und ohne Unterschrift gültig.',
    'Automatisch opgesteld en geldig zonder handtekening.',
    'Document établi automatiquement, valable sans signature.',
    'Skrevet automatisk og gyldigt uden underskrift.',
  ],
} satisfies Record<string, Texts>;

/**
 * The German sentence starts in lower case because it carries on after the comma of its
 * salutation.
 */
const ownerIs = (name: string, number: string): Texts => [
  `We confirm that the phone number ${number} belongs to ${name}, who lives at the address above.`,
  `hiermit bestätigen wir, dass die Rufnummer ${number} auf ${name}, wohnhaft unter der oben genannten Adresse, eingetragen ist.`,
  `Hierbij bevestigen wij dat het telefoonnummer ${number} op naam staat van ${name}, woonachtig op bovenstaand adres.`,
  `Nous attestons que le numéro ${number} est attribué à ${name}, à l’adresse ci-dessus.`,
  `Vi bekræfter, at telefonnummeret ${number} tilhører ${name}, der bor på adressen ovenfor.`,
];

const activeSince = (day: string): Texts => [
  `The number has been in use with us since ${day}.`,
  `Die Nummer ist seit dem ${day} bei uns in Betrieb.`,
  `Het nummer is sinds ${day} bij ons in gebruik.`,
  `Cette ligne est en service chez nous depuis le ${day}.`,
  `Nummeret har været i brug hos os siden ${day}.`,
];

/** A letter for the offices of the country, in its language. */
export const ownership: Feature = {
  rest(app) {
    app.get('/api/msisdn/:msisdn/ownershipProof', (context) => {
      const customer = customerOf(context);
      const line = ownLine({ world: context.get('world'), customer }, context.req.param('msisdn'));
      const { number, country, activatedOn } = line;
      // The language follows the country of the line, not a header of the request.
      const language = languageOf[country];
      const say = (text: Texts) => textIn(language, text);
      return answerPdf(country, { language, heading: say(texts.heading) }, (pen) => {
        // Spread, because the number of address lines varies: a customer without a company has one
        // fewer.
        pen.text(...addressOf(customer));
        pen.text(longDate(language, new Date()));
        pen.text(say(texts.salutation));
        // The plus sign is added here, as the stored number has none.
        pen.text(say(ownerIs(`${customer.firstName} ${customer.lastName}`, `+${number.msisdn}`)));
        // A line without an activation day gets the letter without this sentence.
        if (activatedOn) pen.text(say(activeSince(longDate(language, activatedOn))));
        pen.text(say(texts.use));
        pen.text(say(texts.greeting), say(texts.signature));
        pen.note(say(texts.valid));
      });
    });
  },
};
