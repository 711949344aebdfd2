/** The button that refuses what isn't needed, in every language. */
export const rejectAll = /^(Reject all|Alle ablehnen|Alles weigeren|Tout refuser|Afvis alle)$/;

/** Runs before a page's own scripts, and keeps the answer where the app looks for it. An earlier answer stays. */
function keepConsent(agrees) {
  if (location.origin === 'null') return;
  const opening = indexedDB.open('platform', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('values');
  opening.onsuccess = () => {
    const values = opening.result.transaction('values', 'readwrite').objectStore('values');
    const given = { C0001: true, C0002: agrees, C0003: agrees, C0004: agrees };
    // Fails when there is one, which is as well.
    values.add({ at: new Date().toISOString(), given }, 'state:consent').onerror = (event) => {
      event.preventDefault();
      event.stopPropagation();
    };
  };
}

/**
 * Answers the question for consent before the app asks, which would come up over what is being pressed.
 *
 * @param {import('@playwright/test').Page} page
 */
export const answerConsent = (page, agrees = false) => page.addInitScript(keepConsent, agrees);

/**
 * Gives a browser profile the session of a customer of the sandbox, as a real sign-in leaves it: the cookie, and what
 * the app keeps on the phone.
 *
 *     await signIn(page, 'emma');
 *     await page.goto('/');
 *
 * @param {import('@playwright/test').Page} page
 * @param {string} name The part of the e-mail address before "@".
 * @param {boolean} agrees To all that the app asks consent for.
 */
export async function signIn(page, name, agrees = false) {
  await answerConsent(page, agrees);
  const answer = await page.request.post('/sandbox/sign-in', { data: { name } });
  if (!answer.ok()) throw new Error(`The sandbox has no customer "${name}".`);
  const { email, country, language } = await answer.json();
  // Any page of the app's own address reaches its storage.
  await page.goto('/sandbox/customers');
  await page.evaluate(
    (marks) => {
      const isOffered = navigator.language.startsWith(marks.language);
      const values = {
        COUNTRY_CODE: marks.country,
        'example.tuvora.app_language_code': isOffered ? marks.language : 'en',
        IS_USER_LOGIN: 'true',
        IsExistingUser: '1',
        // The app moves it to the keychain.
        USER_EMAIL: marks.email,
        // The question for push messages was put off today.
        IS_NOTIFICATION_POPUP_SHOWN: 'true',
        LATER_NOW_DATE: new Date().toLocaleDateString('en-GB').replaceAll('/', '-'),
      };
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
    },
    { email, country, language },
  );
}
