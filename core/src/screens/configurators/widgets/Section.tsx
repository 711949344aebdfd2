import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { removeHtmlTags } from '@/common/html/clean';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { InfoFillIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface SectionProps {
  title?: string;
  /** Shown without its HTML. */
  subText?: string;
  /** Puts an info button behind the title. */
  onInfo?(): void;
  infoTestID?: string;
  /** At the end of the title's line. */
  link?: { label?: string; onPress(): void; testID: string };
  titleTestID?: string;
  subTextTestID?: string;
  /** Nothing in it can be chosen. */
  isLocked?: boolean;
  children?: ReactNode;
}

/** One question of the configurator, above its answers. */
export function Section({
  title,
  subText,
  onInfo,
  infoTestID,
  link,
  isLocked,
  children,
  ...ids
}: SectionProps) {
  const { t } = useTranslation();
  const fill = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.iconHighlight,
    old: Theme.primaryColors.tuvoraBlue,
  });
  return (
    <View style={styles.section}>
      {title ? (
        <View style={styles.head}>
          <View style={styles.line}>
            <Heading
              level={2}
              testID={ids.titleTestID}
              tone={isLocked ? 'muted' : 'highlight'}
              style={styles.title}
            >
              {title}
            </Heading>
            {onInfo && !isLocked && (
              <Touchable
                aria-label={`${t('moreInformation')}: ${title}`}
                testID={TEST_IDS.PRODUCTINFO_ICON + (infoTestID ?? title)}
                onPress={onInfo}
              >
                <InfoFillIconSVG width={18} height={18} fill={fill} />
              </Touchable>
            )}
            {link?.label ? (
              <TextLink
                label={`${link.label}: ${title}`}
                accessibilityID={link.testID}
                clickEvent={ScreenMap.OrderDetailScreen}
                onPress={link.onPress}
                style={styles.link}
              >
                {link.label}
              </TextLink>
            ) : null}
          </View>
          {subText ? (
            <Body testID={ids.subTextTestID} tone={isLocked ? 'muted' : 'plain'}>
              {removeHtmlTags(subText)}
            </Body>
          ) : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

export const RadioGroup = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={label} style={styles.section}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  head: { gap: 2, marginTop: 4, marginBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  link: { marginLeft: 'auto', minHeight: 0, maxWidth: '55%' },
});
