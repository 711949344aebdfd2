type Texts = { en: string; de: string; nl: string; fr: string; da: string };

/** What the phone that the browser plays says, in the browser's language. */
export const say = (texts: Texts): string => texts[navigator.language.slice(0, 2) as keyof Texts] ?? texts.en;

export const cancel = () =>
  say({ en: 'Cancel', de: 'Abbrechen', nl: 'Annuleren', fr: 'Annuler', da: 'Annuller' });
