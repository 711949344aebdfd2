import type { ComponentProps } from 'react';
import { GET_PROGRESS_STEP } from '@/common/constants/contentTypes';
import { Screen } from '@/components/layout/Screen';
import { OrderProgressStep, type ProgressStepContent } from '@/components/order/OrderProgressStep';
import type { ContentPage } from '@/content/useContentPage';

interface JourneyPageProps extends Omit<ComponentProps<typeof Screen>, 'ground'> {
  /** The journey is over: the header offers nothing, not even the way back. */
  isEnd?: boolean;
}

/** The frame of every page on the way to another SIM or number. Its children are white panels. */
export function JourneyPage({ isEnd = false, header, title, ...screen }: JourneyPageProps) {
  return (
    <Screen
      {...screen}
      ground="tinted"
      title={title || null}
      header={{ showActionIcons: !isEnd, showBack: !isEnd, ...header }}
    />
  );
}

interface JourneyStepsProps {
  page: Pick<ContentPage, 'data'>;
  /** Leaves out the steps with this tag. */
  hideForTags?: string;
}

/** Where in its journey a page stands, as its own content tells. */
export function JourneySteps({ page, hideForTags }: JourneyStepsProps) {
  const block: ProgressStepContent | undefined = page.data?.[GET_PROGRESS_STEP];
  return (
    <OrderProgressStep
      aemData={block}
      variant={block?.variant}
      dataArray={block?.pageLinks}
      activeIndex={block?.activeStepIndex}
      hideForTags={hideForTags}
    />
  );
}
