import type { MixedStyleRecord } from '@native-html/render';
import type { ReactElement } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { customRenderHTMLStyle } from '@/common/html/rendererSettings';
import { Touchable } from '@/components/buttons/Touchable';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { InfoIconSVG } from '@/components/icons/signs';
import { Alert, type AlertProps } from '@/components/kit/Alert';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { type SemanticColor, SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useTheme } from '@/theme/ThemeProvider';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { linksOutside } from './linksOutside';
import { htmlText, refreshedText, styles } from './outlineInfoStyles';

interface OutlineInfoProps {
  text?: string;
  /** Makes the text one that can be pressed. */
  onCancelRequestClick?(): void;
  htmlDescription?: string;
  /** HTML about a plan that waits. The name of the plan takes the place of what is underlined. */
  queuePlanDisclaimer?: string;
  queuedPlanName?: string;
  /** Called by a press on the notice about the plan. */
  onLinkClicked?(): void;

  icon?: ReactElement;
  hideIcon?: boolean;
  /** Of the app's own icon in the classic look. */
  strokeColor?: string;
  /** In the refreshed look. */
  borderColor?: SemanticColor;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Ends the names for tests. */
  accessibilityID?: string;

  /** Shows an alert in place of the box, where the content has chosen the refreshed look. */
  showBrfAlert?: boolean;
  brfAlertVariant?: AlertProps['variant'];
  brfAlertTitle?: string;
  brfAlertCtas?: AlertProps['ctas'];
}

const tags = {
  p: { ...htmlText, marginVertical: 0, marginRight: 5 },
  a: { fontSize: htmlText.fontSize },
} satisfies MixedStyleRecord;

const nameUnderlined = (notice: string, name = '') =>
  notice.replace(/(<u\b[^>]*>)[\s\S]*?(?=<\/u>)/gi, (_, tag) => tag + name.replaceAll('<', '&lt;'));

/** A note in a frame, beside a plan, a payment method or a form. */
export function OutlineInfo({
  text,
  onCancelRequestClick,
  htmlDescription,
  queuePlanDisclaimer,
  queuedPlanName,
  onLinkClicked,
  icon,
  hideIcon,
  strokeColor = Theme.secondaryColors.saffron,
  borderColor = SemanticColors.bgBrand,
  style,
  textStyle,
  accessibilityID = '',
  showBrfAlert,
  brfAlertVariant,
  brfAlertTitle,
  brfAlertCtas,
}: OutlineInfoProps) {
  const reskin = useReskinStyle();
  const isAlertAllowed = useConfigJs((config) => config.applicationConfigs?.isReskinEnabled);
  const { description: runningText } = useTheme().components.alert;
  const testID = TEST_IDS.OUTLINE_INFO + accessibilityID;

  if (showBrfAlert && isAlertAllowed) {
    return (
      <Alert
        title={brfAlertTitle || text}
        description={brfAlertTitle ? text : undefined}
        titleStyle={brfAlertTitle ? undefined : runningText}
        variant={brfAlertVariant}
        icon={icon}
        ctas={brfAlertCtas}
        accessibilityID={testID}
      />
    );
  }

  const iconColor = reskin(ReskinTypes.color, { color: SemanticColors.bgBrand, old: strokeColor });
  const html = { baseStyle: htmlText, tagsStyles: tags, reskinTags: tags, isFlush: true } as const;
  return (
    <View
      style={[
        queuePlanDisclaimer || htmlDescription ? styles.flushBox : styles.box,
        style,
        reskin(ReskinTypes.border, { color: borderColor }),
      ]}
    >
      {!hideIcon && (icon || <InfoIconSVG width={20} height={20} stroke={iconColor} />)}
      {text ? (
        <Text
          testID={testID}
          role={onCancelRequestClick && 'button'}
          onPress={onCancelRequestClick}
          style={[styles.text, textStyle, reskin(ReskinTypes.font, refreshedText)]}
        >
          {text}
        </Text>
      ) : null}
      {htmlDescription ? (
        <View style={styles.column}>
          <AppHtmlRenderer {...html} source={{ html: htmlDescription }} renderersProps={linksOutside} />
        </View>
      ) : null}
      {queuePlanDisclaimer ? (
        <Touchable role="link" testID={testID} onPress={onLinkClicked} style={styles.column}>
          <AppHtmlRenderer
            {...html}
            source={{ html: nameUnderlined(queuePlanDisclaimer, queuedPlanName) }}
            customHTMLElementModels={customRenderHTMLStyle}
          />
        </Touchable>
      ) : null}
    </View>
  );
}
