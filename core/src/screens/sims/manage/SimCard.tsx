import { StyleSheet, View } from 'react-native';
import { NL } from '@/common/constants/countries';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { SVGComponent } from '@/components/icons/signs';
import { MemoryCardSvg } from '@/components/icons/things';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { FormPanel } from '@/components/layout/FormPanel';
import { nationalNumber, useSimCountry } from '@/components/sims/simFacts';
import { simLooks } from '@/components/sims/simStyles';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { useConfigJs } from '@/content/configJs';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { getContentSim } from './manageSimContent';
import { PukLine, type PukLineProps } from './PukLine';

interface HeaderProps extends Pick<PukLineProps, 'item' | 'aemContent'> {
  isBlocked: boolean;
  /** A nickname is shown to tell numbers apart. */
  isOneOfSeveral: boolean;
}

interface SimCardProps extends HeaderProps, PukLineProps {
  isSecondaryVariant: boolean;
  /** Without it the number can't be removed. */
  onPressDelink?(): void;
  onPressReplace(): void;
  onCollapse(): void;
}

/** One number, which opens to what can be done with its SIM. */
export function SimCard(props: SimCardProps) {
  const { item, aemContent, pukDetails, onPressDelink } = props;
  const { country } = useSimCountry();
  const replaceLabel = getContentSim(aemContent, item).text;
  return (
    <FormPanel style={styles.card}>
      <AccordianComponent
        noSeparator
        arrows={!props.isSecondaryVariant}
        activeOpacity={0.6}
        expended={pukDetails?.pukMsisdn === item.simNumber}
        onPressData={(isOpen) => !isOpen && props.onCollapse()}
        renderHeader={() => <CardHeader {...props} />}
        headerContainer={styles.header}
        bodyStyle={styles.body}
      >
        {item.hasPlan && (
          <Body size="small" testID={TEST_IDS.CARDH_LABEL_ACTIVEMONTH}>
            {aemContent.activeMonthPlanLabel || 'This number have active monthly plan'}
          </Body>
        )}
        {onPressDelink && (
          <Button
            accessibilityID={TEST_IDS.MANAGESIM_BUTTON_DELINKSIM}
            clickEvent={country === NL ? CLICK_EVENTS.DELINK_CONFIRM_POPUP : undefined}
            onPress={onPressDelink}
          >
            {aemContent.delinkLabel || 'DELINK SIM'}
          </Button>
        )}
        {replaceLabel ? (
          <Button
            outline
            accessibilityID={TEST_IDS.MANAGESIM_BUTTON_REPLACE_SIM}
            onPress={props.onPressReplace}
          >
            {replaceLabel}
          </Button>
        ) : null}
        <PukLine {...props} />
      </AccordianComponent>
    </FormPanel>
  );
}

function CardHeader({ item, aemContent, isBlocked, isOneOfSeveral }: HeaderProps) {
  const { country } = useSimCountry();
  const hasNicknames = useConfigJs((config) => Boolean(config.isNickName));
  const blockedLabel = isBlocked ? aemContent.simCardBlock?.blockedLabel : undefined;
  const prefix = hasNicknames ? '' : `${blockedLabel || 'SIM :'} `;
  const nickname = hasNicknames && isOneOfSeveral && item.nickname;
  const size = hasNicknames ? 'small' : 'normal';
  return (
    <View style={styles.title} testID={TEST_IDS.MANAGESIM_EXPAND + item.simNumber}>
      {isBlocked ? (
        <View accessible role="img" aria-label={blockedLabel}>
          <SVGComponent />
        </View>
      ) : (
        <SimIcon path={aemContent[item.isEsim ? 'esim' : 'sim']?.icon} size={hasNicknames ? 20 : 24} />
      )}
      <Body bold size={size} tone="strong" testID={TEST_IDS.CARDH_LABEL_SIM} style={styles.number}>
        {prefix + nationalNumber(item.simNumber, country)}
        {nickname ? <Body size={size}>{`   ${nickname}`}</Body> : null}
      </Body>
    </View>
  );
}

function SimIcon({ path, size }: { path?: string; size: number }) {
  const color = useReskinStyle()(ReskinTypes.color, simLooks.highlight);
  if (path) return <ImageSvgUri iconUri={path} svgStyle={styles.icon} imageStyle={styles.icon} />;
  return <MemoryCardSvg width={size} height={size} color={color} />;
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: { gap: 12, paddingVertical: 18, paddingLeft: 16, paddingRight: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  number: { flexShrink: 1 },
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
});
