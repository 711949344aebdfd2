import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { icon } from '../pictures/pictures';
import { link, type SiteLink } from './sitemap';
import { words } from './words';

/** The steps of a journey, with the one that a page stands at. */
export const steps = (
  { say }: Pick<PageContext, 'say'>,
  labels: readonly Texts[],
  activeStepIndex: number,
  hideFor: Record<number, string[]> = {},
) =>
  component('progressstep', {
    activeStepIndex,
    pageLinks: labels.map((label, index) => ({
      label: say(label),
      link: '',
      hideFor: hideFor[index] ?? [],
      stepNumberText: String(index + 1),
    })),
  });

/** The steps of an order: 0 the basket, 1 paying, 2 done. */
export const orderSteps = (about: PageContext, activeStepIndex: 0 | 1 | 2) =>
  steps(
    about,
    [
      ['Basket', 'Warenkorb', 'Winkelmand', 'Panier', 'Kurv'],
      ['Payment', 'Zahlung', 'Betalen', 'Paiement', 'Betaling'],
      ['Done', 'Fertig', 'Klaar', 'Terminé', 'Færdig'],
    ],
    activeStepIndex,
  );

interface Outcome {
  title: Texts;
  text: Texts;
  failed?: boolean;
  /** Where its button leads, the dashboard unless told otherwise. */
  to?: SiteLink;
  button?: Texts;
}

/** A card that tells how something ended, and leads on. */
export const outcomeCard = (
  about: PageContext,
  { title, text, failed = false, to = 'dashboard', button = words.toDashboard }: Outcome,
) => {
  const onwards = { label: about.say(button), link: link(about, to) };
  return component('generic-card-block', {
    variant: failed ? 'secondary' : 'primary',
    title: about.say(title),
    description: `<p>${about.say(text)}</p>`,
    image: { src: icon(failed ? 'alert' : 'check') },
    buttons: { loggedIn: onwards, default: onwards },
  });
};

export const outcomePage = (outcome: Outcome) => (about: PageContext) =>
  page(about.say(outcome.title), [outcomeCard(about, outcome)]);
