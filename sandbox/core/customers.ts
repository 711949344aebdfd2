export type Country = 'GB' | 'DE' | 'NL' | 'FR' | 'DK';
export type Language = 'en' | 'de' | 'nl' | 'fr' | 'da';

export const languageOf: Record<Country, Language> = { GB: 'en', DE: 'de', NL: 'nl', FR: 'fr', DK: 'da' };

export interface PhoneNumber {
  /** With the country's calling code, without "+". */
  msisdn: string;
  nickname?: string;
  billing: 'PREPAID' | 'POSTPAID';
  /** Offer id of its plan, where it isn't the country's usual one. */
  plan?: string;
  /** Offer ids of what it holds beside the plan. */
  addOns?: string[];
  /** Offer id of the plan that waits for the end of this one. */
  nextPlan?: string;
  /** What this number is good for in a test; features read it to choose their answers. */
  traits: Trait[];
}

export type Trait =
  /** Linked or bought today. */
  | 'new'
  | 'unpaid-bill'
  /** The bank took back the money of its last top-up. */
  | 'chargeback'
  | 'not-activated'
  | 'not-registered'
  /** In use for so long that the days to register it are over. */
  | 'overdue'
  | 'no-plan'
  | 'no-credit'
  | 'plan-expired'
  | 'auto-top-up'
  /** Its plan renews in a few days, and in France that can no longer be stopped. */
  | 'renews-soon'
  /** Not used for so long that the SIM is about to be switched off. */
  | 'unused'
  | 'contract-ending'
  /** The contract began five days ago, so it can still be withdrawn from. */
  | 'just-signed'
  /** The customer has renewed the contract. */
  | 'renewed'
  /** Prepaid still, but a contract is on its way. */
  | 'contract-coming'
  /** Another plan can only be queued behind the one that runs. */
  | 'plan-queues'
  /** Still on the network of another provider; waits to be moved. */
  | 'other-network'
  /** The customer has asked for the code that takes it to another provider. */
  | 'leaving'
  | 'esim';

export interface Customer {
  email: string;
  password: string;
  crmId: string;
  country: Country;
  title: string;
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  address: { street: string; houseNumber: string; city: string; postcode: string };
  company?: { companyName: string; kvkNumber: string; vatNumber: string };
  numbers: PhoneNumber[];
  /** Troubles that sign-in meets. */
  signIn?: 'captcha' | 'password-reset-required' | 'blocked';
  biometricsEnrolled?: boolean;
  /** The stored card is out of date. */
  cardExpired?: boolean;
  /** Nothing is stored to pay with. */
  withoutPaymentMethod?: boolean;
  /** Has asked for offers: a contract heads the dashboard, and an advert comes over it. */
  likesOffers?: boolean;
  /** What `npm start` says of this customer. */
  about: string;
}

const number = (msisdn: string, billing: PhoneNumber['billing'], ...traits: Trait[]): PhoneNumber => ({
  msisdn,
  billing,
  traits,
});

/** The password of every customer of the sandbox. */
export const PASSWORD = 'Sandbox1!';

type Seed = Omit<Customer, 'email' | 'password' | 'crmId' | 'title' | 'dateOfBirth'> & Partial<Customer>;

const london = { street: 'Albion Street', houseNumber: '12', city: 'London', postcode: 'SE16 7JQ' };
const berlin = { street: 'Lindenstraße', houseNumber: '8', city: 'Berlin', postcode: '10969' };
const utrecht = { street: 'Oudegracht', houseNumber: '101', city: 'Utrecht', postcode: '3511 AE' };
const lyon = { street: 'Rue Mercière', houseNumber: '24', city: 'Lyon', postcode: '69002' };
const aarhus = { street: 'Vestergade', houseNumber: '5', city: 'Aarhus', postcode: '8000' };

const seeds: Seed[] = [
  {
    about: 'prepaid, two numbers',
    country: 'GB',
    firstName: 'Emma',
    lastName: 'Clarke',
    address: london,
    numbers: [
      {
        ...number('447700900101', 'PREPAID', 'auto-top-up'),
        nickname: 'My phone',
        plan: '110030',
        addOns: ['115300'],
      },
      { ...number('447700900102', 'PREPAID', 'plan-expired'), nickname: 'Tablet', plan: '110030' },
    ],
  },
  {
    about: 'new, no number yet',
    country: 'GB',
    firstName: 'Noah',
    lastName: 'Patel',
    address: london,
    numbers: [],
  },
  {
    about: 'sign-in asks for a captcha, SIM about to expire',
    country: 'GB',
    firstName: 'Grace',
    lastName: 'Hughes',
    address: london,
    numbers: [number('447700900103', 'PREPAID', 'no-plan', 'unused')],
    signIn: 'captcha',
  },
  {
    about: 'contract, two numbers',
    country: 'DE',
    firstName: 'Jonas',
    lastName: 'Weber',
    address: berlin,
    numbers: [
      { ...number('4915510010001', 'POSTPAID'), addOns: ['126000', '126505'] },
      { ...number('4915510010002', 'POSTPAID', 'contract-ending'), nickname: 'Büro' },
    ],
  },
  {
    about: 'prepaid',
    country: 'DE',
    firstName: 'Mia',
    lastName: 'Schäfer',
    address: berlin,
    numbers: [{ ...number('4915510010003', 'PREPAID'), addOns: ['125502'] }],
  },
  {
    about: 'contract with an unpaid bill',
    country: 'DE',
    firstName: 'Lukas',
    lastName: 'Hoffmann',
    address: berlin,
    numbers: [number('4915510010004', 'POSTPAID', 'unpaid-bill')],
  },
  {
    about: 'contract',
    country: 'NL',
    firstName: 'Sanne',
    lastName: 'de Vries',
    address: utrecht,
    numbers: [number('31612345001', 'POSTPAID')],
  },
  {
    about: 'contract with an unpaid bill',
    country: 'NL',
    firstName: 'Daan',
    lastName: 'Bakker',
    address: utrecht,
    numbers: [number('31612345002', 'POSTPAID', 'unpaid-bill')],
  },
  {
    about: 'prepaid, SIM not registered yet',
    country: 'FR',
    firstName: 'Chloé',
    lastName: 'Moreau',
    address: lyon,
    numbers: [number('33639980001', 'PREPAID', 'not-registered')],
  },
  {
    about: 'prepaid',
    country: 'DK',
    firstName: 'Freja',
    lastName: 'Sørensen',
    address: aarhus,
    numbers: [{ ...number('4520123401', 'PREPAID'), addOns: ['155005'] }],
  },
  {
    about: 'has to reset the password',
    country: 'GB',
    firstName: 'Oscar',
    lastName: 'Reid',
    address: london,
    numbers: [number('447700900104', 'PREPAID')],
    signIn: 'password-reset-required',
  },
  {
    about: 'prepaid, with credit to top up',
    country: 'NL',
    title: 'MS',
    firstName: 'Lotte',
    lastName: 'Visser',
    address: utrecht,
    numbers: [number('31612345003', 'PREPAID')],
  },
  {
    about: 'stored card expired',
    country: 'GB',
    firstName: 'Ella',
    lastName: 'Brooks',
    address: london,
    numbers: [{ ...number('447700900105', 'PREPAID'), plan: '110060' }],
    cardExpired: true,
  },
  {
    about: 'number to be moved from another network',
    country: 'GB',
    firstName: 'Amelia',
    lastName: 'Ward',
    address: london,
    numbers: [
      number('447700900106', 'PREPAID', 'other-network'),
      { ...number('447700900107', 'PREPAID', 'esim', 'leaving'), nickname: 'Work', nextPlan: '110060' },
    ],
  },
  {
    about: 'SIM not activated yet',
    country: 'DK',
    firstName: 'Magnus',
    lastName: 'Holm',
    address: aarhus,
    numbers: [number('4520123402', 'PREPAID', 'not-activated')],
  },
  {
    about: 'account blocked',
    country: 'GB',
    firstName: 'Harry',
    lastName: 'Bennett',
    address: london,
    numbers: [number('447700900108', 'PREPAID')],
    signIn: 'blocked',
  },
  {
    about: 'contract about to end, two numbers',
    country: 'NL',
    firstName: 'Bram',
    lastName: 'Jansen',
    address: utrecht,
    numbers: [
      number('31612345004', 'POSTPAID', 'contract-ending'),
      { ...number('31612345005', 'POSTPAID', 'contract-ending', 'renewed'), nickname: 'Werk' },
    ],
  },
  {
    about: 'two contracts, one renewed, one with an unpaid bill',
    country: 'DE',
    firstName: 'Emil',
    lastName: 'Krüger',
    address: berlin,
    numbers: [
      number('4915510010005', 'POSTPAID', 'renewed'),
      { ...number('4915510010006', 'POSTPAID', 'unpaid-bill'), nickname: 'Oma' },
    ],
  },
  {
    about: 'prepaid, contract on its way, no payment method',
    country: 'NL',
    firstName: 'Fleur',
    lastName: 'Smit',
    address: utrecht,
    numbers: [number('31612345006', 'PREPAID', 'contract-coming')],
    withoutPaymentMethod: true,
  },
  {
    about: 'prepaid',
    country: 'FR',
    firstName: 'Louis',
    lastName: 'Garnier',
    address: lyon,
    numbers: [{ ...number('33639980002', 'PREPAID'), addOns: ['145120'] }],
  },
  {
    about: 'prepaid, is offered a contract and shown an advert, next plan can only be queued',
    country: 'DE',
    firstName: 'Paul',
    lastName: 'Neumann',
    address: berlin,
    numbers: [number('4915510010007', 'PREPAID', 'plan-queues')],
    likesOffers: true,
  },
  {
    about: 'prepaid, the days to register the SIM are over',
    country: 'FR',
    firstName: 'Hugo',
    lastName: 'Lefèvre',
    address: lyon,
    numbers: [number('33639980003', 'PREPAID', 'overdue', 'not-registered')],
  },
  {
    about: 'new, prepaid, no payment method',
    country: 'DK',
    firstName: 'Ida',
    lastName: 'Lund',
    address: aarhus,
    numbers: [number('4520123403', 'PREPAID', 'new')],
    withoutPaymentMethod: true,
  },
  {
    about: 'prepaid, without a bundle',
    country: 'NL',
    firstName: 'Tess',
    lastName: 'Mulder',
    address: utrecht,
    numbers: [number('31612345007', 'PREPAID', 'no-plan')],
  },
  {
    about: 'prepaid, too close to the renewal to stop it',
    country: 'FR',
    firstName: 'Manon',
    lastName: 'Petit',
    address: lyon,
    numbers: [number('33639980004', 'PREPAID', 'renews-soon')],
  },
  {
    about: 'contract with a plan of an early version',
    country: 'NL',
    title: 'MR',
    firstName: 'Joris',
    lastName: 'Smit',
    address: utrecht,
    numbers: [{ ...number('31612345020', 'POSTPAID'), plan: '133005' }],
  },
  {
    about: 'prepaid, the bank took a payment back',
    country: 'DE',
    firstName: 'Nele',
    lastName: 'Brandt',
    address: berlin,
    numbers: [number('4915510010018', 'PREPAID', 'chargeback')],
  },
  {
    about: 'monthly contract, five days old',
    country: 'DE',
    firstName: 'Finn',
    lastName: 'Albrecht',
    address: berlin,
    numbers: [{ ...number('4915510010031', 'POSTPAID', 'just-signed'), plan: '121025' }],
  },
  {
    about: 'prepaid, two numbers, one not activated yet',
    country: 'FR',
    firstName: 'Camille',
    lastName: 'Roux',
    address: lyon,
    numbers: [
      number('33639980041', 'PREPAID'),
      { ...number('33639980042', 'PREPAID', 'not-activated'), nickname: 'Tablette' },
    ],
  },
  {
    about: 'contract of a business',
    country: 'NL',
    title: 'MS',
    firstName: 'Noor',
    lastName: 'van Dijk',
    address: utrecht,
    company: { companyName: 'Van Dijk Fietsen B.V.', kvkNumber: '30123456', vatNumber: 'NL001234567B01' },
    numbers: [number('31612345051', 'POSTPAID')],
  },
  {
    about: 'prepaid, renews soon, no payment method',
    country: 'GB',
    firstName: 'Jack',
    lastName: 'Walsh',
    address: london,
    numbers: [number('447700900161', 'PREPAID', 'renews-soon')],
    withoutPaymentMethod: true,
  },
  {
    about: 'new, no number yet',
    country: 'DE',
    firstName: 'Greta',
    lastName: 'Vogel',
    address: berlin,
    numbers: [],
    withoutPaymentMethod: true,
  },
  {
    about: 'prepaid, the address lacks its house number',
    country: 'DE',
    firstName: 'Henrik',
    lastName: 'Lange',
    address: { ...berlin, houseNumber: '' },
    numbers: [number('4915510010071', 'PREPAID')],
  },
  {
    about: 'prepaid, too young for a contract',
    country: 'DE',
    firstName: 'Jule',
    lastName: 'Winter',
    dateOfBirth: `${new Date().getFullYear() - 17}-06-15`,
    address: berlin,
    numbers: [number('4915510010072', 'PREPAID')],
  },
  {
    about: 'prepaid, neither plan nor credit',
    country: 'GB',
    firstName: 'Isla',
    lastName: 'Hale',
    address: london,
    numbers: [number('447700900171', 'PREPAID', 'no-plan', 'no-credit')],
  },
  {
    about: 'prepaid, five numbers: the account is full',
    country: 'GB',
    firstName: 'Olivia',
    lastName: 'Turner',
    address: london,
    numbers: ['Me', 'Sam', 'Ruby', 'Tablet', 'Car'].map((nickname, index) => ({
      ...number(`44770090018${index + 1}`, 'PREPAID'),
      nickname,
    })),
  },
  {
    about: 'two prepaid numbers and a contract',
    country: 'DE',
    firstName: 'Clara',
    lastName: 'Vogt',
    address: berlin,
    numbers: [
      number('4915510010081', 'PREPAID'),
      { ...number('4915510010082', 'PREPAID'), nickname: 'Tablet' },
      { ...number('4915510010083', 'POSTPAID'), nickname: 'Büro' },
    ],
  },
  {
    about: 'two prepaid numbers and a contract',
    country: 'NL',
    firstName: 'Thijs',
    lastName: 'Bos',
    address: utrecht,
    numbers: [
      number('31612345081', 'PREPAID'),
      { ...number('31612345082', 'PREPAID'), nickname: 'Tablet' },
      { ...number('31612345083', 'POSTPAID'), nickname: 'Werk' },
    ],
  },
];

const plain = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .replace(/^$/, 'x')
    .toLowerCase();

export const seedCustomers = (): Customer[] =>
  seeds.map((seed, index) => ({
    email: `${plain(seed.firstName)}@tuvora.example`,
    password: PASSWORD,
    crmId: `crm-${101 + index}`,
    title: index % 2 ? 'MR' : 'MS',
    dateOfBirth: `19${80 + (index % 20)}-04-1${index % 10}`,
    ...structuredClone(seed),
  }));
