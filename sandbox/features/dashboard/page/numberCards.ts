/*
 * Supplies the texts and settings for the numbers in an account: switching between them, naming,
 * adding and removing one, activating a SIM, and the message after a number has been linked. Each
 * function turns its translations into the customer's language and returns one block, without
 * state and without calling the others. The number in question is left as {0} in the sentences
 * that mention it. Wording used elsewhere on the site comes from the shared words; the rest is
 * written here in five languages.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { link, linkValue } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';

/** The numbers of the account: choosing, naming, adding and removing one. */
export const numberTexts = (about: PageContext) => {
  // The context is also needed whole, for the link behind the button that pays an open bill.
  const { say } = about;
  // Shown when the field for the mobile number is left empty; a number of the wrong form has its
  // own message, wrongMobile.
  const enter = say(words.enterMobile);
  // One wording for two keys, the button that starts naming a number and the label that goes with
  // it. Changing it here changes both.
  const addNickname = say([
    'Give it a name',
    'Namen geben',
    'Geef een naam',
    'Lui donner un nom',
    'Giv det et navn',
  ]);
  // Some of these strings are pieces of a longer text, so their spaces matter. simName ends in a
  // space to keep it apart from what follows. The last three texts for removing a number form one
  // line: a question ending in a space, the words for sending again, and a full stop. Trimming the
  // question would glue it to the next words. A name may have up to 15 characters; the warning
  // doesn't mention the figure, so the limit can change without touching five translations. Labels
  // for active and blocked numbers appear twice, at the top and inside contractStatusLabels, which
  // adds one for an unpaid bill.
  return component('dashboard/simswitch', {
    simSwitchTitle: say(['Your numbers', 'Ihre Nummern', 'Je nummers', 'Vos numéros', 'Dine numre']),
    simSwitchSubtitle: say([
      'Which one would you like to see?',
      'Welche möchten Sie sehen?',
      'Welk nummer wil je zien?',
      'Lequel souhaitez-vous voir ?',
      'Hvilket vil du se?',
    ]),
    simName: 'SIM ',
    balanceLabel: say(words.credit),
    activeLabel: say(words.active),
    inActiveLabel: say(words.notActive),
    blockedLabel: say(words.blocked),
    contractStatusLabels: {
      activeLabel: say(words.active),
      inactiveLabel: say(words.notActive),
      dunningLabel: say([
        'Unpaid bill',
        'Rechnung offen',
        'Factuur open',
        'Facture à payer',
        'Ubetalt regning',
      ]),
      blockedLabel: say(words.blocked),
    },
    dunningCta: {
      label: say(['Pay', 'Bezahlen', 'Betalen', 'Payer', 'Betal']),
      link: link(about, 'orderHistory'),
      appNavigationLink: linkValue('orderHistory'),
    },
    isSetMsisdnAsDefaultEnabled: true,
    setMsisdnAsDefaultLabel: say([
      'Always show this one first',
      'Immer zuerst anzeigen',
      'Altijd eerst tonen',
      'Toujours l’afficher en premier',
      'Vis altid dette først',
    ]),
    nickNameProps: {
      maxCharactersAllowedForNickName: 15,
      addNickNameCtaLabel: addNickname,
      addNickNameLabel: addNickname,
      editNickNameLabel: say([
        'Change the name',
        'Namen ändern',
        'Wijzig de naam',
        'Changer le nom',
        'Ret navnet',
      ]),
      addNickNameDialogTitle: say([
        'A name for {0}',
        'Ein Name für {0}',
        'Een naam voor {0}',
        'Un nom pour le {0}',
        'Et navn til {0}',
      ]),
      editNickNameDialogTitle: say([
        'A new name for {0}',
        'Ein neuer Name für {0}',
        'Een nieuwe naam voor {0}',
        'Un nouveau nom pour le {0}',
        'Et nyt navn til {0}',
      ]),
      inputPlaceholderText: say([
        'For example: Tablet',
        'Zum Beispiel: Tablet',
        'Bijvoorbeeld: tablet',
        'Par exemple : tablette',
        'For eksempel: tablet',
      ]),
      maximumCharactersExceededWarningMessage: say([
        'A name can’t be longer than this.',
        'Länger kann ein Name nicht sein.',
        'Een naam kan niet langer zijn.',
        'Un nom ne peut pas être plus long.',
        'Et navn kan ikke være længere.',
      ]),
      saveCtaLabel: say(words.save),
      addNickNameErrorResponse: say([
        'We couldn’t save the name. Please try again.',
        'Der Name ließ sich nicht speichern. Bitte noch einmal versuchen.',
        'De naam is niet opgeslagen. Probeer het opnieuw.',
        'Le nom n’a pas été enregistré. Réessayez.',
        'Navnet blev ikke gemt. Prøv igen.',
      ]),
      tooltipText: say([
        'Several numbers? Give each a name.',
        'Mehrere Nummern? Geben Sie jeder einen Namen.',
        'Meerdere nummers? Geef ze een naam.',
        'Plusieurs numéros ? Donnez un nom à chacun.',
        'Flere numre? Giv dem hver et navn.',
      ]),
    },
    addInfoMessage: say([
      'Keep the whole family in one account.',
      'Die ganze Familie in einem Konto.',
      'Het hele gezin in één account.',
      'Toute la famille dans un seul compte.',
      'Hele familien på én konto.',
    ]),
    addButtonLabel: say(words.addNumber),
    maxCountWarnMessage: say([
      'Your account is full. Remove a number to add another.',
      'Ihr Konto ist voll. Entfernen Sie eine Nummer, um eine neue hinzuzufügen.',
      'Je account is vol. Verwijder een nummer om een ander toe te voegen.',
      'Votre compte est complet. Retirez un numéro pour en ajouter un autre.',
      'Din konto er fuld. Fjern et nummer for at tilføje et andet.',
    ]),
    attachDialogProps: {
      title: say(words.addNumber),
      linkSimLabel: `<p>${say(['We’ll text a code to it.', 'Wir schicken einen Code dorthin.', 'We sturen er een code naartoe.', 'Nous y enverrons un code.', 'Vi sender en kode til det.'])}</p>`,
      mobileLabel: say(words.mobile),
      simRequiredErrorMsg: enter,
      simPatternErrorMsg: say(words.wrongMobile),
      termsAndConditionsLabel: `<p>${say(['Add only numbers that are yours or your family’s.', 'Fügen Sie nur eigene Nummern oder die Ihrer Familie hinzu.', 'Voeg alleen nummers van jou of je gezin toe.', 'Ajoutez seulement vos numéros ou ceux de votre famille.', 'Tilføj kun dine egne eller familiens numre.'])}</p>`,
    },
    delinkDialogProps: {
      delinkLabel: say([
        'Remove this number',
        'Diese Nummer entfernen',
        'Verwijder dit nummer',
        'Retirer ce numéro',
        'Fjern dette nummer',
      ]),
      delinkConfirmationMsg: say([
        '{0} goes on working, but you’ll no longer see it here.',
        '{0} funktioniert weiter, erscheint hier aber nicht mehr.',
        '{0} blijft werken, maar je ziet het hier niet meer.',
        'Le {0} continue de fonctionner, mais n’apparaîtra plus ici.',
        '{0} virker stadig, men vises ikke mere her.',
      ]),
      ctaContinueLabel: say(words.remove),
      confirmationEmailLabel: say([
        'One more step',
        'Noch ein Schritt',
        'Nog één stap',
        'Encore une étape',
        'Et skridt mere',
      ]),
      followLinkLabel: say([
        'Open the link in the e-mail we’ve just sent you.',
        'Öffnen Sie den Link in der E-Mail, die wir Ihnen gerade geschickt haben.',
        'Open de link in de e-mail die we je net stuurden.',
        'Ouvrez le lien dans l’e-mail que nous venons d’envoyer.',
        'Åbn linket i den e-mail, vi lige har sendt.',
      ]),
      mailNotReceivedLabel: say([
        'Nothing there? ',
        'Nichts angekommen? ',
        'Niets gekregen? ',
        'Rien reçu ? ',
        'Intet modtaget? ',
      ]),
      clickHereLabel: say(words.resend),
      toResendLabel: '.',
    },
  });
};

/** The two cards that link a further number. */
export const attachCards = (about: PageContext) => {
  // The context is used three ways below: say for the texts, link for the way out of the first
  // card, and origin for the address of the activation page.
  const { say } = about;
  // Label of the button that carries on with linking the number, as opposed to the link beside it.
  const next = say(words.next);
  // For a customer who doesn't want to link a number yet. The words promise a look around, and the
  // link that goes with them leads to the prepaid page; if the target changes, the wording has to
  // fit the new one.
  const later = say([
    'Look around first',
    'Erst einmal umsehen',
    'Eerst rondkijken',
    'Découvrir d’abord',
    'Kig rundt først',
  ]);
  // Both cards are sent in one block, whichever of them is needed. The keys under
  // sendSMSOtpErrorMessages are codes, not texts, and must keep their spelling to be found: a
  // number that is still being moved gets the advice to try tomorrow, while DEFAULT_ERROR asks the
  // customer to check the number. The activation address is the site's origin with a path that
  // starts with a slash, so an origin ending in a slash would give two in a row. Unlike the other
  // addresses here it doesn't come from the sitemap, so a change there won't reach it.
  return component('dashboard/attachsimpopup', {
    attachSimModal: {
      frmFields: { ctaButtonLabel: next, ctaLinkLabel: later, ctaLink: link(about, 'prepaid') },
      sendSMSOtpErrorMessages: {
        PORTIN_IN_PROGRESS: say([
          'This number is still moving to us. Please try again tomorrow.',
          'Diese Nummer zieht gerade zu uns um. Bitte versuchen Sie es morgen.',
          'Dit nummer is nog onderweg naar ons. Probeer het morgen opnieuw.',
          'Le transfert de ce numéro est en cours. Réessayez demain.',
          'Nummeret er på vej til os. Prøv igen i morgen.',
        ]),
        DEFAULT_ERROR: say([
          'We couldn’t send the code. Please check the number.',
          'Der Code ließ sich nicht senden. Bitte prüfen Sie die Nummer.',
          'De code is niet verstuurd. Controleer het nummer.',
          'Le code n’a pas pu être envoyé. Vérifiez le numéro.',
          'Koden kunne ikke sendes. Tjek nummeret.',
        ]),
      },
    },
    activateSimModal: {
      heading: say([
        'Wake up your SIM',
        'Wecken Sie Ihre SIM auf',
        'Maak je simkaart wakker',
        'Réveillez votre SIM',
        'Aktivér dit SIM-kort',
      ]),
      description: `<p>${say(['This number isn’t active yet. It takes a minute.', 'Diese Nummer ist noch nicht aktiv. Es dauert eine Minute.', 'Dit nummer is nog niet actief. Het duurt een minuutje.', 'Ce numéro n’est pas encore actif. Une minute suffit.', 'Nummeret er ikke aktivt endnu. Det tager et minut.'])}</p>`,
      frmFields: {
        mobileLabel: say(words.mobile),
        ctaButtonLabel: say(['Activate', 'Aktivieren', 'Activeren', 'Activer', 'Aktivér']),
        ctaButtonLink: `${about.origin}/services/activate-sim`,
        ctaLinkLabel: say([
          'Another number',
          'Andere Nummer',
          'Ander nummer',
          'Autre numéro',
          'Andet nummer',
        ]),
      },
    },
  });
};

/** What a customer reads once a number is linked to their account. */
export const congratulation = ({ sayAll }: PageContext) =>
  component(
    'dashboard/congratulationspopup',
    sayAll({
      congratulationHeader: ['That’s it!', 'Geschafft!', 'Gelukt!', 'C’est fait !', 'Sådan!'],
      congratulationMessage: [
        '{0} now belongs to your account.',
        '{0} gehört jetzt zu Ihrem Konto.',
        '{0} hoort nu bij je account.',
        'Le {0} est maintenant associé à votre compte.',
        '{0} hører nu til din konto.',
      ],
    }),
  );
