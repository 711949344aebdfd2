interface NoticeTexts {
  /** HTML. */
  alertTitle: string;
  alertDescription: string;
  alertCta: string;
}

const title = (plain: string, highlighted: string) =>
  `<p>${plain} <span style="color: rgb(127,219,255);">${highlighted}</span></p>\r\n`;

/** For a phone that was offline before the app could load any content. It may speak a language that the app doesn't. */
export const noInternetTexts: Partial<Record<string, NoticeTexts>> = {
  en: {
    alertTitle: title('No internet', 'connection'),
    alertDescription:
      "It seems you don't have active internet connection, please check your connection and try again.",
    alertCta: 'Retry',
  },
  de: {
    alertTitle: title('Keine', 'Internetverbindung!'),
    alertDescription:
      'Es scheint, dass Sie keine aktive Internetverbindung haben. Bitte überprüfen Sie Ihre Verbindung und versuchen Sie es erneut.',
    alertCta: 'Wiederholen',
  },
  fr: {
    alertTitle: title('Pas de connexion', 'Internet!'),
    alertDescription:
      'semble que vous ne soyez pas connecté à Internet ou que vous n’ayez pas de réseau. Veuillez réessayer lorsque vous aurez accès à Internet.',
    alertCta: 'Réessayer',
  },
  nl: {
    alertTitle: title('Geen internet', 'verbinding!'),
    alertDescription:
      'Het lijkt erop dat je geen actieve internetverbinding hebt. Controleer je verbinding en probeer het opnieuw.',
    alertCta: 'Opnieuw proberen',
  },
  da: {
    alertTitle: title('Ingen', 'internetforbindelse!'),
    alertDescription:
      'Det ser ud til, at du ikke har en aktiv internetforbindelse. Tjek venligst din forbindelse og prøv igen.',
    alertCta: 'Prøve igen',
  },
  pl: {
    alertTitle: title('Brak połączenia z', 'Internetem!'),
    alertDescription:
      'Nie masz aktywnego połączenia internetowego. Sprawdź swoje połączenie i spróbuj ponownie',
    alertCta: 'Spróbuj ponownie',
  },
};
