import { JourneyPages } from '@/common/constants/contentPaths';
import { getFinalPath } from '@/common/links/contentAddress';

export interface ProgressStepLink {
  label?: string;
  /** The path of the step's page. */
  link?: string;
  /** The tags for which the step is left out. */
  hideFor?: string[];
  /** In the pill of the secondary drawing. */
  stepNumberText?: string;
}

type StepState = 'completed' | 'active' | 'inactive';

/** The block by which a page says where in its journey it stands. */
export interface ProgressStepContent {
  pageLinks?: ProgressStepLink[];
  /** Counted from 0, among the steps that show. */
  activeStepIndex?: number;
  variant?: string;
  designConfigs?: Partial<Record<`${StepState}Step${'Ellipse' | 'Number'}Color`, string>>;
}

export interface ProgressStep extends ProgressStepLink {
  /** Counted from 1. */
  number: number;
  state: StepState;
}

/** The steps that apply to this customer. The personal details are never a step of their own in the app. */
export function shownSteps(
  links: readonly ProgressStepLink[],
  activeIndex: number,
  hideForTags: string | readonly string[] = [],
): ProgressStep[] {
  const personalDetails = getFinalPath(JourneyPages.PERSONAL_DETAILS);
  const isHidden = ({ link, hideFor = [] }: ProgressStepLink) =>
    link === personalDetails || hideFor.some((tag) => tag && hideForTags.includes(tag));
  const stateAt = (index: number): StepState => {
    if (index === activeIndex) return 'active';
    return index < activeIndex ? 'completed' : 'inactive';
  };
  return links
    .filter((link) => !isHidden(link))
    .map((link, index) => ({ ...link, number: index + 1, state: stateAt(index) }));
}
