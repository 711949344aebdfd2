/** In French a blank stands before these signs and inside quotes, and no line breaks there. */
export const keepFrenchSigns = (text: string): string =>
  text.replace(/ (?=[?!:;%€»])/g, '\u00a0').replace(/« /g, '«\u00a0');
