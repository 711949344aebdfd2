import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { dayjs } from '@/common/dates/dayjs';
import { ContractInfo } from '@/common/enums/journeys';
import { followLink } from '@/common/slots';
import type { Texts } from '@/common/types/texts';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowLink } from '@/components/cards/ArrowLink';
import { CardText } from '@/components/cards/CardText';
import { cardStyles, textLooks } from '@/components/cards/cardStyles';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { ContractEndingSVG } from '@/components/icons/things';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useContractEnd } from './useContractEnd';

/** What the content says of contracts of one length. */
interface ContractMessages {
  duration?: number | null;
  contractTerminationDateMessage?: string;
  contractTerminationStaticMessage?: string;
}

/** The contract block of a page. The screen that asks for a code has texts in it, too. */
export interface ContractInfoBlock
  extends Texts<
    'title' | 'dateFormat' | 'buttonText' | 'buttonLink' | 'appNavigationLink' | 'cancelContractLabel'
  > {
  contractInfoMessages?: ContractMessages[];
}

export interface ContractInfoCardProps {
  /** The selected number. */
  msisdn?: string;
  navigation: Navigation;
  aemContent?: ContractInfoBlock;
  /** Whether the card is open. Its screen remembers that, to close it with a change of number. */
  showTab: boolean;
  setShowTab(isOpen: boolean): void;
  /** A one-time code of this card's journey was verified: the card asks for the end date again. */
  contractInfoOTPVerified?: boolean;
  /** Months that the contract was taken for. */
  contractDurationInfo?: number | null;
  /** The card waits for an answer, or no longer. */
  showLoading(isLoading: boolean): void;
  showCancelButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says when a contract of this length can end; without a date, what holds for all of them. */
function endingText(
  content: ContractInfoBlock | undefined,
  months: number | null | undefined,
  endingDate?: string | null,
): string {
  const messages = content?.contractInfoMessages?.find(
    ({ duration }) => (duration ?? null) === (months ?? null),
  );
  if (!endingDate) return messages?.contractTerminationStaticMessage ?? '';
  const date = dayjs.utc(endingDate).format(content?.dateFormat || ContractInfo.dateFormat);
  return getDynamicValues(messages?.contractTerminationDateMessage, [date]);
}

/** Tells when a contract can end, once the customer asks for it. */
export function ContractInfoCard(props: ContractInfoCardProps) {
  const { aemContent, showTab, setShowTab, contractDurationInfo, containerStyle } = props;
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { ask, answer } = useContractEnd(props);
  const title = aemContent?.title || t('contractInfo');

  const toggle = () => {
    const logs = LogsManager.getInstance();
    if (showTab) {
      setShowTab(false);
      logs.logFormCollapsed(title);
    } else {
      logs.logFormExpand(title);
      // It opens with the answer.
      ask();
    }
  };
  const Arrow = showTab ? UpArrowSvg : DownArrowSvg;
  return (
    <View style={[cardStyles.card, containerStyle]}>
      <Touchable aria-label={title} aria-expanded={showTab} onPress={toggle} style={styles.header}>
        <ContractEndingSVG color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })} />
        <CardText look="title" testID={TEST_IDS.CONTRACTINFO_TITLE} style={styles.title}>
          {title}
        </CardText>
        <View testID={showTab ? TEST_IDS.CONTRACTINFO_EXPANDED_ICON : TEST_IDS.CONTRACTINFO_COLLAPSED_ICON}>
          <Arrow color="#000" />
        </View>
      </Touchable>
      {showTab && (
        <Details
          {...props}
          text={answer && endingText(aemContent, contractDurationInfo, answer.endingDate)}
        />
      )}
    </View>
  );
}

function Details({
  text,
  msisdn,
  aemContent,
  navigation,
  showCancelButton,
}: ContractInfoCardProps & { text?: string }) {
  const { buttonText, buttonLink, appNavigationLink, cancelContractLabel } = aemContent ?? {};
  const openContract = () => {
    if (appNavigationLink) followLink(buttonLink, { navigation, appNavigationLink });
  };
  return (
    <>
      {text ? (
        <HTMLTextComponent isFlush text={text} navigation={navigation} baseStyle={textLooks.text.classic} />
      ) : null}
      {text && buttonText && buttonLink ? (
        <Button
          outline
          onPress={openContract}
          clickEvent={appNavigationLink}
          accessibilityID={TEST_IDS.CONTRACTINFO_BUTTON}
        >
          {buttonText}
        </Button>
      ) : null}
      {showCancelButton && cancelContractLabel ? (
        <View style={styles.cancel}>
          <ArrowLink
            label={cancelContractLabel}
            onPress={() => moveTo(navigation, 'navigate', ScreenMap.CancelContractScreen, { msisdn })}
            testID={TEST_IDS.CONTRACT_INFO_CANCEL_CONTRACT}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs, in a card that keeps its height.
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginVertical: -10 },
  title: { flex: 1 },
  cancel: { alignItems: 'center', paddingVertical: 4 },
});
