import type { ConfigJs } from '@/common/types/configJs';
import type { Dynamic } from '@/common/types/dynamic';
import type { ProgressStepContent } from '@/components/order/progressSteps';
import type { PaymentConfirmationParams } from '../confirmationParams';

/** What the blocks of a success and of a failure share: which design, and the texts of the secondary one. */
export interface DesignBlock {
  variant?: string;
  secondary?: {
    title?: string;
    icon?: string;
    /** "{0}" stands for what was ordered. */
    subTitle?: string;
    subTitleWithFreeSim?: string;
    subTitleWithPlanAndFreeSim?: string;
    inCardUsedErrorMessage?: string;
    /** "{0}" is the order's number. */
    orderIdText?: string;
    backgroundColor?: string;
    titleColor?: string;
    subTitleColor?: string;
    orderedPlanNameColor?: string;
    orderIdTextColor?: string;
  };
  eSimConfigs?: { eSimJourneyTitle?: string; eSimJourneyDesc?: string; eSimReplacementDesc?: string };
}

/** The message of a result page. Each kind of page fills a few of its fields. */
interface MessageBlock extends DesignBlock {
  title?: string;
  /** The order's number follows it. */
  orderIdTitle?: string;
  orderIdSubtitle?: string;
  legalRegistrationSucess?: string;
  planChangeSubtitle?: string;
  errorMessage?: string;
  errorBody?: string;
  errorLegalRegistrationMessage?: string;
  errorLegalRegistrationBody?: string;
  errorAlreadyActivatedMessage?: string;
  errorAlreadyActivatedBody?: string;

  dashboardButtonLabel?: string;
  ctaLinkSuccessCard?: string;
  customerServiceCta?: { label?: string; link?: string; appNavigationLink?: string };
  disableAppBottomTabHighlight?: boolean;
}

/** The card of a page that a link names. */
interface GenericCardBlock {
  title?: string;
  /** HTML. */
  description?: string;
  image?: { src?: string };
  buttons?: { loggedIn?: { label?: string; link?: string } };
}

export interface Banner {
  appSequence?: number | string;
  bannerType?: string;
  showUserType?: string[];
  hideUserType?: string[];
}

interface BannerBlock {
  variant?: string;
  banners?: Banner[];
  hideUserType?: string[];
  rafProps?: Dynamic;
}

/** A page as a result reads it. One that couldn't be had is empty. */
export interface ResultPage {
  title?: string;
  message: MessageBlock;
  steps?: ProgressStepContent;
}

/** The page of the result itself, which brings more than its message. */
export interface MainPage extends ResultPage {
  card: GenericCardBlock;
  /** HTML. */
  warning?: string;
  banners?: BannerBlock;
  referral?: Dynamic;
  /** Whom the page's questions are for. */
  faqAudience?: string[];
}

/** The pages that hold the texts of single results. */
export type SidePage = 'failed' | 'legal' | 'dutchPlanChange' | 'missingDetails' | 'age' | 'repayment';

/** All that the texts of a result follow from. */
export interface ResultFacts extends Record<SidePage, ResultPage> {
  params: PaymentConfirmationParams;
  page: MainPage;
  messages: ConfigJs['paymentMessages'];
  /** The selected number, or "". */
  phone: string;
  /** The name of its plan. */
  currentPlan?: string;
  isSimReplacement: boolean;
}
