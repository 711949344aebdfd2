import { TEST_IDS } from '@/components/testIds';
import { RadioGroup, Section } from '@/screens/configurators/widgets/Section';
import { type DurationOption, lengthsToChoose } from '../choices';
import type { PostpaidBlock } from '../configuratorContent';
import type { Account } from '../useAccount';
import type { MoreDetails } from '../useMoreDetails';
import { ChoiceCard } from './ChoiceCard';

interface LengthSectionProps {
  texts: PostpaidBlock;
  account: Pick<Account, 'currentOfferId' | 'currentPlanDetails'>;
  details: MoreDetails;
  options: DurationOption[];
  chosenDuration: number;
  chooseDuration(months: number): void;
}

/** For how long the contract is to run, where that is a question. */
export function LengthSection({ texts, account, details, options, ...length }: LengthSectionProps) {
  const lengths = lengthsToChoose(
    options,
    Boolean(account.currentOfferId),
    account.currentPlanDetails?.duration,
  );
  if (!lengths) return null;
  return (
    <Section
      title={texts.durationLabel}
      subText={texts.extraboltOnDescriptionLabel}
      link={{
        label: texts.moreDetailsLabel,
        testID: TEST_IDS.CONTRACT_BUTTON_MOREINFO,
        onPress: () => details.explain(texts.contractPeriodPopupHeading, texts.contractPeriodPopupInfo),
      }}
    >
      <RadioGroup label={texts.durationLabel}>
        {lengths.map(({ duration, title = '', description }) => (
          <ChoiceCard
            key={duration}
            isOn={duration === length.chosenDuration}
            onPress={() => length.chooseDuration(duration)}
            testID={TEST_IDS.CONTRACT_RADIOBUTTON_DURATION + title}
            title={title}
            description={description}
          />
        ))}
      </RadioGroup>
    </Section>
  );
}
