import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GET_CONFIRMATION_MESSAGE, GET_TEXT_DATA, SIMSWAP_SIMDETAILS } from '@/common/constants/contentTypes';
import { VariantTypes } from '@/common/enums/content';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { fetchSimReplacementVerifyNewSimRequest } from '@/content/aemMinor';
import { fetchOrderConfirmationContentRequest } from '@/content/aemPurchase';
import { getDynamicValues } from '@/content/contentTexts';
import { useContentPage } from '@/content/useContentPage';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { ActivationJourney, activationId } from './ActivationJourney';
import type { SimSwapBlock } from './swapContent';

/** Puts a replacement that was ordered earlier to use: an introduction, the form, and the confirmation. */
export function ActivateReplacementeSIM({
  request,
  block = {},
  onActivated,
}: {
  request: SimSwapRequest;
  block?: SimSwapBlock;
  onActivated(): void;
}) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [step, setStep] = useState<string>(VariantTypes.Primary);
  const title = block.activationHeading || t('activateYourSim');
  const formPage = useContentPage(fetchSimReplacementVerifyNewSimRequest);
  useEffect(() => {
    dispatch(getFullUserDetailsRequest());
  }, []);

  if (step === VariantTypes.Primary) {
    return (
      <ActivationCard
        title={title}
        description={getDynamicValues(block.activationSubHeading, [request.msisdn])}
        button={{
          text: block.activationButtonLabel || t('continueLabel'),
          onPress: () => setStep(VariantTypes.Secordary),
        }}
      />
    );
  }
  if (step === VariantTypes.Tertiary) return <ActivationSuccess />;
  // A form whose page has failed has the app's own words.
  if (!formPage.data && formPage.status === 'loading') return null;
  return (
    <ActivationJourney
      request={request}
      title={title}
      aemSimSwapSimDetails={formPage.data?.[SIMSWAP_SIMDETAILS]}
      aemSimSwapSimDetailsTextData={formPage.data?.[GET_TEXT_DATA]}
      setProgressSteps={(next) => {
        setStep(next);
        onActivated();
      }}
    />
  );
}

interface ActivationCardProps {
  title?: string;
  description?: string;
  button: { text: string; onPress(): void };
}

const ActivationCard = ({ title, description, button }: ActivationCardProps) => (
  <FormPanel>
    {Boolean(title) && (
      <Heading level={1} tone="highlight" testID={activationId('ACTIVATION_HEADING')}>
        {title}
      </Heading>
    )}
    {Boolean(description) && <Body testID={activationId('ACTIVATION_SUB_HEADING')}>{description}</Body>}
    <Button accessibilityID={activationId('ACTIVATION_CONTINUE')} onPress={button.onPress}>
      {button.text}
    </Button>
  </FormPanel>
);

/** The SIM is active whether or not the page about it comes. */
function ActivationSuccess() {
  const { t } = useTranslation();
  const page = useContentPage(fetchOrderConfirmationContentRequest);
  const texts: { eSimReplacementActivationTitle?: string; eSimReplacementActivationDesc?: string } =
    page.data?.[GET_CONFIRMATION_MESSAGE]?.eSimConfigs ?? {};
  if (page.status === 'loading') return null;
  return (
    <View role="status" style={styles.success}>
      {iconMapping.IconCircleCheckWhiteLarge}
      <HTMLTextComponent
        isFlush
        text={texts.eSimReplacementActivationTitle || t('newSimActive')}
        baseStyle={styles.title}
        reskinTags={refreshedTitle}
      />
      <HTMLTextComponent isFlush text={texts.eSimReplacementActivationDesc} baseStyle={styles.text} />
    </View>
  );
}

const onDark = { color: Theme.monochromeColors.white, textAlign: 'center' } as const;

const refreshedTitle = {
  p: { fontFamily: FontsManager('700', FontFamily.TuvoraSans), fontSize: 20, lineHeight: 26 },
};

const styles = StyleSheet.create({
  success: {
    alignItems: 'center',
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: Theme.primaryColors.darkChambray,
  },
  title: { ...onDark, fontFamily: FONTS.ChiswickBold, fontSize: 20, lineHeight: 26 },
  text: { ...onDark, fontSize: 14 },
});
