import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WarningIconSvg } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

const { red, lightYellow, lightSaffron, darkSaffron } = Theme.secondaryColors;
const { red0, grey3, white, lightDesaturatedBlue } = Theme.monochromeColors;

const tints = {
  plain: {
    ground: { color: SemanticColors.containerBg, old: white },
    line: { color: SemanticColors.borderStrong, old: grey3 },
  },
  highlight: {
    ground: { color: SemanticColors.bgHighlight, old: lightDesaturatedBlue },
    line: { color: SemanticColors.borderSelected, old: Theme.primaryColors.tuvoraChambray },
  },
  warning: {
    ground: { color: SemanticColors.bgWarningSubtle, old: lightYellow },
    line: { color: SemanticColors.borderWarning, old: lightSaffron },
  },
  error: {
    ground: { color: SemanticColors.bgErrorSubtle, old: red0 },
    line: { color: SemanticColors.borderErrorStrong, old: red },
  },
};

/** The colours of a box by what it means, in either look. */
export function useTint(tone: keyof typeof tints) {
  const reskin = useReskinStyle();
  const { ground, line } = tints[tone];
  return { backgroundColor: reskin(ReskinTypes.color, ground), borderColor: reskin(ReskinTypes.color, line) };
}

interface NoticeProps {
  tone: 'warning' | 'error';
  /** Stands beside the sign. */
  text?: string;
  /** A picture of the content, in place of the warning sign. */
  icon?: string;
  textTestID?: string;
  children?: ReactNode;
}

/** A tinted box in a panel: what is wrong, or what to mind. */
export function Notice({ tone, text, icon, textTestID, children }: NoticeProps) {
  const { backgroundColor, borderColor } = useTint(tone);
  const isError = tone === 'error';
  return (
    <View style={[styles.box, { backgroundColor, borderColor: isError ? backgroundColor : borderColor }]}>
      {Boolean(text) && (
        <View role={isError ? 'alert' : undefined} style={styles.line}>
          {icon ? (
            <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} />
          ) : (
            <WarningIconSvg width={22} height={22} color={isError ? red : darkSaffron} />
          )}
          <Body testID={textTestID} size="small" bold={!isError} tone="strong" style={styles.text}>
            {text}
          </Body>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 24, height: 24 },
  text: { flex: 1 },
});
