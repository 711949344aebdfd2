/*
 * Builds the texts and choices for a phone picker, plus the EID check for phones that may not take
 * an eSIM. The page context is bound once, and the resulting function then makes each named brand
 * with its models. Brand and model lists end in a catch-all entry for phones that are not listed.
 * Texts come in fives: English, German, Dutch, French, Danish.
 */
import type { PageContext } from '@sandbox/core/feature';
import { icon } from '../pictures/pictures';

/**
 * Values are made from the names, so they stay the same in all languages: 'iPhone SE': 'ask'
 * becomes value 'iphone-se' with the acknowledgement required, while 'sure' gives false. Models
 * keep the order in which they are written, as long as no name is a bare whole number, which
 * JavaScript would move to the front. The catch-all comes last, with a fixed value that no real
 * model may use.
 */
const brandIn =
  ({ say }: PageContext) =>
  (name: string, models: Record<string, 'sure' | 'ask'>) => ({
    name,
    value: name.toLowerCase(),
    models: [
      ...Object.entries(models).map(([model, eSim]) => ({
        name: model,
        value: model.toLowerCase().replaceAll(' ', '-'),
        requiresCompatibilityAcknowledgement: eSim === 'ask',
      })),
      {
        name: say(['Another model', 'Anderes Modell', 'Ander model', 'Autre modèle', 'En anden model']),
        value: 'model-not-listed',
        requiresCompatibilityAcknowledgement: false,
      },
    ],
  });

/** Phones that take an eSIM. Of some, not every copy does: their owners are asked to look. */
export const phoneForm = (about: PageContext) => {
  const { say, sayAll } = about;
  const brand = brandIn(about);
  // One object serves both the brand and the model field below, so a change to it shows in both
  // places.
  const missing = sayAll({
    title: [
      'Not in the list?',
      'Nicht dabei?',
      'Staat hij er niet bij?',
      'Pas dans la liste ?',
      'Ikke på listen?',
    ],
    description: [
      '<p>Tell us which one you have.</p>',
      '<p>Sagen Sie uns, welches Sie haben.</p>',
      '<p>Vertel ons welke je hebt.</p>',
      '<p>Dites-nous lequel vous avez.</p>',
      '<p>Fortæl os, hvilken du har.</p>',
    ],
    inputPlaceholder: [
      'Brand and model',
      'Marke und Modell',
      'Merk en model',
      'Marque et modèle',
      'Mærke og model',
    ],
  });
  // The catch-all brand has no models, not even the catch-all model that brandIn adds, so code
  // that reads the first model must expect an empty list.
  return {
    phoneBrand: {
      label: say(['Your phone', 'Ihr Handy', 'Je telefoon', 'Votre téléphone', 'Din telefon']),
      placeholder: say(['Brand', 'Marke', 'Merk', 'Marque', 'Mærke']),
      notListed: missing,
    },
    phoneModel: {
      label: say(['Model', 'Modell', 'Model', 'Modèle', 'Model']),
      placeholder: say(['Which one?', 'Welches?', 'Welke?', 'Lequel ?', 'Hvilken?']),
      notListed: missing,
    },
    brands: [
      brand('Apple', { 'iPhone 16': 'sure', 'iPhone 15': 'sure', 'iPhone 14': 'sure', 'iPhone SE': 'ask' }),
      brand('Fairphone', { 'Fairphone 5': 'sure', 'Fairphone 4': 'sure' }),
      brand('Google', { 'Pixel 9': 'sure', 'Pixel 8': 'sure', 'Pixel 4': 'ask' }),
      brand('Samsung', { 'Galaxy S25': 'sure', 'Galaxy S24': 'sure', 'Galaxy S20': 'ask' }),
      {
        name: say(['Another brand', 'Andere Marke', 'Ander merk', 'Autre marque', 'Et andet mærke']),
        value: 'brand-not-listed',
        models: [],
      },
    ],
    esimCheckWithEID: {
      icon: icon('esim'),
      eidAppImage: icon('phone'),
      ...sayAll({
        title: ['One quick look', 'Kurz nachsehen', 'Even kijken', 'Un coup d’œil', 'Et hurtigt kig'],
        description: [
          '<p>Dial *#06#. If you see an EID, your phone takes an eSIM.</p>',
          '<p>Wählen Sie *#06#. Wenn eine EID erscheint, kann Ihr Handy eSIM.</p>',
          '<p>Toets *#06#. Zie je een EID, dan kan je telefoon een eSIM aan.</p>',
          '<p>Composez *#06#. Si un EID s’affiche, votre téléphone est compatible.</p>',
          '<p>Tast *#06#. Ser du et EID, kan din telefon bruge eSIM.</p>',
        ],
        acknowledgeText: [
          'I see an EID.',
          'Ich sehe eine EID.',
          'Ik zie een EID.',
          'Je vois un EID.',
          'Jeg ser et EID.',
        ],
      }),
    },
  };
};
