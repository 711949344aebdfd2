import type { PageContext } from '@sandbox/core/feature';
import { words } from '@sandbox/features/site/words';

/** Switching the renewal of a plan off and on, and what a change of plan is waiting for. */
export const renewalTexts = ({ sayAll }: PageContext) =>
  sayAll({
    confirmationDialogTitle: [
      'Stop renewing?',
      'Nicht mehr verlängern?',
      'Niet meer verlengen?',
      'Ne plus renouveler ?',
      'Stop fornyelsen?',
    ],
    confirmationDialogDescription: [
      'Your plan ends on its last day. You can switch this on again until then.',
      'Ihr Tarif endet an seinem letzten Tag. Bis dahin können Sie es wieder einschalten.',
      'Je bundel stopt op de laatste dag. Tot dan kun je dit weer aanzetten.',
      'Le renouvellement s’arrête au dernier jour de votre forfait. D’ici là, vous pouvez le réactiver.',
      'Din pakke løber perioden ud. Du kan slå fornyelsen til igen indtil da.',
    ],
    confirmationDialogConfirmButtonLabel: words.yes,
    confirmationDialogCancelButtonLabel: words.no,
    successDialogTitle: words.done,
    successDialogDescription: [
      'Your plan is up to date.',
      'Ihr Tarif ist auf dem neuesten Stand.',
      'Je bundel is bijgewerkt.',
      'Votre forfait est à jour.',
      'Din pakke er opdateret.',
    ],
    successDialogButton: words.close,
    autoRenewErrorDialogTitle: [
      'Not possible now',
      'Gerade nicht möglich',
      'Nu niet mogelijk',
      'Impossible pour l’instant',
      'Ikke muligt nu',
    ],
    autoRenewErrorDialogDescription: [
      'Your plan renews within five days, and that can no longer be stopped. You can switch it off the day after.',
      'Ihr Tarif verlängert sich in den nächsten fünf Tagen, das lässt sich nicht mehr aufhalten. Am Tag danach können Sie es ausschalten.',
      'Je bundel wordt binnen vijf dagen verlengd, en dat kan niet meer worden gestopt. De dag erna kun je het uitzetten.',
      'Votre forfait se renouvelle d’ici cinq jours, et il est trop tard pour l’arrêter. Vous pourrez le désactiver dès le lendemain.',
      'Din pakke fornyes inden for fem dage, og det kan ikke længere stoppes. Du kan slå det fra dagen efter.',
    ],
    autoRenewErrorDialogButtonLabel: words.close,
    planReflectingLessthanADayMessage: [
      'It starts tomorrow.',
      'Er beginnt morgen.',
      'Hij begint morgen.',
      'Il commence demain.',
      'Den starter i morgen.',
    ],
    planReflectingCounterMessage: [
      'It starts in {0} day.',
      'Er beginnt in {0} Tag.',
      'Hij begint over {0} dag.',
      'Il commence dans {0} jour.',
      'Den starter om {0} dag.',
    ],
    planReflectingCounterMessagePlural: [
      'It starts in {0} days.',
      'Er beginnt in {0} Tagen.',
      'Hij begint over {0} dagen.',
      'Il commence dans {0} jours.',
      'Den starter om {0} dage.',
    ],
    extraDataPromotionMessage: [
      'More data, on us',
      'Mehr Daten, von uns',
      'Meer data, van ons',
      'Plus de données, offertes',
      'Mere data, fra os',
    ],
    extraDiscountPromotionMessage: [
      'Your discount is running',
      'Ihr Rabatt läuft',
      'Je korting loopt',
      'Votre remise est active',
      'Din rabat løber',
    ],
    extraDataAndDiscountPromotionMessage: [
      'More data, and a discount',
      'Mehr Daten und ein Rabatt',
      'Meer data én korting',
      'Plus de données, et une remise',
      'Mere data og rabat',
    ],
  });
