/*
 * Asks for the permissions of the played phone and remembers the answers in the vault. A request
 * waits in a chain until the one before it is settled, then looks for a stored answer, and draws
 * the system dialog if there is none. Undefined means never asked, whereas a stored false is a
 * refusal and is not asked again.
 */
import { say } from './say';
import { showSystemDialog } from './systemDialog';
import { vault } from './vault';

/** What the phone that the browser plays was allowed; an answer counts until the site's data are deleted. */
export type Grant = 'notifications' | 'location';

const questions: Record<Grant, () => string> = {
  notifications: () =>
    say({
      en: '“Tuvora” would like to send you notifications',
      de: '„Tuvora“ möchte Ihnen Mitteilungen senden',
      nl: '‘Tuvora’ wil je meldingen sturen',
      fr: '«\u00a0Tuvora\u00a0» souhaite vous envoyer des notifications',
      da: '“Tuvora” vil gerne sende dig notifikationer',
    }),
  location: () =>
    say({
      en: 'Allow “Tuvora” to use your location?',
      de: 'Darf „Tuvora“ Ihren Standort verwenden?',
      nl: 'Mag ‘Tuvora’ je locatie gebruiken?',
      fr: 'Autoriser «\u00a0Tuvora\u00a0» à utiliser votre position\u00a0?',
      da: 'Må “Tuvora” bruge din placering?',
    }),
};

export const granted = (grant: Grant): Promise<boolean | undefined> =>
  vault.read<boolean>(`granted:${grant}`);

let lastQuestion: Promise<unknown> = Promise.resolve();

/** Phones ask one such question after another. */
export function askToGrant(grant: Grant): Promise<boolean> {
  const answer = lastQuestion.then(() => ask(grant));
  // The chain swallows a failure so that later questions still get their turn; the caller's own
  // promise still rejects.
  lastQuestion = answer.catch(() => undefined);
  return answer;
}

async function ask(grant: Grant): Promise<boolean> {
  // Read when its turn comes, so a second request for the same grant finds the first one's answer
  // and draws no dialog.
  const known = await granted(grant);
  if (known !== undefined) return known;
  const refuse = say({
    en: 'Don’t allow',
    de: 'Nicht erlauben',
    nl: 'Sta niet toe',
    fr: 'Refuser',
    da: 'Tillad ikke',
  });
  const allow = say({ en: 'Allow', de: 'Erlauben', nl: 'Sta toe', fr: 'Autoriser', da: 'Tillad' });
  const choice = await showSystemDialog({
    title: questions[grant](),
    choices: [{ text: refuse, style: 'cancel' }, { text: allow }],
  });
  await vault.write(`granted:${grant}`, choice === 1);
  // Index 1 is the allowing choice; Escape answers the index of the cancel choice, 0, and counts
  // as a refusal.
  return choice === 1;
}
