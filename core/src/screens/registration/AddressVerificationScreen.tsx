import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { CodeBlockCard } from '@/components/cards/CodeBlockCard';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { CodeField, InfoCard, Recipient } from './code/parts';
import { useCodeScreen } from './code/useCodeScreen';
import { LimitCard } from './LimitCard';

/** Has the customer prove by a one-time code that their number or e-mail address is theirs: see `codeFlows`. */
export function AddressVerificationScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'AddressVerificationScreen'>) {
  const code = useCodeScreen(navigation, params);
  const { texts, state, isCodeStep, minutesLeft } = code;

  return (
    <Screen
      title={null}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={code.page}
      isBusy={code.isLoading}
    >
      {minutesLeft ? <CodeBlockCard texts={texts.blocked} minutesLeft={minutesLeft} /> : null}
      {minutesLeft === 0 && (
        <>
          <View style={styles.head}>
            <Heading level={1} testID={TEST_IDS.ADDRESSVERIFICATION_LABEL_TITLE}>
              {texts.heading}
            </Heading>
            {texts.subHeading ? (
              <HTMLTextComponent isFlush text={texts.subHeading} navigation={navigation} />
            ) : null}
          </View>
          <FormPanel>
            {isCodeStep && <InfoCard text={texts.info} errorType={state.limitErrorType} />}
            {state.showLimitErr && <LimitCard />}
            {texts.recipient && <Recipient {...texts.recipient} />}
            {isCodeStep && (
              <CodeField
                texts={texts}
                state={state}
                totalDigits={code.totalDigits}
                onChange={code.validateForm}
                onFocus={code.enterField}
                onResend={code.resendVerifyCode}
              />
            )}
            <View style={styles.buttons}>
              <Button
                capitalize
                disabled={!code.canContinue}
                onPress={code.goOn}
                accessibilityID={TEST_IDS.PROFILE_ADDRESS_VERIFY_BUTTON_CONTINUE}
                clickEvent={CLICK_EVENTS.VERIFY_OTAC_SUCCESS_BACK}
              >
                {texts.goOn}
              </Button>
              {texts.close ? (
                <Button
                  outline
                  capitalize
                  onPress={() => moveTo(navigation, 'back')}
                  accessibilityID={TEST_IDS.PROFILE_ADDRESS_VERIFY_BUTTON_CONTINUE}
                  clickEvent={CLICK_EVENTS.VERIFY_OTAC_CLOSE_BACK}
                >
                  {texts.close}
                </Button>
              ) : null}
            </View>
          </FormPanel>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8 },
  buttons: { gap: 12 },
});
