import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { E_SIM_SWAP_FLOW } from '@/common/constants/requestValues';
import { VariantTypes } from '@/common/enums/content';
import { ActivationSimValuesLength, ESimReplacementModalType } from '@/common/enums/sims';
import { useHeldBackKey } from '@/common/hooks/useHeldBackKey';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InputField } from '@/components/inputs/InputField';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import { activateIdleSimReplacementRequest } from '@/state/apiMinor';
import { useSubmit } from '@/state/requests/useSubmit';
import { PopUpInfoReplaceSimDE } from './PopUpInfoReplaceSimDE';
import type { DialogContent } from './swapContent';

export const activationId = (name: keyof typeof TEST_IDS) =>
  `${TEST_IDS.SIM_SWAP_ACTIVATION_JOURNEY}${TEST_IDS[name]}`;

interface SimDetailsBlock {
  pukCodeLabel?: string;
  pukCodePlaceholder?: string;
  pukCodeErrorRequired?: string;
  pukCodeErrorPattern?: string;
  iccidLabel?: string;
  iccidPlaceholder?: string;
  iccidDescription?: string;
  iccidErrorRequired?: string;
  iccidErrorPattern?: string;
  description?: string;
  continueButtonLabel?: string;
  modalErrorMessages?: DialogContent;
}

interface ActivationJourneyProps {
  /** The order whose SIM is activated. */
  request: SimSwapRequest;
  title?: string;
  aemSimSwapSimDetails?: SimDetailsBlock;
  aemSimSwapSimDetailsTextData?: { text?: string };
  setProgressSteps(step: typeof VariantTypes.Tertiary): void;
}

const { NONE } = ESimReplacementModalType;

function lengthError(value: string, length: number, required?: string, pattern?: string) {
  if (!value.trim()) return required;
  return value.trim().length === length ? '' : pattern;
}

/** Asks for the two numbers that came with the new SIM, and activates it. */
export function ActivationJourney(props: ActivationJourneyProps) {
  const { request, title, aemSimSwapSimDetails: texts = {}, aemSimSwapSimDetailsTextData: intro } = props;
  const { t } = useTranslation();
  const [refusal, setRefusal] = useState<string>(NONE);
  const { eagerField, values, isComplete } = useJudgedFields(
    { pukCode: '', iccId: '' },
    {
      pukCode: ({ pukCode }) =>
        lengthError(
          pukCode,
          ActivationSimValuesLength.Eight,
          texts.pukCodeErrorRequired,
          texts.pukCodeErrorPattern,
        ),
      iccId: ({ iccId }) =>
        lengthError(iccId, ActivationSimValuesLength.Ten, texts.iccidErrorRequired, texts.iccidErrorPattern),
    },
  );
  const { submit, isSending } = useSubmit(activateIdleSimReplacementRequest, {
    onSuccess: () => props.setProgressSteps(VariantTypes.Tertiary),
    onFailure: ({ code }) => setRefusal(String(code)),
  });

  useHeldBackKey(isSending);

  const [pukCode, iccId] = [values.pukCode.trim(), values.iccId.trim()];
  const { msisdn, orderId, type: orderType } = request;
  const activate = () =>
    submit({
      msisdn,
      pukCode,
      iccId,
      orderType,
      orderId,
      flow: E_SIM_SWAP_FLOW,
    });

  return (
    <>
      <View style={styles.head}>
        {Boolean(title) && (
          <Heading level={1} tone="highlight" testID={activationId('ACTIVATION_TITLE')}>
            {title}
          </Heading>
        )}
        <HTMLTextComponent isFlush text={intro?.text} />
      </View>
      <FormPanel>
        <InputField
          {...eagerField('pukCode')}
          required
          title={texts.pukCodeLabel || 'PUK'}
          hint={texts.pukCodePlaceholder}
          accessibilityID={activationId('PUK_CODE_LABEL')}
        />
        <InputField
          {...eagerField('iccId')}
          required
          title={texts.iccidLabel || 'ICCID'}
          description={texts.iccidDescription}
          hint={texts.iccidPlaceholder}
          accessibilityID={activationId('ICCID_LABEL')}
        />
        {Boolean(texts.description) && (
          <Body size="small" tone="muted" testID={activationId('SIM_SWAP_SIM_DETAILS_DESCRIPTION')}>
            {texts.description}
          </Body>
        )}
        <Button
          accessibilityID={activationId('SIM_SWAP_SIM_DETAILS_CONFIRM')}
          disabled={!pukCode || !iccId || !isComplete || isSending}
          onPress={activate}
        >
          {texts.continueButtonLabel || t('continueLabel')}
        </Button>
      </FormPanel>
      <PopUpInfoReplaceSimDE
        openDialogType={refusal}
        setOpenDialogType={setRefusal}
        eSimModalConfigs={texts.modalErrorMessages}
        onPressNavigationButton={() => setRefusal(NONE)}
      />
    </>
  );
}

const styles = StyleSheet.create({ head: { gap: 8 } });
