import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { InfoBox } from '@/components/cards/InfoBox';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { COLORS } from '@/theme/palette';
import { usePaymentCard } from '../methods/paymentCardStyles';
import { SampleScreen } from './SampleScreen';

const PLACEHOLDER = Array(6)
  .fill(
    'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et ' +
      'dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip.',
  )
  .join('\n\n');

export function AddPayPal() {
  const [showsTerms, setShowsTerms] = useState(false);
  return (
    <SampleScreen title="Add PayPal" isStep={false}>
      <PayPalRedirectionMessageCard onPressTermsHyperLink={() => setShowsTerms(true)} />
      {showsTerms && <TermsAndCondition onHideCallback={() => setShowsTerms(false)} />}
    </SampleScreen>
  );
}

interface MessageCardProps {
  onPressTermsHyperLink(): void;
  onPressContinue?(): void;
  onPressCancel?(): void;
  onCheckChanged?(isAgreed: boolean): void;
  style?: StyleProp<ViewStyle>;
}

function PayPalRedirectionMessageCard({ style, ...on }: MessageCardProps) {
  const [isAgreed, setAgreed] = useState(true);
  return (
    <View style={[usePaymentCard(), { gap: 16 }, style]}>
      <Heading level={2} testID={TEST_IDS.PAYPALREDIRECTION_LABEL_TITLE}>
        PayPal Details
      </Heading>
      <InfoBox textStyle={{ color: COLORS.tuvoraFuschiaDark }}>
        You will be redirected to PayPal page. Kingly agree to the terms and conditions below and click
        continue
      </InfoBox>
      <TVCheckBox
        isHtml
        defaultChecked
        accessibilityID={`${TEST_IDS.PAYPAL_REDIRECTION_CHECK}${isAgreed}`}
        onCheckChanged={(isChecked) => {
          setAgreed(isChecked);
          on.onCheckChanged?.(isChecked);
        }}
      >
        <Body size="small" testID={TEST_IDS.PAYPALREDIRECTION_LABEL_AGREEDTOPAYMENT}>
          Agreed to payment method{' '}
          <Body
            size="small"
            tone="link"
            role="link"
            testID={TEST_IDS.PAYPALREDIRECTION_LABEL_TERMSCONDITIONS}
            onPress={on.onPressTermsHyperLink}
          >
            {'Terms and \ncondition'}
          </Body>
        </Body>
      </TVCheckBox>
      <Button accessibilityID={TEST_IDS.PAYPALREDIRECTION_BUTTON_CONTINUE} onPress={on.onPressContinue}>
        CONTINUE
      </Button>
      <Button outline accessibilityID={TEST_IDS.PAYPALREDIRECTION_BUTTON_CANCEL} onPress={on.onPressCancel}>
        CANCEL
      </Button>
    </View>
  );
}

interface TermsAndConditionProps {
  titleText?: string;
  descriptionText?: string;
  /** It has gone. */
  onHideCallback(): void;
}

function TermsAndCondition({ titleText, descriptionText, onHideCallback }: TermsAndConditionProps) {
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  return (
    <Sheet
      title={titleText || 'Terms and conditions'}
      titleTestID={TEST_IDS.TERMSCOND_LABEL_TITLE}
      closeTestID={`${TEST_IDS.TERMSCOND_LABEL_TITLE}-${TEST_IDS.ICON_CLOSE_BLACK_MEDIUM}`}
      isVisible={isVisible}
      onClose={close}
      onDismiss={onHideCallback}
      buttons={
        <Button
          outline
          accessibilityID={TEST_IDS.TERMSCONDITIONS_BUTTON_CLOSE}
          clickEvent={CLICK_EVENTS.TERMS_CONDITIONS_CLOSE}
          onPress={close}
        >
          CLOSE
        </Button>
      }
    >
      <Body size="small" testID={TEST_IDS.TERMSCOND_LABEL_DESC}>
        {descriptionText || PLACEHOLDER}
      </Body>
    </Sheet>
  );
}
