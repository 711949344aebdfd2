/*
 * Supplies the translated words around customer ratings, both as plain data to put inside another
 * block and as blocks of their own. The scores and the reviews themselves are not set here, only
 * labels and headings. The shared words and the five rating names are kept in one place, so the
 * older blocks and the refreshed ones read the same.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';

/**
 * The order is English, German, Dutch, French, Danish. reviews and on are looked up separately,
 * because reviewSummary sends them as two labels while ratingHeader joins them into one paragraph,
 * in English "reviews on".
 */
const words = {
  reviews: ['reviews', 'Bewertungen', 'beoordelingen', 'avis', 'anmeldelser'],
  on: ['on', 'bei', 'op', 'sur', 'på'],
  whatTheySay: [
    'What customers say',
    'Was Kunden sagen',
    'Wat klanten zeggen',
    'Ce que disent nos clients',
    'Det siger kunderne',
  ],
} as const;

/**
 * The names run from best to worst. Mind the last two keys: bad shows "Poor" and poor shows "Bad",
 * the lowest step, and the translations keep to the same order.
 */
const ratingCategory = ({ sayAll }: PageContext) =>
  sayAll({
    excellent: ['Excellent', 'Hervorragend', 'Uitstekend', 'Excellent', 'Fremragende'],
    great: ['Great', 'Sehr gut', 'Heel goed', 'Très bien', 'Rigtig god'],
    average: ['Fair', 'Akzeptabel', 'Gemiddeld', 'Moyen', 'Middel'],
    bad: ['Poor', 'Mangelhaft', 'Matig', 'Médiocre', 'Ringe'],
    poor: ['Bad', 'Ungenügend', 'Slecht', 'Mauvais', 'Dårlig'],
  });

/** The words around the score, for the pages in the refreshed look. */
export const reviewSummary = (about: PageContext) => ({
  ratingCategory: ratingCategory(about),
  reviewLabel: about.say(words.reviews),
  onLabel: about.say(words.on),
  heading: 'Trustpilot',
});

/** The score as a block of its own. The configuration says in which countries the app shows it. */
export const ratingHeader = (about: PageContext) =>
  component('trustpilot-header', {
    ratingCategory: ratingCategory(about),
    separator: about.say([',', '.', '.', '\u202f', '.']),
    reviewsOnLabel: `<p>${about.say(words.reviews)} ${about.say(words.on)}</p>`,
  });

/**
 * Carries the same title as testimonials, but as a plain title field; testimonials nests it under
 * heading.text.
 */
export const customerReviews = ({ say }: PageContext) =>
  component('review', { title: say(words.whatTheySay) });

export const testimonials = ({ say }: PageContext) =>
  component('brand-refresh/cards/testimonials', { heading: { text: say(words.whatTheySay) } });
