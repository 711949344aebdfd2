import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon, iconPicture, picture } from '../pictures/pictures';
import { link, linkValue } from '../sitemap';

/** Prepaid credit, and topping it up by itself. */
export const balanceCard = (about: PageContext) => {
  const { say } = about;
  const title = say({
    en: 'Your credit',
    de: 'Ihr Guthaben',
    nl: 'Je tegoed',
    fr: 'Votre crédit',
    da: 'Din saldo',
  });
  return component('dashboard/mybalancecard', {
    title,
    titleIcon: icon('wallet'),
    description: say({
      en: 'For calls, texts and data outside your plan',
      de: 'Für alles, was nicht im Tarif steckt',
      nl: 'Voor alles buiten je bundel',
      fr: 'Pour tout ce qui est hors forfait',
      da: 'Til alt uden for din pakke',
    }),
    balanceInfoPopup: {
      title,
      description: `<p>${say({ en: 'Credit pays what your plan doesn’t cover, for example calls abroad. It lasts as long as you use your number.', de: 'Ihr Guthaben bezahlt, was der Tarif nicht abdeckt, zum Beispiel Anrufe ins Ausland. Es bleibt, solange Sie Ihre Nummer nutzen.', nl: 'Je tegoed betaalt wat niet in je bundel zit, zoals bellen naar het buitenland. Het blijft zolang je je nummer gebruikt.', fr: 'Le crédit paie ce que le forfait ne couvre pas, comme les appels vers l’étranger. Il reste tant que vous utilisez votre numéro.', da: 'Saldoen betaler det, pakken ikke dækker, for eksempel opkald til udlandet. Den bliver, så længe du bruger nummeret.' })}</p>`,
      buttons: {
        cancel: { label: say({ en: 'Close', de: 'Schließen', nl: 'Sluiten', fr: 'Fermer', da: 'Luk' }) },
      },
    },
    topupLabel: say({ en: 'Top up', de: 'Aufladen', nl: 'Opwaarderen', fr: 'Recharger', da: 'Tank op' }),
    autoTopupLabel: say({
      en: 'Automatic top-up',
      de: 'Automatisch aufladen',
      nl: 'Automatisch opwaarderen',
      fr: 'Recharge automatique',
      da: 'Automatisk optankning',
    }),
    activeLabel: say({ en: 'On', de: 'Ein', nl: 'Aan', fr: 'Activée', da: 'Til' }),
    inactiveLabel: say({ en: 'Off', de: 'Aus', nl: 'Uit', fr: 'Désactivée', da: 'Fra' }),
    activeDesc: say({
      en: 'Below {0} we add {1}, at most {2} a month.',
      de: 'Unter {0} laden wir {1} auf, höchstens {2} im Monat.',
      nl: 'Onder {0} waarderen we {1} op, maximaal {2} per maand.',
      fr: 'Sous {0}, nous ajoutons {1}, {2} par mois au plus.',
      da: 'Under {0} tanker vi {1} op, højst {2} om måneden.',
    }),
    inactiveDesc: say({
      en: 'Never run dry. You set the amount and the limit.',
      de: 'Nie mehr ohne Guthaben. Betrag und Grenze bestimmen Sie.',
      nl: 'Nooit meer zonder tegoed. Jij kiest het bedrag en de limiet.',
      fr: 'Jamais à sec. Vous fixez le montant et la limite.',
      da: 'Løb aldrig tør. Du vælger beløb og grænse.',
    }),
    editLabel: say({ en: 'Change', de: 'Ändern', nl: 'Wijzigen', fr: 'Modifier', da: 'Ret' }),
    maxLines: 2,
    readMoreLabel: say({ en: 'More', de: 'Mehr', nl: 'Meer', fr: 'Plus', da: 'Mere' }),
    readLessLabel: say({ en: 'Less', de: 'Weniger', nl: 'Minder', fr: 'Moins', da: 'Mindre' }),
    topupSelectLabel: say({
      en: 'Add each time',
      de: 'Jedes Mal aufladen',
      nl: 'Elke keer opwaarderen met',
      fr: 'Montant ajouté',
      da: 'Tank op med',
    }),
    limitSelectLabel: say({
      en: 'At most each month',
      de: 'Höchstens im Monat',
      nl: 'Maximaal per maand',
      fr: 'Maximum par mois',
      da: 'Højst pr. måned',
    }),
    autoTopupStatusLabel: say({
      en: 'Automatic top-up',
      de: 'Automatisch aufladen',
      nl: 'Automatisch opwaarderen',
      fr: 'Recharge automatique',
      da: 'Automatisk optankning',
    }),
    autoTopupButtonLabel: say({
      en: 'On or off',
      de: 'Ein oder aus',
      nl: 'Aan of uit',
      fr: 'Activer ou non',
      da: 'Til eller fra',
    }),
    saveAutoTopupButtonLabel: say({
      en: 'Save',
      de: 'Speichern',
      nl: 'Opslaan',
      fr: 'Enregistrer',
      da: 'Gem',
    }),
    successOverlayTitle: say({ en: 'All set', de: 'Erledigt', nl: 'Klaar', fr: 'C’est fait', da: 'Klaret' }),
    successOverlaySubTitle: say({
      en: 'Your order number is {0}.',
      de: 'Ihre Bestellnummer ist {0}.',
      nl: 'Je bestelnummer is {0}.',
      fr: 'Votre numéro de commande est {0}.',
      da: 'Dit ordrenummer er {0}.',
    }),
    ctaCloseLabel: say({ en: 'Close', de: 'Schließen', nl: 'Sluiten', fr: 'Fermer', da: 'Luk' }),
  });
};

/** A bar for each month. Britain alone has it: the app knows its tabs by their English names. */
const monthlyChart = {
  tabs: [
    { tabsName: 'Data', icon: icon('data'), title: 'Data', tooltipText: 'At home and abroad' },
    { tabsName: 'Text', icon: icon('chat'), title: 'Texts', tooltipText: 'Texts you sent' },
    { tabsName: 'Minutes', icon: icon('calls'), title: 'Minutes', tooltipText: 'Calls you made' },
  ],
  noUsageForMonth: 'None',
  chartInfoDisclaimer: 'The last day can take a few hours to show.',
  listChartToggleConfigs: {
    enabled: true,
    listViewLabel: 'List',
    listViewIcon: icon('document'),
    chartViewLabel: 'Chart',
    chartViewIcon: icon('usage'),
  },
};

/** Calls, texts and data of the last days. */
export const usageCard = ({ country, say }: PageContext) => {
  const option = (value: string, name: string) => ({ name, value });
  const filter = say({ en: 'Filter', de: 'Filtern', nl: 'Filteren', fr: 'Filtrer', da: 'Filtrér' });
  return component('dashboard/usagedetails', {
    designFlow: { GB: 'withChart', DE: 'filterAndSort', NL: '', FR: '', DK: '' }[country],
    tabsName: [
      say(['Calls', 'Anrufe', 'Bellen', 'Appels', 'Opkald']),
      say(['Texts', 'SMS', 'Sms', 'SMS', 'Sms']),
      say(['Data', 'Daten', 'Data', 'Internet', 'Data']),
    ],
    header: {
      title: say({ en: 'Usage', de: 'Verbrauch', nl: 'Verbruik', fr: 'Consommation', da: 'Forbrug' }),
    },
    appHeaderTitle: say({ en: 'Usage', de: 'Verbrauch', nl: 'Verbruik', fr: 'Consommation', da: 'Forbrug' }),
    title: say({ en: 'Lately', de: 'Zuletzt', nl: 'De laatste tijd', fr: 'Récemment', da: 'For nylig' }),
    description: say({
      en: 'What you used in the last {0} months.',
      de: 'Ihr Verbrauch der letzten {0} Monate.',
      nl: 'Wat je de laatste {0} maanden gebruikte.',
      fr: 'Votre consommation des {0} derniers mois.',
      da: 'Dit forbrug de seneste {0} måneder.',
    }),
    // The chart goes further back than the lists.
    activityLasts: country === 'GB' ? '12' : '3',
    pageSize: 10,
    settings: {
      enabled: true,
      editUsageViewLabel: say({
        en: 'You’ve switched your usage history off. Switch it on in your profile.',
        de: 'Ihr Verlauf ist ausgeschaltet. Im Profil schalten Sie ihn ein.',
        nl: 'Je verbruiksoverzicht staat uit. Zet het aan in je profiel.',
        fr: 'L’historique est désactivé. Activez-le dans votre profil.',
        da: 'Din forbrugsoversigt er slået fra. Slå den til i din profil.',
      }),
      alert: {
        text: say({
          en: 'Your usage history is off.',
          de: 'Ihr Verlauf ist ausgeschaltet.',
          nl: 'Je verbruiksoverzicht staat uit.',
          fr: 'Votre historique est désactivé.',
          da: 'Din forbrugsoversigt er slået fra.',
        }),
      },
      badge: { label: say({ en: 'Off', de: 'Aus', nl: 'Uit', fr: 'Désactivé', da: 'Fra' }) },
    },
    ...(country === 'GB' && monthlyChart),
    whitelistedEmails: [],
    usageFilterHeading: say([
      'What you see',
      'Was Sie sehen',
      'Wat je ziet',
      'Ce que vous voyez',
      'Det ser du',
    ]),
    filterAndSortLabel: filter,
    filterAndSortButtonText: filter,
    filterModal: {
      title: filter,
      description: say({
        en: 'What would you like to see?',
        de: 'Was möchten Sie sehen?',
        nl: 'Wat wil je zien?',
        fr: 'Que souhaitez-vous voir ?',
        da: 'Hvad vil du se?',
      }),
      appliedFiltersLabel: say({
        en: 'You see',
        de: 'Sie sehen',
        nl: 'Je ziet',
        fr: 'Vous voyez',
        da: 'Du ser',
      }),
      filterAndSortModalDateFormat: 'DD MMM YYYY',
      noRecordFoundMessage: say({
        en: 'Nothing here',
        de: 'Hier ist nichts',
        nl: 'Hier is niets',
        fr: 'Rien ici',
        da: 'Intet her',
      }),
      actions: {
        clearAll: { label: say({ en: 'Clear', de: 'Zurücksetzen', nl: 'Wissen', fr: 'Effacer', da: 'Ryd' }) },
        cancel: {
          label: say({ en: 'Cancel', de: 'Abbrechen', nl: 'Annuleren', fr: 'Annuler', da: 'Annuller' }),
        },
        continue: { label: say({ en: 'Choose', de: 'Wählen', nl: 'Kiezen', fr: 'Choisir', da: 'Vælg' }) },
        submit: { label: say({ en: 'Show', de: 'Anzeigen', nl: 'Tonen', fr: 'Afficher', da: 'Vis' }) },
      },
      inputs: {
        phoneNumber: {
          label: say({ en: 'Number', de: 'Nummer', nl: 'Nummer', fr: 'Numéro', da: 'Nummer' }),
          placeHolder: say({
            en: 'All numbers',
            de: 'Alle Nummern',
            nl: 'Alle nummers',
            fr: 'Tous les numéros',
            da: 'Alle numre',
          }),
        },
        usageType: {
          label: say({ en: 'Kind', de: 'Art', nl: 'Soort', fr: 'Type', da: 'Type' }),
          placeHolder: say({ en: 'Everything', de: 'Alles', nl: 'Alles', fr: 'Tout', da: 'Alt' }),
          options: [
            option('All', say({ en: 'Everything', de: 'Alles', nl: 'Alles', fr: 'Tout', da: 'Alt' })),
            option('Calls', say({ en: 'Calls', de: 'Anrufe', nl: 'Gesprekken', fr: 'Appels', da: 'Opkald' })),
            option('SMS', say({ en: 'Texts', de: 'SMS', nl: 'Sms’jes', fr: 'SMS', da: 'Sms’er' })),
            option('Data', say({ en: 'Data', de: 'Daten', nl: 'Data', fr: 'Internet', da: 'Data' })),
          ],
        },
        dateFrom: { label: say({ en: 'From', de: 'Von', nl: 'Van', fr: 'Du', da: 'Fra' }) },
        dateTo: { label: say({ en: 'To', de: 'Bis', nl: 'Tot', fr: 'Au', da: 'Til' }) },
      },
    },
    noRecords: {
      image: picture('network'),
      title: say({
        en: 'Nothing here yet',
        de: 'Hier ist noch nichts',
        nl: 'Hier is nog niets',
        fr: 'Rien pour le moment',
        da: 'Intet endnu',
      }),
    },
    activityIcons: { callIn: icon('calls'), callOut: icon('calls'), sms: icon('chat'), data: icon('data') },
    durationLabel: say({ en: 'Duration', de: 'Dauer', nl: 'Duur', fr: 'Durée', da: 'Varighed' }),
    showFullDate: true,
    yesterdayLabel: say({ en: 'Yesterday', de: 'Gestern', nl: 'Gisteren', fr: 'Hier', da: 'I går' }),
    dateFormatUsageHistory: 'DD MMM, HH:mm',
    ctaSeeMoreCallsLabel: say({
      en: 'See more',
      de: 'Mehr ansehen',
      nl: 'Bekijk meer',
      fr: 'Voir plus',
      da: 'Se mere',
    }),
    ctaLoadMoreLabel: say({
      en: 'Load more',
      de: 'Mehr laden',
      nl: 'Meer laden',
      fr: 'Charger plus',
      da: 'Hent flere',
    }),
    downloadUsageHistoryLabel: say({
      en: 'Download',
      de: 'Herunterladen',
      nl: 'Downloaden',
      fr: 'Télécharger',
      da: 'Download',
    }),
    downloadUsageHistoryLabelAfterFilter: say({
      en: 'Download these',
      de: 'Diese herunterladen',
      nl: 'Download deze',
      fr: 'Télécharger cette sélection',
      da: 'Download disse',
    }),
    downloadUsageHistoryErrorMessage: say({
      en: 'The download didn’t work. Please try again.',
      de: 'Das Herunterladen hat nicht geklappt. Bitte noch einmal versuchen.',
      nl: 'Downloaden is niet gelukt. Probeer het opnieuw.',
      fr: 'Le téléchargement a échoué. Réessayez.',
      da: 'Download lykkedes ikke. Prøv igen.',
    }),
    chooseFormatOverlay: say({
      en: 'As what?',
      de: 'In welchem Format?',
      nl: 'In welk formaat?',
      fr: 'Dans quel format ?',
      da: 'I hvilket format?',
    }),
    surveyMonkeyTriggerLabel: say({
      en: 'Tell us what you think',
      de: 'Sagen Sie uns Ihre Meinung',
      nl: 'Vertel ons wat je vindt',
      fr: 'Donnez-nous votre avis',
      da: 'Sig os din mening',
    }),
  });
};

export const nextBillCard = (about: PageContext) => {
  const { say } = about;
  return component('dashboard/nextbill', {
    heading: say({
      en: 'Your bill',
      de: 'Ihre Rechnung',
      nl: 'Je rekening',
      fr: 'Votre facture',
      da: 'Din regning',
    }),
    title: say({
      en: 'Next bill',
      de: 'Nächste Rechnung',
      nl: 'Volgende rekening',
      fr: 'Prochaine facture',
      da: 'Næste regning',
    }),
    hideUserType: [],
    showLatestBill: false,
    durationLabel: say({ en: 'On', de: 'Am', nl: 'Op', fr: 'Le', da: 'Den' }),
    totalEstimatedLabel: say({
      en: 'so far',
      de: 'bisher',
      nl: 'tot nu toe',
      fr: 'à ce jour',
      da: 'indtil nu',
    }),
    monthlyChargesLabel: say({
      en: 'Your plan',
      de: 'Ihr Tarif',
      nl: 'Je abonnement',
      fr: 'Votre forfait',
      da: 'Din pakke',
    }),
    additionalChargesLabel: say({
      en: 'Everything else',
      de: 'Alles andere',
      nl: 'Al het andere',
      fr: 'Tout le reste',
      da: 'Alt andet',
    }),
    payByLinkButton: {
      label: say({
        en: 'Pay now',
        de: 'Jetzt bezahlen',
        nl: 'Nu betalen',
        fr: 'Payer maintenant',
        da: 'Betal nu',
      }),
      styleVariant: 'primary',
    },
    buttonLabel: say({
      en: 'All bills',
      de: 'Alle Rechnungen',
      nl: 'Alle rekeningen',
      fr: 'Toutes les factures',
      da: 'Alle regninger',
    }),
    buttonLink: link(about, 'bills'),
  });
};

/** The numbers of the account: choosing, naming, adding and removing one. */
export const numberTexts = (about: PageContext) => {
  const { say } = about;
  const enter = say({
    en: 'Please enter the mobile number.',
    de: 'Bitte geben Sie die Handynummer ein.',
    nl: 'Vul het mobiele nummer in.',
    fr: 'Saisissez le numéro de mobile.',
    da: 'Indtast mobilnummeret.',
  });
  const addNickname = say({
    en: 'Give it a name',
    de: 'Namen geben',
    nl: 'Geef een naam',
    fr: 'Lui donner un nom',
    da: 'Giv det et navn',
  });
  return component('dashboard/simswitch', {
    simSwitchTitle: say({
      en: 'Your numbers',
      de: 'Ihre Nummern',
      nl: 'Je nummers',
      fr: 'Vos numéros',
      da: 'Dine numre',
    }),
    simSwitchSubtitle: say({
      en: 'Which one would you like to see?',
      de: 'Welche möchten Sie sehen?',
      nl: 'Welk nummer wil je zien?',
      fr: 'Lequel souhaitez-vous voir ?',
      da: 'Hvilket vil du se?',
    }),
    simName: 'SIM ',
    balanceLabel: say({ en: 'Credit', de: 'Guthaben', nl: 'Tegoed', fr: 'Crédit', da: 'Saldo' }),
    activeLabel: say({ en: 'Active', de: 'Aktiv', nl: 'Actief', fr: 'Actif', da: 'Aktiv' }),
    inActiveLabel: say({
      en: 'Not active yet',
      de: 'Noch nicht aktiv',
      nl: 'Nog niet actief',
      fr: 'Pas encore actif',
      da: 'Ikke aktiv endnu',
    }),
    blockedLabel: say({ en: 'Blocked', de: 'Gesperrt', nl: 'Geblokkeerd', fr: 'Bloqué', da: 'Spærret' }),
    contractStatusLabels: {
      activeLabel: say({ en: 'Active', de: 'Aktiv', nl: 'Actief', fr: 'Actif', da: 'Aktiv' }),
      inactiveLabel: say({
        en: 'Not active yet',
        de: 'Noch nicht aktiv',
        nl: 'Nog niet actief',
        fr: 'Pas encore actif',
        da: 'Ikke aktiv endnu',
      }),
      dunningLabel: say({
        en: 'Bill open',
        de: 'Rechnung offen',
        nl: 'Rekening open',
        fr: 'Facture à payer',
        da: 'Ubetalt regning',
      }),
      blockedLabel: say({ en: 'Blocked', de: 'Gesperrt', nl: 'Geblokkeerd', fr: 'Bloqué', da: 'Spærret' }),
    },
    dunningCta: {
      label: say({ en: 'Pay', de: 'Bezahlen', nl: 'Betalen', fr: 'Payer', da: 'Betal' }),
      link: link(about, 'orderHistory'),
      appNavigationLink: linkValue('orderHistory'),
    },
    isSetMsisdnAsDefaultEnabled: true,
    setMsisdnAsDefaultLabel: say({
      en: 'Always show this one first',
      de: 'Immer zuerst anzeigen',
      nl: 'Altijd eerst tonen',
      fr: 'Toujours l’afficher en premier',
      da: 'Vis altid dette først',
    }),
    nickNameProps: {
      maxCharactersAllowedForNickName: 15,
      addNickNameCtaLabel: addNickname,
      addNickNameLabel: addNickname,
      editNickNameLabel: say({
        en: 'Change the name',
        de: 'Namen ändern',
        nl: 'Wijzig de naam',
        fr: 'Changer le nom',
        da: 'Ret navnet',
      }),
      addNickNameDialogTitle: say({
        en: 'A name for {0}',
        de: 'Ein Name für {0}',
        nl: 'Een naam voor {0}',
        fr: 'Un nom pour le {0}',
        da: 'Et navn til {0}',
      }),
      editNickNameDialogTitle: say({
        en: 'A new name for {0}',
        de: 'Ein neuer Name für {0}',
        nl: 'Een nieuwe naam voor {0}',
        fr: 'Un nouveau nom pour le {0}',
        da: 'Et nyt navn til {0}',
      }),
      inputPlaceholderText: say({
        en: 'For example: Tablet',
        de: 'Zum Beispiel: Tablet',
        nl: 'Bijvoorbeeld: tablet',
        fr: 'Par exemple : tablette',
        da: 'For eksempel: tablet',
      }),
      maximumCharactersExceededWarningMessage: say({
        en: 'A name can’t be longer than this.',
        de: 'Länger kann ein Name nicht sein.',
        nl: 'Een naam kan niet langer zijn.',
        fr: 'Un nom ne peut pas être plus long.',
        da: 'Et navn kan ikke være længere.',
      }),
      saveCtaLabel: say({ en: 'Save', de: 'Speichern', nl: 'Opslaan', fr: 'Enregistrer', da: 'Gem' }),
      addNickNameErrorResponse: say({
        en: 'We couldn’t save the name. Please try again.',
        de: 'Der Name ließ sich nicht speichern. Bitte noch einmal versuchen.',
        nl: 'De naam is niet opgeslagen. Probeer het opnieuw.',
        fr: 'Le nom n’a pas été enregistré. Réessayez.',
        da: 'Navnet blev ikke gemt. Prøv igen.',
      }),
      tooltipText: say({
        en: 'Several numbers? Give each a name.',
        de: 'Mehrere Nummern? Geben Sie jeder einen Namen.',
        nl: 'Meer nummers? Geef ze een naam.',
        fr: 'Plusieurs numéros ? Donnez un nom à chacun.',
        da: 'Flere numre? Giv dem hver et navn.',
      }),
    },
    addInfoMessage: say({
      en: 'Keep the whole family in one account.',
      de: 'Die ganze Familie in einem Konto.',
      nl: 'Het hele gezin in één account.',
      fr: 'Toute la famille dans un seul compte.',
      da: 'Hele familien på én konto.',
    }),
    addButtonLabel: say({
      en: 'Add a number',
      de: 'Nummer hinzufügen',
      nl: 'Nummer toevoegen',
      fr: 'Ajouter un numéro',
      da: 'Tilføj et nummer',
    }),
    maxCountWarnMessage: say({
      en: 'Your account is full. Remove a number to add another.',
      de: 'Ihr Konto ist voll. Entfernen Sie eine Nummer, um eine neue hinzuzufügen.',
      nl: 'Je account is vol. Verwijder een nummer om een ander toe te voegen.',
      fr: 'Votre compte est complet. Retirez un numéro pour en ajouter un autre.',
      da: 'Din konto er fuld. Fjern et nummer for at tilføje et andet.',
    }),
    attachDialogProps: {
      title: say({
        en: 'Add a number',
        de: 'Nummer hinzufügen',
        nl: 'Nummer toevoegen',
        fr: 'Ajouter un numéro',
        da: 'Tilføj et nummer',
      }),
      linkSimLabel: `<p>${say({ en: 'We’ll text a code to it.', de: 'Wir schicken einen Code dorthin.', nl: 'We sturen er een code naartoe.', fr: 'Nous y enverrons un code.', da: 'Vi sender en kode til det.' })}</p>`,
      mobileLabel: say({
        en: 'Mobile number',
        de: 'Handynummer',
        nl: 'Mobiel nummer',
        fr: 'Numéro de mobile',
        da: 'Mobilnummer',
      }),
      simRequiredErrorMsg: enter,
      simPatternErrorMsg: say({
        en: 'This isn’t a complete mobile number.',
        de: 'Das ist keine vollständige Handynummer.',
        nl: 'Dit is geen volledig mobiel nummer.',
        fr: 'Ce numéro n’est pas complet.',
        da: 'Det er ikke et helt mobilnummer.',
      }),
      termsAndConditionsLabel: `<p>${say({ en: 'Add only numbers that are yours or your family’s.', de: 'Fügen Sie nur eigene Nummern oder die Ihrer Familie hinzu.', nl: 'Voeg alleen nummers van jou of je gezin toe.', fr: 'Ajoutez seulement vos numéros ou ceux de votre famille.', da: 'Tilføj kun dine egne eller familiens numre.' })}</p>`,
    },
    delinkDialogProps: {
      delinkLabel: say({
        en: 'Remove this number',
        de: 'Diese Nummer entfernen',
        nl: 'Verwijder dit nummer',
        fr: 'Retirer ce numéro',
        da: 'Fjern dette nummer',
      }),
      delinkConfirmationMsg: say({
        en: '{0} goes on working, but you’ll no longer see it here.',
        de: '{0} funktioniert weiter, erscheint hier aber nicht mehr.',
        nl: '{0} blijft werken, maar je ziet het hier niet meer.',
        fr: 'Le {0} continue de fonctionner, mais n’apparaîtra plus ici.',
        da: '{0} virker stadig, men vises ikke mere her.',
      }),
      ctaContinueLabel: say({ en: 'Remove', de: 'Entfernen', nl: 'Verwijderen', fr: 'Retirer', da: 'Fjern' }),
      confirmationEmailLabel: say({
        en: 'One more step',
        de: 'Noch ein Schritt',
        nl: 'Nog één stap',
        fr: 'Encore une étape',
        da: 'Et skridt mere',
      }),
      followLinkLabel: say({
        en: 'Open the link in the e-mail we’ve just sent you.',
        de: 'Öffnen Sie den Link in der E-Mail, die wir Ihnen gerade geschickt haben.',
        nl: 'Open de link in de e-mail die we je net stuurden.',
        fr: 'Ouvrez le lien dans l’e-mail que nous venons d’envoyer.',
        da: 'Åbn linket i den e-mail, vi lige har sendt.',
      }),
      mailNotReceivedLabel: say({
        en: 'Nothing there? ',
        de: 'Nichts angekommen? ',
        nl: 'Niets gekregen? ',
        fr: 'Rien reçu ? ',
        da: 'Intet modtaget? ',
      }),
      clickHereLabel: say({
        en: 'Send it again',
        de: 'Noch einmal senden',
        nl: 'Stuur opnieuw',
        fr: 'Renvoyer',
        da: 'Send igen',
      }),
      toResendLabel: '.',
    },
  });
};

/** The two cards that link a further number. */
export const attachCards = (about: PageContext) => {
  const { say } = about;
  const next = say({ en: 'Continue', de: 'Weiter', nl: 'Verder', fr: 'Continuer', da: 'Fortsæt' });
  const later = say({
    en: 'Look around first',
    de: 'Erst einmal umsehen',
    nl: 'Eerst rondkijken',
    fr: 'D’abord découvrir',
    da: 'Kig rundt først',
  });
  return component('dashboard/attachsimpopup', {
    attachSimModal: {
      frmFields: { ctaButtonLabel: next, ctaLinkLabel: later, ctaLink: link(about, 'prepaid') },
      sendSMSOtpErrorMessages: {
        PORTIN_IN_PROGRESS: say({
          en: 'This number is still moving to us. Please try again tomorrow.',
          de: 'Diese Nummer zieht gerade zu uns um. Bitte versuchen Sie es morgen.',
          nl: 'Dit nummer is nog onderweg naar ons. Probeer het morgen opnieuw.',
          fr: 'Ce numéro arrive chez nous. Réessayez demain.',
          da: 'Nummeret er på vej til os. Prøv igen i morgen.',
        }),
        DEFAULT_ERROR: say({
          en: 'We couldn’t send the code. Please check the number.',
          de: 'Der Code ließ sich nicht senden. Bitte prüfen Sie die Nummer.',
          nl: 'De code is niet verstuurd. Controleer het nummer.',
          fr: 'Le code n’a pas pu être envoyé. Vérifiez le numéro.',
          da: 'Koden kunne ikke sendes. Tjek nummeret.',
        }),
      },
    },
    activateSimModal: {
      heading: say({
        en: 'Wake up your SIM',
        de: 'Wecken Sie Ihre SIM auf',
        nl: 'Maak je simkaart wakker',
        fr: 'Réveillez votre SIM',
        da: 'Væk dit SIM-kort',
      }),
      description: `<p>${say({ en: 'This number isn’t active yet. It takes a minute.', de: 'Diese Nummer ist noch nicht aktiv. Es dauert eine Minute.', nl: 'Dit nummer is nog niet actief. Het duurt een minuutje.', fr: 'Ce numéro n’est pas encore actif. Une minute suffit.', da: 'Nummeret er ikke aktivt endnu. Det tager et minut.' })}</p>`,
      frmFields: {
        mobileLabel: say({
          en: 'Mobile number',
          de: 'Handynummer',
          nl: 'Mobiel nummer',
          fr: 'Numéro de mobile',
          da: 'Mobilnummer',
        }),
        ctaButtonLabel: say({
          en: 'Activate',
          de: 'Aktivieren',
          nl: 'Activeren',
          fr: 'Activer',
          da: 'Aktivér',
        }),
        ctaButtonLink: `${about.origin}/services/activate-sim`,
        ctaLinkLabel: say({
          en: 'Another number',
          de: 'Andere Nummer',
          nl: 'Ander nummer',
          fr: 'Autre numéro',
          da: 'Andet nummer',
        }),
      },
    },
  });
};

/** Paying, when the account has no method for it yet. */
export const paymentMethodCard = ({ say }: PageContext) => {
  const overlay = (title: string, subTitle: string, cta: string) => ({
    image: { mobile: iconPicture('card') },
    title: { text: title },
    subTitle: { text: subTitle },
    cta: { text: cta },
  });
  const why = say({
    en: 'Then your plan renews without you thinking of it.',
    de: 'Dann verlängert sich Ihr Tarif, ohne dass Sie daran denken.',
    nl: 'Dan wordt je bundel verlengd zonder dat je eraan denkt.',
    fr: 'Votre forfait se renouvelle sans que vous y pensiez.',
    da: 'Så fornyes din pakke, uden at du tænker på det.',
  });
  const add = say({
    en: 'Add a payment method',
    de: 'Zahlungsart hinzufügen',
    nl: 'Betaalmethode toevoegen',
    fr: 'Ajouter un moyen de paiement',
    da: 'Tilføj betalingsmåde',
  });
  const choose = say({
    en: 'Choose your usual card',
    de: 'Wählen Sie Ihre Standardkarte',
    nl: 'Kies je vaste kaart',
    fr: 'Choisissez votre carte habituelle',
    da: 'Vælg dit faste kort',
  });
  const addLabel = say({ en: 'Add', de: 'Hinzufügen', nl: 'Toevoegen', fr: 'Ajouter', da: 'Tilføj' });
  return component('updatepaymentmethod', {
    variant: 'secondary',
    heading: add,
    description: `<p>${why}</p>`,
    buttonLabel: addLabel,
    addPaymentMethodOverlay: overlay(add, why, addLabel),
    setDefaultPaymentOverlay: overlay(
      choose,
      why,
      say({ en: 'Choose', de: 'Wählen', nl: 'Kiezen', fr: 'Choisir', da: 'Vælg' }),
    ),
  });
};

/** Asking for messages and for the place, before the phone does. */
export const permissionTexts = ({ say, sayAll }: PageContext) =>
  component('app/appnotificationmessage', {
    ...sayAll({
      heading: [
        'Shall we tell you?',
        'Dürfen wir Bescheid sagen?',
        'Zullen we het je laten weten?',
        'On vous prévient ?',
        'Skal vi sige til?',
      ],
      description: [
        'When your data runs low\nWhen a bill is due\nWhen there’s a gift',
        'Wenn Ihre Daten knapp werden\nWenn eine Rechnung fällig ist\nWenn es ein Geschenk gibt',
        'Als je data bijna op is\nAls je rekening klaarstaat\nAls er een cadeautje is',
        'Quand vos données s’épuisent\nQuand une facture arrive\nQuand il y a un cadeau',
        'Når din data er ved at slippe op\nNår en regning skal betales\nNår der er en gave',
      ],
      continueLabel: ['Good idea', 'Gute Idee', 'Goed idee', 'Bonne idée', 'God idé'],
      laterLabel: ['Not now', 'Jetzt nicht', 'Nu niet', 'Pas maintenant', 'Ikke nu'],
    }),
    showNotificationBanner: true,
    notificationDuration: 10,
    notificationIcon: icon('bell'),
    backgroundLocationIcon: icon('roaming'),
    backgroundLocationUsageTitle: say({
      en: 'Welcome abroad, too',
      de: 'Auch im Ausland willkommen',
      nl: 'Ook welkom in het buitenland',
      fr: 'Bienvenue à l’étranger aussi',
      da: 'Velkommen også i udlandet',
    }),
    backgroundLocationUsageDescription: `<p>${say({ en: 'With your location we can tell you prices as soon as you arrive. We note the country, not the place.', de: 'Mit Ihrem Standort nennen wir Ihnen die Preise gleich bei der Ankunft. Wir merken uns das Land, nicht den Ort.', nl: 'Met je locatie vertellen we je de prijzen zodra je aankomt. We onthouden het land, niet de plek.', fr: 'Avec votre position, nous vous donnons les prix dès l’arrivée. Nous retenons le pays, pas le lieu.', da: 'Med din placering kan vi fortælle dig priserne, når du lander. Vi gemmer landet, ikke stedet.' })}</p>`,
    backgroundLocationContinueLabel: say({
      en: 'Good idea',
      de: 'Gute Idee',
      nl: 'Goed idee',
      fr: 'Bonne idée',
      da: 'God idé',
    }),
    backgroundLocationLaterLabel: say({
      en: 'Not now',
      de: 'Jetzt nicht',
      nl: 'Nu niet',
      fr: 'Pas maintenant',
      da: 'Ikke nu',
    }),
  });

/** French SIMs have to be registered within five days. */
export const registrationAlert = ({ say }: PageContext) =>
  component('dashboard/simregisteralert', {
    registerWarningMessage: say({
      en: '{0} days left to register your SIM.',
      de: 'Noch {0} Tage, um Ihre SIM zu registrieren.',
      nl: 'Nog {0} dagen om je simkaart te registreren.',
      fr: 'Encore {0} jours pour enregistrer votre carte SIM.',
      da: '{0} dage tilbage til at registrere dit SIM-kort.',
    }),
    suspendedWarningMessage: say({
      en: 'Your SIM is paused until you register it.',
      de: 'Ihre SIM pausiert, bis Sie sie registrieren.',
      nl: 'Je simkaart staat op pauze tot je hem registreert.',
      fr: 'Votre SIM est suspendue jusqu’à son enregistrement.',
      da: 'Dit SIM-kort er på pause, til du registrerer det.',
    }),
    overlayHeader: say({
      en: 'Register your SIM',
      de: 'SIM registrieren',
      nl: 'Registreer je simkaart',
      fr: 'Enregistrez votre SIM',
      da: 'Registrer dit SIM-kort',
    }),
    overlaySuccessLabel: say({
      en: 'Register now',
      de: 'Jetzt registrieren',
      nl: 'Nu registreren',
      fr: 'Enregistrer maintenant',
      da: 'Registrer nu',
    }),
    overlaySkipLabel: say({ en: 'Later', de: 'Später', nl: 'Later', fr: 'Plus tard', da: 'Senere' }),
  });

/** Numbers whose bill is open; "{0}" lists them. */
export const openBillBanner = (about: PageContext) => {
  const { say } = about;
  return component('dashboard/dunningbanner', {
    description: `<p>${say({ en: 'A bill is open for {0}.', de: 'Für {0} ist eine Rechnung offen.', nl: 'Voor {0} staat een rekening open.', fr: 'Une facture est à payer pour le {0}.', da: 'Der er en ubetalt regning for {0}.' })}</p>`,
    concatenationWord: say({ en: 'and', de: 'und', nl: 'en', fr: 'et', da: 'og' }),
    actionCta: {
      label: say({
        en: 'Sort it out',
        de: 'Jetzt klären',
        nl: 'Regel het nu',
        fr: 'Régler',
        da: 'Få det klaret',
      }),
      link: link(about, 'orderHistory'),
      appNavigationLink: linkValue('orderHistory'),
    },
  });
};
