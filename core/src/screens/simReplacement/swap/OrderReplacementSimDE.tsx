import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SimType } from '@/common/enums/sims';
import { roboto } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { linksOutside } from '@/components/cards/linksOutside';
import { RadioButtonList } from '@/components/dropdowns/RadioButtonList';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SimSwapErrorPopup } from '../journey/SimSwapErrorPopup';
import { PopUpInfoReplaceSimDE } from './PopUpInfoReplaceSimDE';
import { DeviceWarning, idOf, ReplacementNumberField, ReplacementReasonField } from './replacementFields';
import { useGermanReplacement } from './useGermanReplacement';
import type { ReplacementFormProps } from './useReplacementForm';

/** The order of a new SIM that goes through the checkout. */
export function OrderReplacementSimDE(props: ReplacementFormProps) {
  const { navigation } = props;
  const { t } = useTranslation();
  const { form, simType, setSimType, tick, canContinue, ask, refusal, dialog } = useGermanReplacement(props);
  const { block, deviceWarning } = form;
  return (
    <>
      <FormPanel testID={idOf('CONTAINER')}>
        <View style={styles.group}>
          {Boolean(block.simReplacementHeading) && (
            <Heading level={1} testID={idOf('SIM_REPLACEMENT_HEADING')}>
              {block.simReplacementHeading}
            </Heading>
          )}
          {Boolean(block.simReplacementSubHeading) && (
            <Body testID={idOf('SIM_REPLACEMENT_SUB_HEADING')}>{block.simReplacementSubHeading}</Body>
          )}
        </View>
        <ReplacementNumberField form={form} label={block.simNumberSelectionPlaceholder} />
        <View>
          <HTMLTextComponent
            isFlush
            text={block.simTypeSelectionTitle}
            baseStyle={styles.label}
            navigation={navigation}
          />
          <RadioButtonList data={block.simTypeItems} selectedValue={simType} onSelect={setSimType} />
          {tick && (
            <ConsentRow {...tick} testID={idOf('ESIM_COMPATIBILITY_CHECKBOX') + SimType.eSIM}>
              <HTMLTextComponent isFlush text={block.eSimConfirmationText} navigation={navigation} />
            </ConsentRow>
          )}
        </View>
        <ReplacementReasonField form={form} />
        {deviceWarning && <DeviceWarning texts={deviceWarning} links={linksOutside} />}
        <View style={styles.buttons}>
          <Button
            capitalize
            accessibilityID={idOf('SIM_REPLACEMENT_BUTTON_LABEL')}
            clickEvent={ScreenMap.SimSwapScreen}
            disabled={!canContinue}
            onPress={ask}
          >
            {block.simReplacementButtonLabel || t('continueLabel')}
          </Button>
          <Button
            outline
            capitalize
            accessibilityID={idOf('REGISTER_BUTTON_REGISTER')}
            clickEvent={ScreenMap.SimSwapScreen}
            onPress={() => moveTo(navigation, 'back')}
          >
            {block.manageSim?.text || t('back')}
          </Button>
        </View>
      </FormPanel>
      <SimSwapErrorPopup {...refusal} isEsim={form.number?.isEsim} navigation={navigation} />
      <PopUpInfoReplaceSimDE {...dialog} eSimModalConfigs={block.eSimModalConfigs} />
    </>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  label: { ...roboto('700'), fontSize: 14 },
  buttons: { gap: 12 },
});
