/** A page of the content site, such as "/de/de/hilfe/kontakt.html", or a fragment of pages; every other path is the app's own. */
export const contentPage = /^\/[a-z]{2}\/(?:[a-z]{2}|content\/experience-fragments)\/.*\.html$/;
