/*
 * Builds the block that lists the extras of a contract with their explanations, warnings and
 * confirmation sheets. The names and descriptions come from the table of kinds; the wording around
 * switching comes from extraSwitches, which the dashboard's other blocks with switches use too.
 * The lists here hold only English and Dutch.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon } from '@sandbox/features/pictures/pictures';
import { words } from '@sandbox/features/site/words';
import { extraSwitches } from './extraSwitches';

/** The kinds of extras, each with its name and what it does. */
const kinds = {
  OOB_PROTECTION: [
    ['Data cap', 'Datalimiet'],
    [
      'Data stops when your plan is used up, so your bill can’t surprise you.',
      'Is je data op, dan stopt die. Zo kom je op je factuur nooit voor verrassingen te staan.',
    ],
  ],
  UNLIMITED_MINUTES_AND_TEXTS: [
    ['Unlimited calls and texts', 'Onbeperkt bellen en sms’en'],
    ['Call and text in your country as much as you like.', 'Bel en sms binnen Nederland zoveel je wilt.'],
  ],
  INTERNET_SPEED150_MBPS: [
    ['Double speed', 'Dubbele snelheid'],
    ['Up to 300 Mbps instead of 150.', 'Tot 300 Mbps in plaats van 150.'],
  ],
  INTERNATIONAL_MINUTES_AND_TEXTS: [
    ['International calls', 'Bellen naar het buitenland'],
    ['To landlines and mobiles in 40 countries.', 'Naar vaste en mobiele nummers in 40 landen.'],
  ],
} as const;

/** The extras of a Dutch contract, with a switch each. */
export function contractExtras(about: PageContext) {
  // Translates the texts written in this file; those of extraSwitches arrive translated.
  const { say } = about;
  // Fetched once and read throughout the block. A change to one of these texts in extraSwitches
  // also shows in the other blocks that spread them.
  const texts = extraSwitches(about);
  // The title stays empty, so the description has to make sense alone. Two of the three alerts
  // keep the default variant; only the general failure passes WARNING.
  const alert = (description: string, variant = 'HIGHLIGHT') => ({ title: '', description, variant });
  // Wraps the description in a paragraph tag, so callers pass plain text. Switching on and
  // switching off thereby get the same two buttons and differ only in title and description.
  const ask = (title: string, description: string) => ({
    title,
    description: `<p>${description}</p>`,
    buttons: { continue: { label: texts.confirmLabel }, cancel: { label: texts.cancelLabel } },
  });
  // Each key of kinds becomes the type of an item, so renaming a key changes what the block
  // receives. Items follow the order in which the table is written, starting with the data cap.
  // The pair under each key is name first, then description: "Double speed" is the label of its
  // row and the title of its sheet, and "Up to 300 Mbps instead of 150." is the text inside.
  return component('brand-refresh/dashboard/postpaid-addons', {
    title: say(['Extras for your contract', 'Extra’s bij je abonnement']),
    items: Object.entries(kinds).map(([type, [name, description]]) => ({
      type,
      name: say(name),
      info: {
        enable: true,
        modal: {
          title: say(name),
          description: `<p>${say(description)}</p>`,
          buttons: { cancel: { label: say(words.close) } },
        },
      },
    })),
    icons: { info: { src: icon('info'), alt: say(['More about this', 'Meer hierover']) } },
    labels: {
      deactivationPeriod: texts.deactivationPeriodLabel,
      undoCancellation: texts.undoCancellationLabel,
    },
    alertMessage: {
      fiveHundredMbPlan: alert(texts.fiveHundredMbExtrasDisabledMessage),
      activeRetentionPromo: alert(texts.cantChangePlanActivePromoMessage),
      generic: alert(texts.somethingWentWrongMessage, 'WARNING'),
    },
    modals: {
      confirmation: {
        toggleOn: ask(texts.confirmationOnHeader, texts.confirmationOnText),
        toggleOff: ask(texts.confirmationOffHeader, texts.confirmationOffText),
      },
      success: {
        toggleOn: { title: texts.congratulationTurnOnMessage, description: '' },
        toggleOff: {
          title: texts.congratulationTurnOffMessage,
          description: `<p>${say(['You can switch it on again at any time.', 'Je kunt het altijd weer aanzetten.'])}</p>`,
        },
      },
      cancel: { title: texts.cancellationHeader, description: texts.cancellationMessage },
    },
  });
}
