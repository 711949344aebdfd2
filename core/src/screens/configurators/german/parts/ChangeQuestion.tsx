import { useTranslation } from 'react-i18next';
import { escapeHtml } from '@/common/html/build';
import { onPressRenderHtml } from '@/common/html/pressLink';
import { ConfirmationPopUp } from '@/components/purchase/ConfirmationPopUp';
import { getDynamicValues } from '@/content/contentTexts';
import type { Navigation } from '@/navigation/moveTo';
import type { Configurator } from '../useConfigurator';

const fallbacks = {
  heading: 'Bundle change confirmation',
  question: 'Are you sure you want to change your 4GB Plan at 8GB Plan to the begining of the month.',
  consent:
    'I agree to the tariff change and accept the data protection guidlilnes cancellation policy, the Service description for term tariffs and the terms and conditions for term contracts.',
};

/** Asks for the two ticks without which a plan isn't changed. */
export function ChangeQuestion({ model, navigation }: { model: Configurator; navigation: Navigation }) {
  const { t } = useTranslation();
  const { texts, change, selectedSearchedOffer } = model;
  const names = [model.account.currentPlanDetails, selectedSearchedOffer].map((plan) =>
    escapeHtml(plan?.name ?? ''),
  );
  const followLink = (event: unknown, link: string) => {
    onPressRenderHtml(event, link);
    change.closeQuestion();
  };

  return (
    <ConfirmationPopUp
      key={change.question.round}
      showConfirmation={change.question.isOpen}
      navigation={navigation}
      headerText={texts.changePlanHeading || fallbacks.heading}
      discription={getDynamicValues(texts.changePlanSubHeading, names) || fallbacks.question}
      isDescriptionRichText
      confirmPolicy2={texts.changePlanCheckboxBottom || fallbacks.consent}
      confirmContractSummary={texts.changePlanContractSummaryCheckbox || t('contractSummaryText')}
      contractSummaryPdfRootPath={texts.contractSummaryPdfRootPath || t('contractSummaryRootPath')}
      positiveButtonText={texts.changePlanConfirmLabel}
      negativeButtonText={texts.changePlanCancelLabel}
      selectedOffer={selectedSearchedOffer}
      renderersProps={{ a: { onPress: followLink } }}
      onPressConfirm={change.confirm}
      onPressCancel={change.closeQuestion}
    />
  );
}
