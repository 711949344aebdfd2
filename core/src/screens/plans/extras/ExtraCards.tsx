import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_RENEWABLE_ADDONS } from '@/common/constants/contentTypes';
import { dayjs } from '@/common/dates/dayjs';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { removeHtmlTags } from '@/common/html/clean';
import { useScreenWidth } from '@/common/screen/scale';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { CardText } from '@/components/cards/CardText';
import { cardStyles, PAGE_MARGIN } from '@/components/cards/cardStyles';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { COLORS } from '@/theme/palette';
import { isRunning, type ShownExtra } from './shownExtras';

interface ExtraCardsProps {
  extras: ShownExtra[];
  /** Asks whether to switch it on or off. */
  onChange(extra: ShownExtra): void;
}

/** The extras that a contract has, side by side. */
export function ExtraCards({ extras, onChange }: ExtraCardsProps) {
  const width = useScreenWidth() - 3 * PAGE_MARGIN;
  const texts: Dynamic = useSelector(
    ({ aemOffers }: RootState) => aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_RENEWABLE_ADDONS],
  );
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={width + GAP}
      contentContainerStyle={styles.cards}
    >
      {extras.filter(isRunning).map((extra, index) => (
        <ExtraCard
          key={`${extra.offerId} ${index}`}
          extra={extra}
          texts={texts}
          width={width}
          onChange={onChange}
        />
      ))}
    </ScrollView>
  );
}

interface ExtraCardProps extends Pick<ExtraCardsProps, 'onChange'> {
  extra: ShownExtra;
  texts: Dynamic;
  width: number;
}

function ExtraCard({ extra, texts, width, onChange }: ExtraCardProps) {
  const { name, endDate } = extra;
  const isOn = extra.statusId === EExtraBoltonsStatusId.ACTIVE;
  const end = endDate ? dayjs(endDate) : undefined;
  const lastDay = end?.format('D MMM');
  return (
    <View style={[cardStyles.card, styles.card, { width }]}>
      <View style={cardStyles.column}>
        <CardText look="title">{removeHtmlTags(name)}</CardText>
        {lastDay && (
          <CardText look="quiet" testID={TEST_IDS.EXTRABOLTON_LABEL_VALIDITY}>
            {getDynamicValues(texts?.addOnValidityLabel, [lastDay])}
          </CardText>
        )}
      </View>
      <View style={cardStyles.line} />
      <View style={cardStyles.row}>
        <View style={cardStyles.column}>
          <CardText look="strong" testID={TEST_IDS.EXTRABOLTON_LABEL_AUTORENEW}>
            {texts?.autoRenewLabel}
          </CardText>
          {end && (
            <CardText look="quiet" testID={TEST_IDS.EXTRABOLTON_LABEL_AUTORENEWDESC}>
              {getDynamicValues(texts?.autoRenewDescription, [end.diff(dayjs(), 'day'), lastDay])}
            </CardText>
          )}
        </View>
        <TVToggleSwitch
          overrideToggleFlag
          size={10}
          switchColor={COLORS.tuvoraWhite}
          label={[texts?.autoRenewLabel, removeHtmlTags(name)].filter(Boolean).join(': ')}
          defaultOn={isOn}
          onChangeState={() => onChange(extra)}
          accessibilityID={TEST_IDS.EXTRA_BOLTON + name + (isOn ? TEST_IDS.ENABLED : TEST_IDS.DISABLED)}
        />
      </View>
    </View>
  );
}

const GAP = 12;

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: PAGE_MARGIN },
  card: { justifyContent: 'space-between', marginHorizontal: 0 },
});
