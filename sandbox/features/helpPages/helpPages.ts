/*
 * Holds the content of the help, contact and story pages and registers it by path. Each builder
 * takes the context of one request, picks the wording for its language and returns a page made of
 * components; none of them keeps state or looks at a customer. Two forms of text run through the
 * code: a plain component gets a finished string from say, while answers and article get the
 * context together with whole rows of five languages. The table at the end connects paths with
 * builders and takes in the legal pages as well.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { icon, picture } from '../pictures/pictures';
import { link, linkValue, sitemap } from '../sitemap';
import { words } from '../words';
import { answers, article } from './article';
import { legalPages } from './legalPages';

/** The journeys that the app takes over from the help site, by their markers. */
const journeyPages = { order_sim_replacement: 'simSwap', esimMigration: 'esim', portIn: 'portIn' } as const;

/**
 * The page opens with a line of text, goes on with two groups of questions and closes with a link
 * to the contact page. In each group an entry is a pair, first the question and then the answer,
 * and each half is a row in the order English, German, Dutch, French, Danish. Both halves need all
 * five places filled, since the place decides the language.
 */
const help = (about: PageContext) => {
  // The marker goes into the address as it is, and its value in journeyPages only finds the page:
  // journey('esimMigration', 'Switch here') links to the page 'esim' and ends in
  // ?appRedirection=esimMigration. Renaming a key therefore changes what the app gets to see,
  // while renaming a value changes only where the link leads. The query starts with a question
  // mark of its own, so the address from link must not bring one along. The text is put in as
  // markup, without escaping.
  const journey = (name: keyof typeof journeyPages, text: string) =>
    `<a href="${link(about, journeyPages[name])}?appRedirection=${name}">${text}</a>`;
  // The answers with journeys are template strings, so all five versions and their links are built
  // on every call, though a reader sees one language. Figures in the answers, such as the three
  // months of usage or the five minutes for an eSIM, are typed into each wording and not taken
  // from the code that they describe. When one of them changes, it has to be changed five times
  // here.
  return page(about.say(['Help', 'Hilfe', 'Hulp', 'Aide', 'Hjælp']), [
    component('text', {
      text: `<p>${about.say([
        'Most things are done in a minute, right here.',
        'Das meiste ist hier in einer Minute erledigt.',
        'De meeste dingen regel je hier in een minuut.',
        'Presque tout se règle ici en une minute.',
        'Det meste klarer du her på et minut.',
      ])}</p>`,
    }),
    answers(
      about,
      ['Your SIM', 'Ihre SIM', 'Je simkaart', 'Votre SIM', 'Dit SIM-kort'],
      [
        [
          [
            'My SIM is lost or broken',
            'Meine SIM ist weg oder kaputt',
            'Mijn simkaart is kwijt of stuk',
            'Ma SIM est perdue ou cassée',
            'Mit SIM-kort er væk eller i stykker',
          ],
          [
            `No worry: ${journey('order_sim_replacement', 'get a new one')}, and keep your number and your credit.`,
            `Keine Sorge: ${journey('order_sim_replacement', 'neue SIM bestellen')}, Nummer und Guthaben bleiben.`,
            `Geen zorgen: ${journey('order_sim_replacement', 'vraag een nieuwe aan')}, je nummer en tegoed blijven.`,
            `Pas de souci : ${journey('order_sim_replacement', 'demandez-en une autre')}, vous gardez numéro et crédit.`,
            `Bare rolig: ${journey('order_sim_replacement', 'få et nyt')}, og behold nummer og saldo.`,
          ],
        ],
        [
          [
            'I’d like an eSIM',
            'Ich möchte eine eSIM',
            'Ik wil een eSIM',
            'Je veux une eSIM',
            'Jeg vil have eSIM',
          ],
          [
            `${journey('esimMigration', 'Switch here')}. It takes five minutes, and costs nothing.`,
            `${journey('esimMigration', 'Hier wechseln')}. Es dauert fünf Minuten und kostet nichts.`,
            `${journey('esimMigration', 'Stap hier over')}. Het duurt vijf minuten en kost niets.`,
            `${journey('esimMigration', 'Changez ici')}. Cinq minutes, et c’est gratuit.`,
            `${journey('esimMigration', 'Skift her')}. Det tager fem minutter og koster intet.`,
          ],
        ],
        [
          [
            'Can I bring my number?',
            'Kann ich meine Nummer mitbringen?',
            'Kan ik mijn nummer meenemen?',
            'Puis-je garder mon numéro ?',
            'Kan jeg tage mit nummer med?',
          ],
          [
            `Yes. ${journey('portIn', 'Tell us the number')}, and we fetch it.`,
            `Ja. ${journey('portIn', 'Nennen Sie uns die Nummer')}, und wir holen sie.`,
            `Ja. ${journey('portIn', 'Geef je nummer door')}, dan halen wij het op.`,
            `Oui. ${journey('portIn', 'Donnez-nous le numéro')}, nous nous en chargeons.`,
            `Ja. ${journey('portIn', 'Giv os nummeret')}, så henter vi det.`,
          ],
        ],
      ],
    ),
    answers(
      about,
      [
        'Credit and bills',
        'Guthaben und Rechnungen',
        'Tegoed en rekeningen',
        'Crédit et factures',
        'Saldo og regninger',
      ],
      [
        [
          [
            'Where did my credit go?',
            'Wo ist mein Guthaben hin?',
            'Waar is mijn tegoed gebleven?',
            'Où est passé mon crédit ?',
            'Hvor blev min saldo af?',
          ],
          [
            'Your usage in the app shows every call, text and megabyte of the last three months.',
            'Der Verbrauch in der App zeigt jeden Anruf, jede SMS und jedes Megabyte der letzten drei Monate.',
            'Je verbruik in de app toont elk gesprek, elke sms en elke megabyte van de laatste drie maanden.',
            'La consommation, dans l’application, montre chaque appel, SMS et mégaoctet des trois derniers mois.',
            'Forbruget i appen viser hvert opkald, hver sms og hver megabyte de seneste tre måneder.',
          ],
        ],
        [
          [
            'Does my data work abroad?',
            'Habe ich im Ausland Daten?',
            'Werkt mijn data in het buitenland?',
            'Mes données marchent-elles à l’étranger ?',
            'Virker min data i udlandet?',
          ],
          [
            'In the EU just as at home. For all other countries the app tells you the price before you travel.',
            'In der EU wie zu Hause. Für alle anderen Länder nennt die App den Preis, bevor Sie reisen.',
            'In de EU net als thuis. Voor andere landen zie je de prijs in de app voor je vertrekt.',
            'Dans l’UE, comme à la maison. Ailleurs, l’application indique le prix avant le départ.',
            'I EU som derhjemme. For andre lande viser appen prisen, før du rejser.',
          ],
        ],
      ],
    ),
    component('text', {
      text: `<p><a href="${link(about, 'contact')}">${about.say(words.contactUs)}</a></p>`,
    }),
  ]);
};

/**
 * Offers three ways to get help: calling, writing and the help pages. The opening hours, the short
 * number 333 and the promise to answer within a day are also written out in contactCards, which
 * shares no text with this page. A change to any of them has to be made in both places, and in
 * every language.
 */
const support = (about: PageContext) => {
  // Taken out of the context for short, and called below without it in front, so neither of them
  // may depend on this.
  const { say, sayAll } = about;
  // Heads the component, while the page itself is titled with the shared words for contacting us.
  // The two are meant to differ, so one can't stand in for the other.
  const title = say(['We’re here', 'Wir sind da', 'We zijn er voor je', 'Nous sommes là', 'Vi er her']);
  // Each card mixes two kinds of fields. Those that need translating go through sayAll in one
  // object, and the result is spread into the card under the same names: title, body and
  // ctaLinkLabel. Icon and target are the same in every language and stand outside. The body
  // brings its own paragraph tags, unlike the description above it. Cards with a tel: or mailto:
  // target are marked external because these open another app; the one for the help pages stays
  // inside and gets its address from link.
  return page(say(words.contactUs), [
    component('support', {
      heading: title,
      description: say([
        'Seven days a week, from 8 to 22.',
        'Sieben Tage die Woche, von 8 bis 22 Uhr.',
        'Zeven dagen per week, van 8 tot 22 uur.',
        'Sept jours sur sept, de 8 h à 22 h.',
        'Syv dage om ugen, fra 8 til 22.',
      ]),
      supportList: [
        {
          icon: icon('calls'),
          ...sayAll({
            title: ['Call us', 'Anrufen', 'Bel ons', 'Nous appeler', 'Ring til os'],
            body: [
              '<p>Free from your Tuvora number.</p>',
              '<p>Kostenlos von Ihrer Tuvora-Nummer.</p>',
              '<p>Gratis met je Tuvora-nummer.</p>',
              '<p>Gratuit depuis votre numéro Tuvora.</p>',
              '<p>Gratis fra dit Tuvora-nummer.</p>',
            ],
            ctaLinkLabel: ['Call 333', '333 anrufen', 'Bel 333', 'Appeler le 333', 'Ring 333'],
          }),
          ctaLink: 'tel:333',
          isExternal: true,
        },
        {
          icon: icon('mail'),
          ...sayAll({
            title: ['Write to us', 'Schreiben', 'Schrijf ons', 'Nous écrire', 'Skriv til os'],
            body: [
              '<p>We answer within a day.</p>',
              '<p>Wir antworten innerhalb eines Tages.</p>',
              '<p>We antwoorden binnen een dag.</p>',
              '<p>Réponse sous un jour.</p>',
              '<p>Vi svarer inden for en dag.</p>',
            ],
            ctaLinkLabel: [
              'Write an e-mail',
              'E-Mail schreiben',
              'E-mail sturen',
              'Écrire un e-mail',
              'Skriv en e-mail',
            ],
          }),
          ctaLink: 'mailto:support@tuvora.example',
          isExternal: true,
        },
        {
          icon: icon('help'),
          ...sayAll({
            title: [
              'Find it yourself',
              'Selbst nachsehen',
              'Zelf opzoeken',
              'Chercher vous-même',
              'Find det selv',
            ],
            body: [
              '<p>Answers to what people ask most.</p>',
              '<p>Antworten auf die häufigsten Fragen.</p>',
              '<p>Antwoorden op de meestgestelde vragen.</p>',
              '<p>Les réponses aux questions fréquentes.</p>',
              '<p>Svar på det, flest spørger om.</p>',
            ],
            ctaLinkLabel: ['Open help', 'Hilfe öffnen', 'Naar hulp', 'Ouvrir l’aide', 'Åbn hjælp'],
          }),
          ctaLink: link(about, 'help'),
          isExternal: false,
        },
      ],
    }),
  ]);
};

/** The cards under an app screen that say how to reach us. */
const contactCards = (about: PageContext) =>
  page(about.say(words.contactUs), [
    article(about, [
      [
        ['Call', 'Anrufen', 'Bellen', 'Appeler', 'Ring'],
        [
          'Free from your Tuvora number: <a href="tel:333">333</a>, 8 to 22.',
          'Kostenlos von Ihrer Tuvora-Nummer: <a href="tel:333">333</a>, 8 bis 22 Uhr.',
          'Gratis met je Tuvora-nummer: <a href="tel:333">333</a>, 8 tot 22 uur.',
          'Gratuit depuis votre numéro Tuvora : <a href="tel:333">333</a>, de 8 h à 22 h.',
          'Gratis fra dit Tuvora-nummer: <a href="tel:333">333</a>, 8 til 22.',
        ],
      ],
      [
        ['Write', 'Schreiben', 'Schrijven', 'Écrire', 'Skriv'],
        [
          'We answer within a day. <a href="/en/help.html">Help pages</a>',
          'Wir antworten innerhalb eines Tages. <a href="/de/help.html">Zur Hilfe</a>',
          'We antwoorden binnen een dag. <a href="/nl/help.html">Naar de hulp</a>',
          'Réponse sous un jour. <a href="/fr/help.html">Pages d’aide</a>',
          'Vi svarer inden for en dag. <a href="/da/help.html">Til hjælp</a>',
        ],
      ],
    ]),
  ]);

/**
 * The order of the steps carries meaning: the code in step two is sent to the new number, so the
 * SIM has to be in the phone and working by then. The step numbers are part of the headings and
 * are not counted by the code. Whoever adds or moves a step has to renumber the headings in all
 * five languages.
 */
const activateSim = (about: PageContext) =>
  page(
    about.say([
      'Activate your SIM',
      'SIM aktivieren',
      'Simkaart activeren',
      'Activer votre SIM',
      'Aktivér dit SIM-kort',
    ]),
    [
      article(about, [
        [
          ['1. Insert it', '1. Einlegen', '1. Plaats hem', '1. Insérez-la', '1. Sæt det i'],
          [
            'Switch your phone off and on again.',
            'Schalten Sie das Handy aus und wieder ein.',
            'Zet je telefoon uit en weer aan.',
            'Éteignez et rallumez le téléphone.',
            'Sluk og tænd din telefon.',
          ],
        ],
        [
          ['2. Link it', '2. Verbinden', '2. Koppel hem', '2. Associez-la', '2. Tilknyt det'],
          [
            'Enter your new number in the app. We send it a code.',
            'Geben Sie Ihre neue Nummer in der App ein. Wir schicken ihr einen Code.',
            'Vul je nieuwe nummer in de app in. We sturen een code.',
            'Saisissez votre nouveau numéro dans l’application. Nous y envoyons un code.',
            'Indtast dit nye nummer i appen. Vi sender en kode.',
          ],
        ],
        [
          [
            '3. Choose a plan',
            '3. Tarif wählen',
            '3. Kies een bundel',
            '3. Choisissez un forfait',
            '3. Vælg en pakke',
          ],
          ['Done.', 'Fertig.', 'Klaar.', 'C’est fait.', 'Færdig.'],
        ],
      ]),
    ],
  );

/**
 * The login address is written out with the language of the request in it, so a Danish reader gets
 * a path that begins with /da/. All five wordings contain the same address, whichever is picked.
 * It doesn't go through link, so it won't follow a change in the sitemap and has to be edited
 * here, five times. In contactCards it is the other way round: there each wording has its own
 * language code typed in.
 */
const changeOwner = (about: PageContext) =>
  page(
    about.say([
      'Hand over a number',
      'Nummer übergeben',
      'Nummer overdragen',
      'Céder un numéro',
      'Overdrag et nummer',
    ]),
    [
      article(about, [
        [
          [
            'To somebody else',
            'An jemand anderen',
            'Aan iemand anders',
            'À quelqu’un d’autre',
            'Til en anden',
          ],
          [
            `You both agree, and the number moves with its plan. <a href="/${about.language}/roveriri/login.html">Log in to start</a>.`,
            `Sie stimmen beide zu, und die Nummer zieht mit ihrem Tarif um. <a href="/${about.language}/roveriri/login.html">Anmelden und loslegen</a>.`,
            `Jullie stemmen allebei toe en het nummer verhuist met de bundel. <a href="/${about.language}/roveriri/login.html">Log in om te beginnen</a>.`,
            `Vous êtes tous deux d’accord, et le numéro part avec son forfait. <a href="/${about.language}/roveriri/login.html">Connectez-vous pour commencer</a>.`,
            `I er begge enige, og nummeret flytter med sin pakke. <a href="/${about.language}/roveriri/login.html">Log ind for at begynde</a>.`,
          ],
        ],
        [
          [
            'What you need',
            'Was Sie brauchen',
            'Wat je nodig hebt',
            'Ce qu’il vous faut',
            'Det skal du bruge',
          ],
          [
            'The new owner’s name, address and date of birth, and no open bill.',
            'Name, Adresse und Geburtsdatum der neuen Person und keine offene Rechnung.',
            'Naam, adres en geboortedatum van de nieuwe eigenaar, en geen open rekening.',
            'Le nom, l’adresse et la date de naissance du nouveau titulaire, et aucune facture en attente.',
            'Den nye ejers navn, adresse og fødselsdato, og ingen ubetalt regning.',
          ],
        ],
      ]),
    ],
  );

/**
 * The posts are fixed text like any other article, not messages read from somewhere. Quotation
 * marks belong to the wording and differ by language: German opens low and closes high, French
 * uses guillemets with a space inside. The title repeats the same word for English, German and
 * Dutch, because a row can't skip a language. What is said about Switzerland has to agree with the
 * answer about data abroad on the help page.
 */
const community = (about: PageContext) =>
  page(about.say(['Community', 'Community', 'Community', 'Communauté', 'Fællesskab']), [
    article(about, [
      [
        [
          'eSIM on a new phone?',
          'eSIM auf neuem Handy?',
          'eSIM op een nieuwe telefoon?',
          'eSIM sur un nouveau téléphone ?',
          'eSIM på ny telefon?',
        ],
        [
          'Maya: “Order a new QR code in the app. Mine worked in two minutes.”',
          'Maya: „In der App einen neuen QR-Code anfordern. Ging bei mir in zwei Minuten.“',
          'Maya: “Vraag in de app een nieuwe QR-code aan. Bij mij werkte het in twee minuten.”',
          'Maya : « Demandez un nouveau QR code dans l’application. Deux minutes pour moi. »',
          'Maya: “Bestil en ny QR-kode i appen. Min virkede på to minutter.”',
        ],
      ],
      [
        [
          'Data in Switzerland',
          'Daten in der Schweiz',
          'Data in Zwitserland',
          'Données en Suisse',
          'Data i Schweiz',
        ],
        [
          'Tom: “Not in the EU. Take the travel add-on before the border.”',
          'Tom: „Nicht in der EU. Vor der Grenze das Reisepaket buchen.“',
          'Tom: “Niet in de EU. Neem de reisbundel voor de grens.”',
          'Tom : « Hors de l’UE. Prenez l’option voyage avant la frontière. »',
          'Tom: “Ikke i EU. Køb rejsepakken før grænsen.”',
        ],
      ],
    ]),
  ]);

/**
 * The same text for every reader: nothing here looks up how long a customer has been with us, and
 * nothing adds data to a line. Amount and interval are only words in this article, so a change to
 * the offer has to be repeated here by hand. French writes Go where the others write GB, which a
 * search for the amount will miss.
 */
const rewards = (about: PageContext) =>
  page(about.say(['Rewards', 'Prämien', 'Beloningen', 'Récompenses', 'Belønninger']), [
    article(about, [
      [
        ['2 GB on us', '2 GB geschenkt', '2 GB cadeau', '2 Go offerts', '2 GB fra os'],
        [
          'For every half year with us.',
          'Für jedes halbe Jahr bei uns.',
          'Voor elk half jaar bij ons.',
          'Pour chaque semestre chez nous.',
          'For hvert halve år hos os.',
        ],
      ],
      [
        [
          'A coffee on Fridays',
          'Freitags ein Kaffee',
          'Koffie op vrijdag',
          'Un café le vendredi',
          'Kaffe om fredagen',
        ],
        [
          'Show the app at our partner cafés.',
          'In unseren Partnercafés die App zeigen.',
          'Laat de app zien in onze partnercafés.',
          'Montrez l’application dans nos cafés partenaires.',
          'Vis appen på vores partnercaféer.',
        ],
      ],
    ]),
  ]);

/**
 * Differs from its neighbours in using a newsletter component in place of an article. That
 * component takes nested groups of fields with colours and links, so every text has to be resolved
 * to one language before it is passed in.
 */
const news = (about: PageContext) => {
  // Resolved once and used twice, as the title of the page and as the headline in the newsletter,
  // so that the two can't drift apart.
  const title = about.say([
    'Summer, sorted',
    'Der Sommer kann kommen',
    'Klaar voor de zomer',
    'L’été est prêt',
    'Klar til sommer',
  ]);
  // Picture and button lead to the same place, and each gives it in two forms: an address from
  // link, which gets the context, and a value from linkValue, which gets only the name. To send
  // readers elsewhere, all four have to change together, or the picture and the button will part
  // ways. The promotion text has paragraph tags in each wording, whereas the descriptive text gets
  // them once around the chosen one. The width of the button is a string, not a number.
  return page(title, [
    component('newsletter', {
      backgroundColor: '#ffffff',
      titleFields: { title, titleColor: '#24243d', headingTag: 'h1' },
      imageFields: {
        image: picture('beach'),
        imageLink: link(about, 'roaming'),
        appNavigationLink: linkValue('roaming'),
      },
      promotion: {
        ...about.sayAll({
          title: [
            'Travel data from 5 GB',
            'Reisedaten ab 5 GB',
            'Reisdata vanaf 5 GB',
            'Données voyage dès 5 Go',
            'Rejsedata fra 5 GB',
          ],
          description: [
            '<p>Book before you leave.</p>',
            '<p>Vor der Abreise buchen.</p>',
            '<p>Boek voor je vertrekt.</p>',
            '<p>Réservez avant le départ.</p>',
            '<p>Bestil før afrejse.</p>',
          ],
        }),
        backgroundColor: '#e7f9ae',
        borderColor: '#bcf034',
      },
      descriptiveTextFields: {
        descriptiveText: `<p>${about.say([
          'In the EU your plan comes along. For everywhere else there’s an add-on that ends by itself.',
          'In der EU reist Ihr Tarif mit. Für alle anderen Länder gibt es ein Paket, das von selbst endet.',
          'In de EU reist je bundel mee. Voor andere landen is er een pakket dat vanzelf stopt.',
          'Dans l’UE, votre forfait vous suit. Ailleurs, une option s’arrête toute seule.',
          'I EU rejser din pakke med. Til resten af verden er der en pakke, der stopper af sig selv.',
        ])}</p>`,
        backgroundColor: '#ffffff',
      },
      ctaFields: {
        ctaText: about.say([
          'Check a country',
          'Land prüfen',
          'Bekijk een land',
          'Choisir un pays',
          'Tjek et land',
        ]),
        ctaLink: link(about, 'roaming'),
        appNavigationLink: linkValue('roaming'),
        ctaBackgroundColor: '#24243d',
        ctaTextColor: '#ffffff',
        ctaWidth: '100',
      },
    }),
  ]);
};

/**
 * Two short pieces in the usual pairs of heading and body, registered under the brand entry of the
 * sitemap. In the Dutch text the capital in ’s Avonds belongs on the second word: that is how
 * Dutch begins a sentence with a shortened article, so it shouldn't be evened out.
 */
const connected = (about: PageContext) =>
  page(about.say(['Stories', 'Geschichten', 'Verhalen', 'Histoires', 'Historier']), [
    article(about, [
      [
        [
          'A phone lasts longer than you think',
          'Ein Handy hält länger, als man denkt',
          'Een telefoon gaat langer mee dan je denkt',
          'Un téléphone dure plus qu’on ne croit',
          'En telefon holder længere, end du tror',
        ],
        [
          'A new battery after three years costs less than a tank of petrol, and gives you two more years.',
          'Ein neuer Akku nach drei Jahren kostet weniger als eine Tankfüllung und bringt zwei weitere Jahre.',
          'Een nieuwe accu na drie jaar kost minder dan een tank benzine en geeft je nog twee jaar.',
          'Une batterie neuve après trois ans coûte moins qu’un plein et offre deux ans de plus.',
          'Et nyt batteri efter tre år koster mindre end en fuld tank og giver to år mere.',
        ],
      ],
      [
        [
          'Two numbers, one phone',
          'Zwei Nummern, ein Handy',
          'Twee nummers, één telefoon',
          'Deux numéros, un téléphone',
          'To numre, én telefon',
        ],
        [
          'Work on the eSIM, life on the SIM. In the evening you switch work off.',
          'Arbeit auf der eSIM, Leben auf der SIM. Abends schalten Sie die Arbeit aus.',
          'Werk op de eSIM, privé op de simkaart. ’s Avonds zet je werk uit.',
          'Le travail sur l’eSIM, la vie sur la SIM. Le soir, on coupe le travail.',
          'Arbejde på eSIM, livet på SIM. Om aftenen slukker du for arbejdet.',
        ],
      ],
    ]),
  ]);

/**
 * Builders are stored here without being called, so each page is made anew with the context it is
 * given. Most paths are the first entry of a list in the sitemap; the two written out as strings
 * have no sitemap entry in this table and must be kept in step by hand with whatever asks for
 * them. The legal pages are spread in last, so if one of them had the same path as a page above,
 * it would replace that page without an error. A new builder can't be reached until it has a row
 * here.
 */
export const helpPages: Feature = {
  pages: {
    [sitemap.help[0]]: help,
    [sitemap.contact[0]]: support,
    [sitemap.changeOwner[0]]: changeOwner,
    [sitemap.community[0]]: community,
    [sitemap.rewards[0]]: rewards,
    [sitemap.newsletter[0]]: news,
    [sitemap.brand[0]]: connected,
    'help/activate-sim': activateSim,
    'rebrand/contact-us/master': contactCards,
    ...legalPages,
  },
};
