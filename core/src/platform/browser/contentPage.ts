/** A page of the content site, such as "/de/de/hilfe/kontakt.html"; every other path is the app's own. */
export const contentPage = /^\/[a-z]{2}\/[a-z]{2}\/.*\.html$/;
