import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon, picture } from '@sandbox/features/pictures/pictures';
import { words } from '@sandbox/features/site/words';

/** A bar for each month. Britain alone has it: the app knows its tabs by their English names. */
const monthlyChart = {
  tabs: [
    {
      tabsName: 'Data',
      icon: icon('data'),
      title: 'Data, last 12 months',
      tooltipText: 'At home and abroad',
    },
    { tabsName: 'Text', icon: icon('chat'), title: 'Texts, last 12 months', tooltipText: 'Texts you sent' },
    {
      tabsName: 'Minutes',
      icon: icon('calls'),
      title: 'Minutes, last 12 months',
      tooltipText: 'Calls you made',
    },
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

/** Calls, texts and data of the last months. */
export const usageCard = ({ country, say }: PageContext) => {
  const option = (value: string, name: string) => ({ name, value });
  const filter = say(words.filter);
  return component('dashboard/usagedetails', {
    designFlow: { GB: 'withChart', DE: 'filterAndSort', NL: '', FR: '', DK: '' }[country],
    tabsName: [say(words.calls), say(words.texts), say(words.data)],
    header: {
      title: say(['Usage', 'Verbrauch', 'Verbruik', 'Consommation', 'Forbrug']),
    },
    appHeaderTitle: say(['Usage', 'Verbrauch', 'Verbruik', 'Consommation', 'Forbrug']),
    title: say(['Recently', 'Zuletzt', 'De laatste tijd', 'Récemment', 'For nylig']),
    description: say([
      'What you used in the last {0} months.',
      'Ihr Verbrauch der letzten {0} Monate.',
      'Wat je de laatste {0} maanden gebruikte.',
      'Votre consommation des {0} derniers mois.',
      'Dit forbrug de seneste {0} måneder.',
    ]),
    activityLasts: '3',
    pageSize: 10,
    settings: {
      enabled: true,
      editUsageViewLabel: say([
        'You’ve switched your usage history off. Switch it on in your profile.',
        'Ihr Verlauf ist ausgeschaltet. Im Profil schalten Sie ihn ein.',
        'Je verbruiksoverzicht staat uit. Zet het aan in je profiel.',
        'L’historique est désactivé. Activez-le dans votre profil.',
        'Din forbrugsoversigt er slået fra. Slå den til i din profil.',
      ]),
      alert: {
        text: say([
          'Your usage history is off.',
          'Ihr Verlauf ist ausgeschaltet.',
          'Je verbruiksoverzicht staat uit.',
          'Votre historique est désactivé.',
          'Din forbrugsoversigt er slået fra.',
        ]),
      },
      badge: { label: say(['Off', 'Aus', 'Uit', 'Désactivé', 'Fra']) },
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
      description: say([
        'What would you like to see?',
        'Was möchten Sie sehen?',
        'Wat wil je zien?',
        'Que souhaitez-vous voir ?',
        'Hvad vil du se?',
      ]),
      appliedFiltersLabel: say(['You see', 'Sie sehen', 'Je ziet', 'Vous voyez', 'Du ser']),
      filterAndSortModalDateFormat: 'DD MMM YYYY',
      noRecordFoundMessage: say([
        'Nothing here',
        'Hier ist nichts',
        'Hier is niets',
        'Rien ici',
        'Intet her',
      ]),
      actions: {
        clearAll: { label: say(['Clear', 'Zurücksetzen', 'Wissen', 'Effacer', 'Ryd']) },
        cancel: {
          label: say(words.cancel),
        },
        continue: { label: say(['Choose', 'Wählen', 'Kiezen', 'Choisir', 'Vælg']) },
        submit: { label: say(words.show) },
      },
      inputs: {
        phoneNumber: {
          label: say(words.number),
          placeHolder: say(words.allNumbers),
        },
        usageType: {
          label: say(['Type', 'Art', 'Soort', 'Type', 'Type']),
          placeHolder: say(['Everything', 'Alles', 'Alles', 'Tout', 'Alt']),
          options: [
            option('All', say(['Everything', 'Alles', 'Alles', 'Tout', 'Alt'])),
            option('Calls', say(['Calls', 'Anrufe', 'Gesprekken', 'Appels', 'Opkald'])),
            option('SMS', say(['Texts', 'SMS', 'Sms’jes', 'SMS', 'Sms’er'])),
            option('Data', say(words.data)),
          ],
        },
        dateFrom: { label: say(['From', 'Von', 'Van', 'Du', 'Fra']) },
        dateTo: { label: say(['To', 'Bis', 'Tot', 'Au', 'Til']) },
      },
    },
    noRecords: {
      image: picture('network'),
      title: say([
        'Nothing here yet',
        'Hier ist noch nichts',
        'Hier is nog niets',
        'Rien pour le moment',
        'Intet endnu',
      ]),
    },
    activityIcons: {
      callIn: icon('callIn'),
      callOut: icon('callOut'),
      sms: icon('chat'),
      data: icon('data'),
    },
    durationLabel: say(['Duration', 'Dauer', 'Duur', 'Durée', 'Varighed']),
    showFullDate: true,
    yesterdayLabel: say(['Yesterday', 'Gestern', 'Gisteren', 'Hier', 'I går']),
    dateFormatUsageHistory: say([
      'D MMM, HH:mm',
      'D. MMM, HH:mm',
      'D MMM, HH:mm',
      'D MMM HH:mm',
      'D. MMM HH:mm',
    ]),
    ctaSeeMoreCallsLabel: say(['See more', 'Mehr ansehen', 'Bekijk meer', 'Voir plus', 'Se mere']),
    ctaLoadMoreLabel: say(['Load more', 'Mehr laden', 'Meer laden', 'Charger plus', 'Hent flere']),
    downloadUsageHistoryLabel: say(words.download),
    downloadUsageHistoryLabelAfterFilter: say([
      'Download these',
      'Diese herunterladen',
      'Download deze selectie',
      'Télécharger cette sélection',
      'Download disse',
    ]),
    downloadUsageHistoryErrorMessage: say([
      'The download didn’t work. Please try again.',
      'Das Herunterladen hat nicht geklappt. Bitte noch einmal versuchen.',
      'Downloaden is niet gelukt. Probeer het opnieuw.',
      'Le téléchargement a échoué. Réessayez.',
      'Download lykkedes ikke. Prøv igen.',
    ]),
    chooseFormatOverlay: say([
      'Which format?',
      'In welchem Format?',
      'In welk formaat?',
      'Dans quel format ?',
      'I hvilket format?',
    ]),
    surveyMonkeyTriggerLabel: say([
      'Tell us what you think',
      'Sagen Sie uns Ihre Meinung',
      'Vertel ons wat je vindt',
      'Donnez-nous votre avis',
      'Sig os din mening',
    ]),
  });
};
