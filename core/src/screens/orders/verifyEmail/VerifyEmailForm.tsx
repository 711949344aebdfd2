import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InputStatusType } from '@/common/enums/display';
import { getMaskedEmailAddress } from '@/common/format/texts';
import { testIDForContainer } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { iconMapping } from '@/components/icons/iconMapping';
import { getIconByInputStatus } from '@/components/icons/inputStatusIcon';
import { InputField } from '@/components/inputs/InputField';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useEmailCode } from './useEmailCode';

interface VerifyEmailFormProps {
  navigation: Navigation;
  defaultEmailString?: string;
  verificationCodeTextChange?(code: string): void;
  showSuccessMessage(isShown: boolean): void;
  onPressContinue(): void;
  style?: StyleProp<ViewStyle>;
}

const tick = (isShown: boolean) => (isShown ? getIconByInputStatus(InputStatusType.SUCCESS) : undefined);

/** Takes the code that was sent to an e-mail address. Its button waits until the gateway has accepted it. */
export function VerifyEmailForm({
  navigation,
  defaultEmailString: email = '',
  style,
  ...host
}: VerifyEmailFormProps) {
  const [code, setCode] = useState('');
  const { stage, secondsLeft, check, resend } = useEmailCode(email, () => host.showSuccessMessage(true));
  const isVerified = stage === 'verified';

  return (
    <FormPanel style={style}>
      {!isVerified && <CodeWasSent email={email} />}
      <View>
        <InputField
          accessibilityID={TEST_IDS.VERIFYEMAIL_TEXTINPUT_EMAIL}
          title="Email Address"
          value={email}
          hint={email}
          maxLength={100}
          editable={false}
          renderRightIcon={tick(isVerified)}
          onChangeText={() => {}}
        />
        {!isVerified && (
          <TextLink
            accessibilityID={TEST_IDS.VERIFYEMAIL_TEXTBUTTON_EDIT}
            onPress={() => moveTo(navigation, 'back')}
            style={styles.link}
          >
            Edit Email Address
          </TextLink>
        )}
      </View>
      <InputField
        accessibilityID={TEST_IDS.VERIFYEMAIL_TEXTINPUT_VERIFICATIONCODE}
        title="Verification Code"
        hint="Enter verification code"
        value={code}
        isOneTimeCode
        dontShowSucceessStyle={stage === 'entering'}
        editable={stage === 'entering'}
        renderRightIcon={tick(stage !== 'entering')}
        onChangeText={(text) => {
          setCode(text);
          host.verificationCodeTextChange?.(text);
        }}
        onEndEditing={() => check(code)}
      />
      {!isVerified && <ResendLine secondsLeft={secondsLeft} onPress={resend} />}
      <Button
        accessibilityID={TEST_IDS.VERIFYEMAIL_BUTTON_CONTINUE}
        clickEvent={ScreenMap.PaymentConfirmationScreen}
        disabled={!isVerified}
        onPress={host.onPressContinue}
      >
        CONTINUE
      </Button>
    </FormPanel>
  );
}

function CodeWasSent({ email }: { email: string }) {
  return (
    <>
      <View style={styles.heading}>
        <View {...testIDForContainer(`${TEST_IDS.VERIFYEMAIL_LABEL_HEADING}-${TEST_IDS.ICON_EMAIL_PINK}`)}>
          {iconMapping.iconEmailPink}
        </View>
        <Heading level={2} testID={TEST_IDS.VERIFYEMAIL_LABEL_HEADING} style={styles.title}>
          {'Verify your Email address '}
        </Heading>
      </View>
      <ClosableMessageCard
        showClose={false}
        messageText={`Enter the code sent to ${getMaskedEmailAddress(email)}`}
      />
    </>
  );
}

function ResendLine({ secondsLeft, onPress }: { secondsLeft: number; onPress(): void }) {
  const isWaiting = secondsLeft > 0;
  return (
    <Touchable disabled={isWaiting} onPress={onPress} style={styles.link}>
      <Body size="small" tone={isWaiting ? 'muted' : 'link'} testID={TEST_IDS.VERIFYEMAIL_LABEL_RESENDCODE}>
        {'Resend verification code '}
        {isWaiting && (
          <Body size="small" tone="muted" testID={TEST_IDS.VERIFYEMAIL_LABEL_CODETIMER}>
            {`in 00:${String(secondsLeft).padStart(2, '0')}`}
          </Body>
        )}
      </Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  link: { alignSelf: 'flex-start' },
});
