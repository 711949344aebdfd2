import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { GET_TUVORA_SIM_CHOICE_CONTENT } from '@/common/constants/contentTypes';
import type { ContentPage } from '@/content/useContentPage';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';
import { ChoiceButtons } from './ChoiceButtons';
import { OrderStep } from './OrderStep';
import { SelectedPlanBanner } from './SelectedPlanBanner';

/** The block of a page that holds a question and its two answers. */
interface QuestionTexts {
  description?: string;
  ctaOneLable?: string;
  /** What opens after the login that the first answer asks for. */
  ctaOneLink?: string;
  ctaTwoLable?: string;
}

interface OrderQuestionProps {
  page: ContentPage;
  /** The app's own words, where the page has none. */
  ownTexts: { question: string; yes: string; no: string };
  /** Without a plan in the cart, the free SIM shows as what is being ordered. */
  orFreeSim?: boolean;
  /** An answer is being acted upon. */
  isBusy?: boolean;
  onYes(link?: string): void;
  onNo(): void;
}

/** A step that asks for the buyer's number. What follows depends on the cart, so the question waits for that. */
export function OrderQuestion({ page, ownTexts, orFreeSim, isBusy, onYes, onNo }: OrderQuestionProps) {
  const { t } = useTranslation();
  const isCartBusy = useSelector(selectIsCartBusy);
  const texts: QuestionTexts = page.data?.[GET_TUVORA_SIM_CHOICE_CONTENT] ?? {};
  return (
    <OrderStep
      title={page.data?.header?.title?.trim() || t('confirmation')}
      page={isCartBusy && !isBusy ? { ...page, status: 'loading' } : page}
      banner={<SelectedPlanBanner blocks={page.data} orFreeSim={orFreeSim} />}
      isBusy={isBusy}
    >
      <ChoiceButtons
        setDefaultPositiveSelected
        titleText={texts.description?.trim() || ownTexts.question}
        positiveButtonText={texts.ctaOneLable?.trim() || ownTexts.yes}
        negativeButtonText={texts.ctaTwoLable?.trim() || ownTexts.no}
        onPositiveButtonPress={() => onYes(texts.ctaOneLink)}
        onNegativeButtonPress={onNo}
      />
    </OrderStep>
  );
}
