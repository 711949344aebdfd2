import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { formatAmount } from '@/common/format/prices';
import { Button } from '@/components/buttons/Button';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { ConfirmationPopUp } from '@/components/purchase/ConfirmationPopUp';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { ScreenProps } from '@/navigation/moveTo';
import { allowancesOf, type Months, type SimOnlyOffer, useSimOnlyChange } from './simOnly/useSimOnlyChange';
import { ChoiceRow, Price } from './widgets/ChoiceRow';
import { RadioGroup, Section } from './widgets/Section';

const lengths: [Months, string][] = [
  [1, 'Monthly rolling contract'],
  [24, '24 months'],
];

const priceOf = ({ cost }: SimOnlyOffer) => formatAmount((cost ?? 0) / 100);

function textsOf(offer: SimOnlyOffer) {
  const { data, minutes } = allowancesOf(offer);
  return {
    title: data === undefined ? undefined : `${Number(data) / 1024}GB`,
    description: `+ Unlimited National Calls${minutes === undefined ? '' : `\n+ ${minutes} international mins`}`,
  };
}

/** A plain change between SIM-only contracts, in fixed English words. No link leads here yet. */
export function ChangePlanPostpaidScreen(screen: ScreenProps<'ChangePlanPostpaidScreen'>) {
  const change = useSimOnlyChange(screen);
  const { current, months, selected } = change;
  /** `round` counts the openings: each starts without a tick. */
  const [question, setQuestion] = useState({ isOpen: false, round: 0 });
  const closeQuestion = () => setQuestion((asked) => ({ ...asked, isOpen: false }));
  const bundles = `${months} Month${months === 24 ? 's' : ''} Data Bundle`;
  const rowName = (isOn: boolean) =>
    TEST_IDS.CHANGEPLANPOSTPAID + (selected?.name ?? '') + (isOn ? TEST_IDS.ENABLED : TEST_IDS.DISABLED);
  const orderButton = (testID: string) => (
    <Button
      capitalize
      disabled={!selected}
      onPress={() => setQuestion({ isOpen: true, round: question.round + 1 })}
      clickEvent={CLICK_EVENTS.CHANGE_PLAN_POSTPAID_CONFIRMATION_POPUP}
      accessibilityID={testID}
    >
      {screen.route.params?.offerId ? 'SWITCH' : 'ORDER NOW'}
    </Button>
  );

  return (
    <Screen
      title="Postpaid"
      header={{ showActionIcons: true }}
      ground="tinted"
      isBusy={change.isSending}
      isFooterRaised
      footer={
        <View style={styles.line}>
          <Body bold tone="strong" testID={TEST_IDS.CHANGEPLANPOSTPAID_LABEL_COST} style={styles.wide}>
            {selected && `Total: ${priceOf(selected)} / Month`}
          </Body>
          <View style={styles.narrow}>{orderButton(TEST_IDS.CHANGEPLAN_BUTTON_ORDERNOW2)}</View>
        </View>
      }
    >
      {current && (
        <Section title="Current Plan ">
          <FormPanel testID={TEST_IDS.CHANGEPLANPOSTPAID} style={styles.line}>
            <View style={styles.wide}>
              <Body bold tone="strong">
                {current.name}
              </Body>
              <Body size="small">+150 mins + 150 sms</Body>
            </View>
            <Price price={priceOf(current)} />
          </FormPanel>
        </Section>
      )}
      {change.offersLength && (
        <Section title="Duration ">
          <RadioGroup label="Duration">
            {lengths.map(([length, title]) => (
              <ChoiceRow
                key={length}
                role="radio"
                title={title}
                isOn={length === months}
                onPress={() => change.chooseMonths(length)}
                testID={rowName(length === months)}
              />
            ))}
          </RadioGroup>
        </Section>
      )}
      <Section title={bundles}>
        <RadioGroup label={bundles}>
          {change.plans.map((plan) => (
            <ChoiceRow
              key={plan.offerId}
              role="radio"
              {...textsOf(plan)}
              price={<Price price={priceOf(plan)} />}
              isOn={plan === selected}
              onPress={() => change.choosePlan(plan)}
              testID={rowName(plan === selected)}
            />
          ))}
        </RadioGroup>
      </Section>
      {orderButton(TEST_IDS.CHANGEPLAN_BUTTON_ORDERNOW1)}
      <ConfirmationPopUp
        key={question.round}
        showConfirmation={question.isOpen}
        headerText="Bundle change confirmation"
        discription="Are you sure you want to change your 4GB Plan at 8GB Plan to the begining of the month."
        confirmPolicy1="I confirm that I am the contract holder of the plan."
        confirmPolicy2="I agree to the tariff change and accept the data protection guidlilnes cancellation policy, the Service description for term tariffs and the terms and conditions for term contracts."
        onPressCancel={closeQuestion}
        onPressConfirm={() => {
          closeQuestion();
          change.confirm();
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  narrow: { minWidth: '30%' },
});
