/*
 * Builds the terms, the privacy notice and the legal notice as pages of headed paragraphs, for
 * helpPages to spread into its own table. A builder translates the title itself with say, but
 * hands its sections to article untranslated, and article picks the language for heading and text.
 * The lists follow the order English, German, Dutch, French, Danish. Leaving one out in the middle
 * would move the later languages into the wrong place.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { sitemap } from '@sandbox/features/site/sitemap';
import { article } from './article';

/**
 * Texts are plain, since article adds the tags for heading and paragraph. The numbers belong to
 * the headings, so a new section in between has to be numbered by hand in five languages. The 14
 * days for cancelling are likewise written out in each translation and have to stay equal, or
 * customers would read different terms depending on their language.
 */
const terms = (about: PageContext) =>
  page(about.say(['Terms', 'AGB', 'Voorwaarden', 'Conditions générales', 'Vilkår']), [
    article(about, [
      [
        [
          '1. What you get',
          '1. Was Sie bekommen',
          '1. Wat je krijgt',
          '1. Ce que vous recevez',
          '1. Det får du',
        ],
        [
          'A SIM, a number, and the calls, texts and data of the plan you choose.',
          'Eine SIM, eine Nummer und die Anrufe, SMS und Daten des Tarifs, den Sie wählen.',
          'Een simkaart, een nummer en de gesprekken, sms’en en data van de bundel die je kiest.',
          'Une SIM, un numéro, et les appels, SMS et données du forfait choisi.',
          'Et SIM-kort, et nummer og opkald, sms og data i den pakke, du vælger.',
        ],
      ],
      [
        [
          '2. What you pay',
          '2. Was Sie zahlen',
          '2. Wat je betaalt',
          '2. Ce que vous payez',
          '2. Det betaler du',
        ],
        [
          'The price you see in your basket, tax included. Prepaid plans stop when they aren’t paid for.',
          'Den Preis im Warenkorb, inklusive MwSt. Prepaid-Tarife enden, wenn sie nicht bezahlt werden.',
          'De prijs in je winkelmand, inclusief btw. Prepaidbundels stoppen als ze niet betaald worden.',
          'Le prix du panier, taxes comprises. Un forfait prépayé non payé s’arrête.',
          'Prisen i kurven, inklusive moms. Taletidspakker stopper, når de ikke betales.',
        ],
      ],
      [
        ['3. Changing your mind', '3. Widerruf', '3. Bedenktijd', '3. Changer d’avis', '3. Fortrydelse'],
        [
          'Within 14 days of your order you can cancel, and pay only for what you’ve used.',
          'Innerhalb von 14 Tagen nach der Bestellung können Sie widerrufen und zahlen nur, was Sie genutzt haben.',
          'Binnen 14 dagen na je bestelling kun je ervan afzien. Je betaalt alleen wat je hebt gebruikt.',
          'Vous pouvez vous rétracter sous 14 jours et ne payez que ce que vous avez utilisé.',
          'Du kan fortryde inden for 14 dage og betaler kun for det, du har brugt.',
        ],
      ],
    ]),
  ]);

/**
 * Just the English text about what is kept depends on the country: with 'GB' it adds the monthly
 * totals for a year, and with another country it stops at three months of usage. The condition
 * picks the first element of the list, so the other four languages keep their places and read the
 * same everywhere. The three months also appear in the help page's answer about credit. "Privacy"
 * stands twice in the title because English and Dutch share the word, and both places must be
 * filled.
 */
const privacy = (about: PageContext) =>
  page(about.say(['Privacy', 'Datenschutz', 'Privacy', 'Confidentialité', 'Privatliv']), [
    article(about, [
      [
        ['What we keep', 'Was wir speichern', 'Wat we bewaren', 'Ce que nous conservons', 'Det gemmer vi'],
        [
          // Only the British usage page has a chart of a whole year.
          about.country === 'GB'
            ? 'Your name and address, what you ordered, your usage for three months, and its monthly totals for a year.'
            : 'Your name and address, what you ordered, and your usage for three months.',
          'Name und Adresse, Ihre Bestellungen und drei Monate lang Ihre Nutzung.',
          'Je naam en adres, wat je hebt besteld en drie maanden je verbruik.',
          'Vos nom et adresse, vos commandes, et trois mois de consommation.',
          'Dit navn og din adresse, hvad du har bestilt, og dit forbrug i tre måneder.',
        ],
      ],
      [
        ['Who sees it', 'Wer es sieht', 'Wie het ziet', 'Qui les voit', 'Hvem kan se det?'],
        [
          'You and our team. We don’t sell it.',
          'Sie und unser Team. Wir verkaufen nichts davon.',
          'Jij en ons team. We verkopen het niet.',
          'Vous et notre équipe. Nous ne les vendons pas.',
          'Dig og vores team. Vi sælger det ikke.',
        ],
      ],
      [
        [
          'What you decide',
          'Was Sie entscheiden',
          'Wat jij beslist',
          'Ce que vous décidez',
          'Det bestemmer du',
        ],
        [
          'In your profile you can switch off the usage history and our news, and delete your account.',
          'Im Profil können Sie Verlauf und Neuigkeiten ausschalten und Ihr Konto löschen.',
          'In je profiel kun je je verbruiksoverzicht en ons nieuws uitzetten en je account verwijderen.',
          'Dans votre profil, désactivez l’historique et nos actualités, ou supprimez votre compte.',
          'I din profil kan du slå oversigten og vores nyheder fra og slette din konto.',
        ],
      ],
    ]),
  ]);

/**
 * The publisher's name and address are repeated inside five sentences, so a move has to be entered
 * five times. The same goes for the two months after which a customer may turn to a mediator.
 */
const legalNotice = (about: PageContext) =>
  page(about.say(['Legal notice', 'Impressum', 'Colofon', 'Mentions légales', 'Juridisk info']), [
    article(about, [
      [
        ['Publisher', 'Herausgeber', 'Uitgever', 'Éditeur', 'Udgiver'],
        [
          'This app is published by Tuvora France SAS, 18 quai des Tisserands, 69002 Lyon.',
          'Diese App wird von der Tuvora France SAS herausgegeben, 18 quai des Tisserands, 69002 Lyon.',
          'Deze app wordt uitgegeven door Tuvora France SAS, 18 quai des Tisserands, 69002 Lyon.',
          'Cette application est éditée par Tuvora France SAS, 18 quai des Tisserands, 69002 Lyon.',
          'Denne app udgives af Tuvora France SAS, 18 quai des Tisserands, 69002 Lyon.',
        ],
      ],
      [
        ['Complaints', 'Beschwerden', 'Klachten', 'Réclamations', 'Klager'],
        [
          'Write to our team first. If we can’t agree within two months, you may turn to a mediator, free of charge.',
          'Schreiben Sie zuerst unserem Team. Einigen wir uns nicht in zwei Monaten, hilft Ihnen kostenlos eine Schlichtungsstelle.',
          'Schrijf eerst naar ons team. Komen we er binnen twee maanden niet uit, dan kun je gratis naar een bemiddelaar.',
          'Écrivez d’abord à notre équipe. Sans accord sous deux mois, vous pouvez saisir gratuitement un médiateur.',
          'Skriv først til vores team. Bliver vi ikke enige inden for to måneder, kan du gratis gå til en mægler.',
        ],
      ],
    ]),
  ]);

/**
 * Typed as the bare page table: Feature leaves pages optional, and NonNullable takes the undefined
 * away. This is not a Feature of its own; the pages are served by way of the spread in helpPages,
 * so one added here needs no change there. Paths come from the first element of the sitemap
 * entries, which must differ, because a repeated key would keep the later builder alone.
 */
export const legalPages: NonNullable<Feature['pages']> = {
  [sitemap.terms[0]]: terms,
  [sitemap.privacy[0]]: privacy,
  [sitemap.legalNotice[0]]: legalNotice,
};
