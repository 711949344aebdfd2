import type { InboxMessage } from '@/gateway/graphql/documents/engagement';
import { appLanguage } from './appLanguage';
import type { Customer, Language } from './customers';
import { daysFromNow } from './dates';
import type { World } from './world';

type Text = Record<Language, string>;

const texts: { title: Text; message: Text; daysAgo: number; link: string }[] = [
  {
    title: {
      en: 'Your app got faster',
      de: 'Ihre App ist schneller',
      nl: 'Je app is sneller',
      fr: 'Votre application est plus rapide',
      da: 'Din app er blevet hurtigere',
    },
    message: {
      en: 'See at a glance how much data is left, and top up in two taps.',
      de: 'Sehen Sie auf einen Blick, wie viele Daten noch da sind, und laden Sie mit zweimal Tippen auf.',
      nl: 'Zie in één oogopslag hoeveel data je nog hebt en waardeer op in twee tikken.',
      fr: 'Voyez d’un coup d’œil les données restantes et rechargez en deux gestes.',
      da: 'Se med det samme, hvor meget data du har tilbage, og tank op med to tryk.',
    },
    daysAgo: 1,
    link: 'dashboard',
  },
  {
    title: {
      en: 'Travelling soon?',
      de: 'Bald auf Reisen?',
      nl: 'Binnenkort op reis?',
      fr: 'Vous partez bientôt ?',
      da: 'Skal du snart ud at rejse?',
    },
    message: {
      en: 'Your data works across the EU. Look up what it costs elsewhere before you go.',
      de: 'Ihre Daten gelten in der ganzen EU. Sehen Sie vor der Reise nach, was es anderswo kostet.',
      nl: 'Je data werkt in de hele EU. Kijk vóór vertrek wat het elders kost.',
      fr: 'Vos données fonctionnent dans toute l’UE. Consultez les tarifs ailleurs avant de partir.',
      da: 'Dine data virker i hele EU. Tjek prisen andre steder, før du tager afsted.',
    },
    daysAgo: 6,
    link: 'roaming_add_ons',
  },
  {
    title: {
      en: 'Bring a friend',
      de: 'Freunde mitbringen',
      nl: 'Breng een vriend mee',
      fr: 'Invitez un ami',
      da: 'Inviter en ven',
    },
    message: {
      en: 'You both save when a friend joins Tuvora.',
      de: 'Sie sparen beide, wenn jemand durch Sie zu Tuvora kommt.',
      nl: 'Jullie besparen allebei als een vriend naar Tuvora komt.',
      fr: 'Vous économisez tous les deux quand un ami rejoint Tuvora.',
      da: 'I sparer begge, når en ven kommer til Tuvora.',
    },
    daysAgo: 21,
    link: 'refer_and_earn',
  },
];

/** The messages of a customer, newest first, in the language that their app speaks now. */
export function inboxOf(world: World, customer: Customer): InboxMessage[] {
  const inboxes = world.part('inboxes', () => new Map<string, InboxMessage[]>());
  const language = appLanguage(world, customer.country);
  const msisdn = customer.numbers[0]?.msisdn ?? null;
  const known =
    inboxes.get(customer.crmId) ??
    texts.map(
      ({ title, message, daysAgo, link }, index): InboxMessage => ({
        id: 9000 - index,
        messageId: `message-${9000 - index}`,
        msisdn,
        title: title[language],
        message: message[language],
        createdDate: daysFromNow(-daysAgo).toISOString(),
        isRead: index > 1,
        expiryDate: daysFromNow(60 - daysAgo).toISOString(),
        action: { type: link, product: null, link: null },
      }),
    );
  inboxes.set(customer.crmId, known);
  for (const kept of known) {
    const text = texts.find(({ title }) => Object.values(title).includes(kept.title ?? ''));
    if (text) Object.assign(kept, { title: text.title[language], message: text.message[language] });
  }
  return known;
}

export const unreadMessages = (world: World, customer: Customer) =>
  inboxOf(world, customer).filter(({ isRead }) => !isRead).length;
