import { Text, View } from 'react-native';
import type { Dynamic } from '@/common/types/dynamic';
import { InfoIconSVG } from '@/components/icons/signs';
import { HL } from '@/components/images/HL';
import { getDynamicValues } from '@/content/contentTexts';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from '../usageStyles';

const { tuvoraBlue } = Theme.primaryColors;

/** How many months the recent usage covers. */
export const RECENT_MONTHS = '3';

interface UsageHeadingProps {
  /** The usage block of the page. */
  aemContent?: Dynamic;
  /** Stands among the headings of the dashboard. */
  isDashboard: boolean;
  /** The chart has a heading already. */
  isBesideChart: boolean;
  /** The customer has switched the history off. */
  isOff: boolean;
  hasLine: boolean;
}

export function UsageHeading({ aemContent, isDashboard, isBesideChart, isOff, hasLine }: UsageHeadingProps) {
  const reskin = useReskinStyle();
  const { title, description, settings } = aemContent ?? {};
  return (
    <>
      {!isBesideChart && (
        <View style={styles.heading}>
          <Text
            role="heading"
            style={[
              styles.title,
              isDashboard && styles.dashboardTitle,
              reskin(ReskinTypes.font, looks.title),
            ]}
          >
            {title}
          </Text>
          {description ? (
            <Text style={[styles.description, reskin(ReskinTypes.font, looks.body)]}>
              {getDynamicValues(description, [RECENT_MONTHS])}
            </Text>
          ) : null}
        </View>
      )}
      {isOff && <UsageOffNotice text={settings?.alert?.text} />}
      {hasLine && !isBesideChart && <HL style={styles.divider} />}
    </>
  );
}

/** Says that the customer has switched the history off. */
export function UsageOffNotice({ text }: { text?: string }) {
  const reskin = useReskinStyle();
  return (
    <View
      style={[
        styles.info,
        reskin(ReskinTypes.bg, looks.card),
        reskin(ReskinTypes.border, { color: SemanticColors.borderHighlight }),
      ]}
    >
      <InfoIconSVG
        width={20}
        height={20}
        stroke={reskin(ReskinTypes.color, { color: looks.tabLine.color, old: tuvoraBlue })}
      />
      <Text style={[styles.infoText, reskin(ReskinTypes.font, looks.body)]}>{text}</Text>
    </View>
  );
}
