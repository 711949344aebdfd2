import { useTranslation } from 'react-i18next';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { OutlineInfoLinkAIcon } from '@/components/cards/OutlineInfoLinkAIcon';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { RadioGroup, Section } from '@/screens/configurators/widgets/Section';
import { getFormattedAmount } from '@/screens/shop/prices/offerPriceUtils';
import type { Configurator } from '../useConfigurator';
import { ChoiceCard } from './ChoiceCard';
import { MonthlyPrice } from './MonthlyPrice';
import { ShowMoreButton } from './ShowMoreButton';

const titleID = TEST_IDS.POST_PAID_SCREEN_DE + TEST_IDS.TEXT_CHOOSE_NEW_PLAN_TITTLE;

/** How much data the contract is to have. */
export function VolumeSection({ model }: { model: Configurator }) {
  const { t } = useTranslation();
  const { texts, choices } = model;
  const minutes = texts.dataVolumeRadioLabel || APP_CONSTANTS.fallbackDEIntlMins;
  const perMonth = texts.monthDurationLabel || APP_CONSTANTS.fallbackDEPerMonthLabel;

  return (
    <Section
      title={texts.dataVolumeLabel}
      titleTestID={titleID}
      subText={texts.dataVolumeDescriptionLabel}
      subTextTestID={titleID + TEST_IDS.TEXT_NEW_PLAN_DESCRIPTION}
      link={{
        label: texts.moreDetailsLabel,
        testID: titleID + TEST_IDS.CONTRACT_BUTTON_MOREINFO,
        onPress: () => model.details.explain(texts.dataVolumePopupHeading, texts.dataVolumePopupInfo),
      }}
    >
      {choices.length === 0 ? (
        <OutlineInfoLinkAIcon text={t('noBundleToChoose')} />
      ) : (
        <RadioGroup label={texts.dataVolumeLabel}>
          {choices.map((choice) => {
            const { offerId, data, intlMins = 0, offer } = choice;
            const testID = TEST_IDS.POST_PAID_SCREEN_DE + offerId;
            return (
              <ChoiceCard
                key={offerId}
                isOn={offer === model.selectedSearchedOffer}
                onPress={() => model.chooseVolume(choice)}
                testID={testID + TEST_IDS.CONTRACT_RADIOBUTTON_DATAPACK}
                title={`${data}GB`}
                note={offerId === model.account.currentOfferId ? texts.currentPlanLabel : undefined}
                description={getDynamicValues(minutes, [intlMins], ['internationalMins'])}
                price={
                  <MonthlyPrice price={getFormattedAmount(offer.cost)} label={perMonth} testID={testID} />
                }
              />
            );
          })}
        </RadioGroup>
      )}
      {model.canExpand && (
        <ShowMoreButton
          {...texts.expandButton}
          isOpen={model.isListExpanded}
          onShowMoreStatusChange={model.setListExpanded}
        />
      )}
    </Section>
  );
}
