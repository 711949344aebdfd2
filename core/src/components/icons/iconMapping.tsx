/*
 * Builds, once as the module loads, a table that maps names to finished React elements, so a
 * lookup costs no drawing and every user of a name gets the same size and colour. It starts from
 * the icons of `inputIcons` and adds its own, mostly through `icon`, with `logo`, `choice` and the
 * constants above the table covering the rest. Values have different shapes: most are elements,
 * `iconX` and `iconCheck` are functions to be called with a size and colour, and those made by
 * `choice` are objects with `icon` and `text`. Colours and scaled sizes are read at load, so later
 * changes do not reach the table.
 */
import type { ReactElement } from 'react';
import { Image } from 'react-native';
import Svg, { G } from 'react-native-svg';
import { scale, smallDevieHorizontalScale } from '@/common/screen/scale';
import {
  HomePicture,
  NoHistoryPicture,
  ServiceUnavailablePicture,
} from '@/components/illustrations/pictures';
import { COLORS, Theme } from '@/theme/palette';
import { brandBlue as brand } from './brandShapes';
import { type GlyphName, glyphs } from './glyphs';
import { drawGlyph } from './Icon';
import { icon, inputIcons } from './inputIcons';
import { WordMark } from './logo';
import { makeIcon } from './makeIcon';
import {
  AmexSvg,
  ApplePaySvg,
  BancontactMark,
  CarteBancaireSvg,
  CreditCardSvg,
  DankortSvg,
  GiroPaySvg,
  GooglePayMark,
  IdealSvg,
  KlarnaPaynowSvg,
  MaestroSvg,
  MCSvg,
  PayPalMark,
  PhonePeMark,
  SepaMark,
  SofortSvg,
  VisaDankortMark,
  VisaSvg,
} from './payments';

/**
 * Passes on the two components themselves, for callers that need a size of their own. The table
 * holds them only as elements already fixed at 33 by 33, inside the `icon` of `Klarna` and
 * `Sofort`, each next to its label.
 */
export { KlarnaPaynowSvg, SofortSvg };

/**
 * `navy` is also joined with two more hex digits for `IconOutOfBundleUsage`, so it has to stay a
 * colour of the form #RRGGBB: the CC at the end is an alpha of 204 out of 255, or 80 percent. A
 * named colour or an rgb() string would make that text no colour at all. `blue` is separate from
 * `brand`, which comes from the shapes of the brand and colours the wordmarks in blue and the
 * entries with reskin in their names.
 */
const { tuvoraBlue: blue, darkBlue, darkChambray: navy, tuvoraChambray: chambray } = Theme.primaryColors;
/**
 * These accents are shared by entries with unrelated meanings: `green` colours ticks as well as
 * review stars, and `red` colours `MemoryCardRed` as well as `iconGmail`. A new value here
 * therefore changes them together. `iconTriangleErrorYellow` does not follow `yellow`, as it takes
 * its colour from `COLORS`.
 */
const { fuschia: pink, red, green, yellow } = Theme.secondaryColors;
/**
 * The greys have separate jobs: `rim` draws the edge of controls that are off and the empty stars,
 * while `pale` is only the ground inside `RadioOff`. `black` is what `sized` falls back to when a
 * caller leaves the colour out; a null colour is passed on as it is. Sizes there fall back
 * differently, through `||`, so a height of 0 also becomes `scale(16)`.
 */
const { black, white, grey1: grey, grey2: lightGrey, grey3: rim, grey4: pale } = Theme.monochromeColors;

/** Parts of the grid, for icons without air around them. */
const flat = { viewBox: '1.5 4.5 21 15' };
/**
 * A window 16 wide and 20 high cut from the grid of 24, for upright drawings: it leaves out 4
 * units at each side and 2 above and below. Sizes used with it should keep near 4 to 5.
 * `LockIcon`, 8 wide and 10 high, fits exactly at 0.5 per unit; `QuickTopUpBlue`, 38 wide and 54
 * high, could have 2.375 across and 2.7 down, so the smaller counts and some height stays empty.
 */
const slim = { viewBox: '4 2 16 20' };
/**
 * For chevrons that point up or down, which need little height. At 20 wide and 11 high, a unit
 * gets the smaller of 20/18 and 11/10, so 1.1. With the whole grid of 24 it would get only 11/24,
 * about 0.46, and the arrow would look less than half as large.
 */
const wide = { viewBox: '3 7 18 10' };

/**
 * Takes height before width, as `icon` does, so the numbers in the table read the same way
 * throughout. `head` and `strokeWidth` left out arrive as undefined, which lets the defaults
 * further down apply: `lime` for the head and 7 for the line. The head grows with the line, as its
 * radius is 0.62 of the width: 4.34 at 7, and 4.71 at the 7.6 that two of the small marks use.
 */
const logo = (color: string, height: number, width: number, head?: string, strokeWidth?: number) => (
  <WordMark color={color} height={height} width={width} head={head} strokeWidth={strokeWidth} />
);

/**
 * One size for the radio buttons that are on and off, so that a row does not shift when its choice
 * changes. It is worked out once, at load. `RadioOff` has to name it twice, because its ground
 * goes in the argument after the width. `RadioOnFuschia` keeps a plain 24 and does not follow it.
 */
const radio = smallDevieHorizontalScale(24);

/** A SIM of the app on its way: two drawings side by side. */
const travelSim = (
  <Svg width={scale(74)} height={scale(37)} viewBox="0 0 48 24" fill="none">
    {drawGlyph(glyphs.esim, { color: blue, strokeWidth: 1.4 })}
    <G transform="translate(24 0)">{drawGlyph(glyphs.plane, { color: pink, strokeWidth: 1.4 })}</G>
  </Svg>
);

/**
 * The order matters, since SVG paints later shapes over earlier ones: the whole star in `rim`
 * comes first and the green half covers its part of it. Swapped, the grey would hide the green.
 * The half is given its `solid` path as its line too, so its outline follows the half shape
 * instead of the line that `starHalf` brings. Both use a stroke of 1.6, which keeps their edges
 * level.
 */
const halfStar = (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    {drawGlyph(glyphs.starFull, { color: rim, strokeWidth: 1.6 })}
    {drawGlyph(
      { solid: glyphs.starHalf.solid, line: glyphs.starHalf.solid },
      { color: green, strokeWidth: 1.6 },
    )}
  </Svg>
);

/** A choice of payment: its mark and its label, where the content gives none. */
const choice = (text: string, drawn: ReactElement) => ({ icon: drawn, text });

/** A drawing whose size and colour its caller may give. */
const sized =
  (name: GlyphName) =>
  ({ height, width, color = black }: { height?: number; width?: number; color?: string }) =>
    icon(name, color, height || scale(16), width || scale(16));

/**
 * The named icons, drawn once and shared: height, then width where it differs. A name says where an icon came
 * from, not where it may be used.
 */
export const iconMapping = {
  ...inputIcons,
  // Arrows
  RightIcon: icon('chevronRight', navy, 15),
  rightIconPink: icon('chevronRight', pink, 14),
  navRightPink: icon('chevronRight', pink, 14),
  navRightLinkReskin: icon('chevronRight', brand, 14),
  NavRightGreen: icon('chevronRight', green, 24),
  SelectRight: icon('chevronRight', grey, 20),
  Right: icon('chevronRight', grey, 13),
  iconNavYellow: icon('arrowRight', yellow, 17),
  iconNavNavyBlue: icon('arrowRight', navy, 20),
  reskinBlueArrow: icon('arrowRight', brand, 24),
  RowRightArrowPinkIcon: icon('arrowRight', pink, 18),
  RightIconWhite: icon('arrowRight', white, 8, 13, flat),
  LeftIconWhite: icon('arrowLeft', white, 8, 13, flat),
  RightIconFuschia: icon('arrowRight', pink, 10, 17, flat),
  upArrow: icon('chevronUp', black, 11, 20, wide),
  downArrow: icon('chevronDown', blue, 11, 20, wide),
  NavBackIcon: icon('arrowLeft', white, 24, 25),
  ExpandIcon: icon('plus', pink, 17),
  CollapseIcon: icon('minus', pink, 17),
  quickToolExpand: icon('plus', white, 24),

  // Signs
  iconX: sized('cross'),
  iconCheck: sized('check'),
  iconCloseBlackMedium: icon('cross', black, 24),
  iconCloseBlack: icon('cross', black, 20),
  iconCloseWhite: icon('cross', white, 15),
  iconCrossGray: icon('cross', grey, 24),
  iconCheckGreen: icon('check', green, 14),
  iconSuccessCheckWhite: icon('checkRing', white, 24),
  SuccessWhite: icon('checkRing', white, 30),
  SuccessTick: icon('checkDisc', green, 30),
  SuccessPink: icon('checkDisc', pink, 30),
  SelectCheck: icon('check', green, 20),
  IconCircleCheckBlue: icon('checkDisc', blue, 15),
  IconCircleCheckGrey: icon('checkDisc', lightGrey, 15),
  IconCircleCheckWhite: icon('checkRing', white, 12),
  IconCircleCheckWhiteLarge: icon('checkRing', white, 42),
  iconCircleBlueCheckPink: (
    <Svg width={scale(18)} height={scale(18)} viewBox="0 0 24 24" fill="none">
      {drawGlyph(glyphs.radioOff, { color: chambray, ground: 'none', strokeWidth: 1.8 })}
      {drawGlyph({ line: glyphs.checkDisc.cut }, { color: pink, strokeWidth: 1.8 })}
    </Svg>
  ),
  infoIconBlue: icon('info', blue, 20),
  infoBlueIcon: icon('info', darkBlue, 15),
  infoLightBlueIcon: icon('infoDisc', blue, 15),
  infoLightBlueIconx2: icon('infoDisc', blue, 20),
  infoDashboardPink: icon('info', pink, 15),
  iconTriangleErrorWhite: icon('warning', white, 18),
  iconTriangleErrorBlack: icon('warning', black, 18),
  iconTriangleErrorYellow: icon('warning', COLORS.tuvoraWarningYellow, 18),

  // Choices
  RadioOn: icon('radioOn', blue, radio),
  ReskinRadioOn: icon('radioOn', brand, radio),
  RadioOnFuschia: icon('radioOn', pink, 24),
  RadioOff: icon('radioOff', rim, radio, radio, { ground: pale }),
  CheckBoxBlue: icon('boxOn', blue, 24),
  UncheckBoxDefault: icon('boxOff', rim, 24),

  // Controls
  InputSearchIcon: icon('search', navy, 14),
  InputSearchIconGraySmall: icon('search', grey, 12),
  FilterIcon: icon('sliders', navy, 17, 20, { viewBox: '2 3 20 18' }),
  LockIcon: icon('lock', grey, 10, 8, slim),
  SettingIcon: icon('gear', navy, 24),
  MoreOption: icon('moreUpright', grey, 25),
  iconMoreOptionBlack: icon('moreUpright', black, 25),
  addIconPink: icon('plus', pink, 25),
  Delete: icon('bin', grey, 13, 13, { viewBox: '2 2 20 20' }),
  IconDownload: icon('download', white, 20),
  downloadButton: icon('download', pink, 24),
  IconShare: icon('share', white, 20),
  contentPaperEditPink: icon('editSheet', pink, 16),
  EditEmailIcon: icon('pencil', pink, 16),
  iconEditBlack: icon('pencil', black, 16),
  iconEditPink: icon('pencil', pink, 16),
  iconRedirect: icon('redirect', blue, 72, 53, { viewBox: '5.5 1 17 22' }),

  // Tabs and menus
  navRoVeriri: icon('house', grey, 24),
  navActivePlans: icon('plans', grey, 24),
  navUsage: icon('usage', grey, 24),
  navMore: icon('more', grey, 24),
  navHelp: icon('question', grey, 24),
  shop: icon('bag', navy, 24),
  help: icon('question', navy, 24),
  notification: icon('bell', navy, 24),
  myAccount: icon('person', navy, 24),
  topUp: icon('phonePlus', navy, 24),
  iconBill: icon('bill', navy, 24),
  IconChat_small_black: icon('chat', black, 24),
  IconHelp_center_pink: icon('lifebuoy', pink, 24),
  IconHelp_store_locator_pink: icon('pin', pink, 24),
  IconHelp_rates_pink: icon('tag', pink, 24),
  IconHelp_change_country_pink: icon('globe', pink, 24),
  IconHelp_get_student_discount_pink: icon('graduate', pink, 24),
  IconHelp_reseller_pink: icon('store', pink, 24),
  IconHelp_contact_us_pink: icon('headset', pink, 24),

  // Numbers and their use
  MemoryCard: icon('sim', grey, 15, 15, { viewBox: '2 2 20 20' }),
  MemoryCardRed: icon('sim', red, 24),
  MemoryCardBlue: icon('sim', blue, radio),
  esimIcon: icon('esim', navy, 24),
  attachSim: icon('sim', chambray, 40),
  tuvoraTraveleSimIcon: travelSim,
  DelinkIcon: icon('unlink', pink, 24),
  DynamicDelinkIcon: makeIcon({
    width: 24,
    height: 24,
    inputs: { color: pink },
    draw: glyphs.unlink,
  }),
  DeviceIcon: icon('phone', navy, 24),
  VerifyMobileIcon: icon('phoneCheck', blue, 48, 40, slim),
  minsIcon: icon('call', chambray, 20),
  dataIcon: icon('data', chambray, 20),
  smsIcon: icon('message', chambray, 20),
  internationalIcon: icon('globe', chambray, 20),
  roamingIcon: icon('plane', chambray, 20),
  roamingLightIcon: icon('plane', rim, 20),
  extrasIcon: <Image source={require('@/assets/icons/extras_icon.png')} style={{ width: 20, height: 20 }} />,
  IconUsageCalls: icon('call', blue, 48),
  IconUsageSms: icon('message', blue, 48),
  IconUsageData: icon('data', blue, 48),
  DataIconCircle: icon('dataRing', blue, 25),
  IconOutOfBundleUsage: icon('beyond', `${navy}CC`, 20),
  iconBarChart: icon('bars', navy, 20, 17, { viewBox: '3 2 18 20' }),
  LocalFilter: icon('pin', navy, 24),
  InternationalFilter: icon('globe', navy, 24),
  RoamingFilter: icon('plane', navy, 24),
  NoHistoryIcon: <NoHistoryPicture height={188} width={193} />,

  // Money
  TopupIcon: icon('phonePlus', blue, 37),
  QuickTopUpBlue: icon('lightning', blue, 54, 38, slim),
  AutoTopUp: icon('autoTopUp', blue, 54, 38, { viewBox: '2 2 20 20' }),
  poundIcon: icon('pound', blue, 37),
  moneyCreditIcon: icon('banknote', chambray, 20),
  promoIcon: icon('percent', pink, 28),
  iconNextBillCalender: icon('calendarDay', chambray, 20),
  CalendarIcon: icon('calendar', navy, 24),

  // People and places
  WelcomeIcon: icon('hello', blue, 42),
  CongratulationsIcon: icon('trophy', blue, 48, 40, { viewBox: '3 1 18 22' }),
  SmilyIcon: icon('smile', navy, 24),
  iconEmailPink: icon('envelope', pink, 24, 30, { viewBox: '1 4 22 16' }),
  iconGmail: icon('envelope', red, 35),
  iconFacebook: icon('people', darkBlue, 35),
  AddressFoundIconPink: icon('pinPerson', pink, 35),
  NoAddressFoundIconRed: icon('pinQuestion', red, 35),
  IconServerConnectivityError: icon('cloudOff', blue, 45, 52),
  ServiceUnavailableIcon: <ServiceUnavailablePicture height={201} width={320} />,
  HomeBanner: <HomePicture height={300} width={390} />,

  // Stars of reviews
  StartIcon: icon('star', chambray, 22),
  starIconFilled: icon('starFull', yellow, 20),
  starIconTrustPilotFilled: icon('starFull', green, 24),
  starIconTrustPilotOutline: icon('star', green, 24),
  starIconTrustPilotHalf: icon('starHalf', green, 24),
  trustpilot_stars_icon: icon('starFull', green, 24),
  trustpilot_stars_icon_grey: icon('starFull', rim, 24),
  trustpilot_stars_icon_half: halfStar,
  trustLogo: icon('reviews', green, 24),

  // The brand's name
  iconBlueTuvoraSmall: logo(brand, 14, 73, brand, 7.6),
  iconBlueTuvoraPrimary: logo(brand, 14, 73),
  iconBlueTuvoraPrimaryLarge: logo(brand, 40, 200),
  iconWhiteTuvoraSmall: logo(white, 14, 73),
  iconWhiteTuvoraSmallNew: logo(white, 14, 73, white, 7.6),
  iconWhiteTuvoraLarge: logo(white, 25, 125),
  iconSplashLogo: logo(white, 30, 135),

  // Ways to pay, by the codes that the back end has for them
  visa: <VisaSvg height={30} width={30} />,
  mc: <MCSvg height={28} width={28} />,
  masterCard: <MCSvg height={28} width={28} />,
  mccorporatecredit: <MCSvg height={30} width={30} />,
  maestro: <MaestroSvg height={28} width={28} />,
  amex: <AmexSvg height={30} width={30} />,
  dankort: <DankortSvg height={30} width={30} />,
  visadankort: <VisaDankortMark height={30} width={30} />,
  cartebancaire: <CarteBancaireSvg height={30} width={30} />,
  bcmc: <BancontactMark height={30} width={30} />,
  ideal: <IdealSvg height={33} width={33} />,
  paypal: <PayPalMark height={40} width={70} />,
  directEbanking: <SepaMark height={28} width={28} />,

  PayPal: choice('Pay with Paypal', <PayPalMark height={40} width={40} />),
  SEPA: choice('Pay with SEPA', <SepaMark height={40} width={40} />),
  ApplePay: choice('Pay with Apple Pay', <ApplePaySvg height={55} width={55} />),
  GooglePay: choice('Pay with Google Pay', <GooglePayMark height={33} width={33} />),
  Card: choice('Pay with Card', <CreditCardSvg height={30} width={30} />),
  PhonePe: choice('PhonePe', <PhonePeMark height={20} width={40} />),
  PaypalAlphabet: choice('PaypalAlphabet', <PayPalMark height={20} width={30} />),
  Giropay: choice('Giropay', <GiroPaySvg height={30} width={30} />),
  AmericanExpress: choice('AmericanExpress', <AmexSvg height={30} width={30} />),
  Visaa: choice('Visaa', <VisaSvg height={28} width={28} />),
  Klarna: choice('Klarna', <KlarnaPaynowSvg height={33} width={33} />),
  SEPAA: choice('Pay with SEPA', <SepaMark height={30} width={30} />),
  Sofort: choice('Add SEPA Direct via Sofort', <SofortSvg height={33} width={33} />),
  ApplePayA: choice('Pay with Apple Pay', <ApplePaySvg height={30} width={30} />),
  GooglePayA: choice('Pay with Google Pay', <GooglePayMark height={20} width={20} />),
  CardsA: choice('Pay with Card', <CreditCardSvg height={20} width={20} />),
  UnlimitedUsage: choice('Unlimited usage', icon('infinity', green, 7, 16, { viewBox: '1 7 22 10' })),
};
