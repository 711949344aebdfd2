import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLater } from '@/common/hooks/timers';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { removeHeaderFooterFromWebURL } from '@/common/links/linkParameters';
import { toContentUrl } from '@/common/links/url';
import { isAndroid } from '@/common/screen/platform';
import { useScreenWidth } from '@/common/screen/scale';
import { testIDForTouchables } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { CrossCircleSvg, InfoIconSVG } from '@/components/icons/signs';
import { CloseControl } from '@/components/popups/CloseControl';
import { WebViewModal } from '@/components/popups/WebViewModal';
import { useCustomer } from '@/state/user/useCustomer';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { TooltipBubble } from './TooltipBubble';

export interface CustomTooltipProps {
  tooltipText?: string | null;
  /** What opens the bubble; an icon may follow it. */
  tooltipClickComp?: ReactNode;
  /** The address of a picture. */
  tooltipIcon?: string;
  showDefaultInfoIcon?: boolean;
  defaultIconColor?: string;
  /** Opens and closes the bubble whenever it changes. */
  defaultTooltip?: boolean;
  showCrossIcon?: boolean;
  crossButtonColor?: string;
  /** Puts text and cross to the two ends. */
  crossIconAdjustmentWhenShow?: boolean;
  onPressClose?(): void;
  /** Android darkens the screen for a moment when this tooltip is first drawn. */
  fmvnoFlow?: boolean;
  maxWidthTooltipProp?: number;
  removeMaxWidth?: boolean;
  /** Presses are up to `tooltipClickComp`. */
  disabledTouchableOpacity?: boolean;
  mainBackgronudColor?: string;
  /** An entry of the content, which may bring a page to open in place of the bubble. */
  item?: { tooltipCtaPopupLink?: string | null } | null;
  accessibilityID?: string;
  infoButtonStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  tooltipTextStyle?: StyleProp<TextStyle>;
}

const icon = { width: 14, height: 14 };
const MOMENT_MS = 2000;

/** Explains something in a small bubble, or on a page of the website. */
export function CustomTooltip({
  tooltipText,
  tooltipClickComp,
  tooltipIcon,
  showDefaultInfoIcon,
  defaultIconColor,
  defaultTooltip = false,
  showCrossIcon,
  crossButtonColor,
  crossIconAdjustmentWhenShow,
  onPressClose,
  fmvnoFlow = false,
  maxWidthTooltipProp,
  removeMaxWidth,
  disabledTouchableOpacity = false,
  mainBackgronudColor = 'rgba(0,0,0,0.1)',
  item,
  accessibilityID = '',
  infoButtonStyle,
  contentStyle,
  tooltipTextStyle,
}: CustomTooltipProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const screenWidth = useScreenWidth();
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setOpen] = useFollowedState(defaultTooltip);
  const [isPageShown, setPageShown] = useState(false);
  const [isHidden, setHidden] = useState(fmvnoFlow && isAndroid());
  const { later } = useLater();
  const page = item?.tooltipCtaPopupLink;

  useEffect(() => {
    if (!fmvnoFlow || !isAndroid()) return;
    setOpen(true);
    later(MOMENT_MS, () => {
      setOpen(false);
      setHidden(false);
    });
  }, [fmvnoFlow]);

  const close = () => {
    onPressClose?.();
    setOpen(false);
  };
  // An icon that explains nothing isn't drawn.
  if (!tooltipText && !page && !tooltipClickComp) return null;

  const isBritish = reskin(ReskinTypes.isGBReskinEnabled);
  const crossColor = isBritish
    ? reskin(ReskinTypes.color, { color: SemanticColors.textBody })
    : crossButtonColor || Theme.monochromeColors.black;
  const maxWidth = removeMaxWidth ? undefined : (maxWidthTooltipProp ?? screenWidth - 150);

  const trigger = (
    <>
      {tooltipClickComp}
      {tooltipIcon ? (
        <Image source={{ uri: tooltipIcon }} resizeMode="contain" alt="" style={icon} />
      ) : (
        showDefaultInfoIcon && (
          <InfoIconSVG
            stroke={
              defaultIconColor ||
              reskin(ReskinTypes.color, {
                color: SemanticColors.iconLink,
                old: Theme.primaryColors.tuvoraBlue,
              })
            }
          />
        )
      )}
    </>
  );

  return (
    <>
      {disabledTouchableOpacity ? (
        <View ref={anchor} collapsable={false} testID={accessibilityID} style={infoButtonStyle}>
          {trigger}
        </View>
      ) : (
        <Touchable
          ref={anchor}
          {...testIDForTouchables(accessibilityID)}
          aria-label={tooltipClickComp ? undefined : t('moreInformation')}
          onPress={() => (page ? setPageShown(true) : setOpen(true))}
          style={infoButtonStyle}
          pressedStyle={{ opacity: 0.2 }}
        >
          {trigger}
        </Touchable>
      )}
      {isOpen && (
        <TooltipBubble
          anchor={anchor}
          onClose={close}
          backdropColor={mainBackgronudColor}
          maxWidth={maxWidth}
          isHidden={isHidden}
          style={[contentStyle, isBritish && reskin(ReskinTypes.bg, { color: SemanticColors.bgHighlight })]}
        >
          <View style={[styles.content, crossIconAdjustmentWhenShow && styles.apart]}>
            {tooltipText ? (
              <Text
                style={[
                  styles.text,
                  crossIconAdjustmentWhenShow && { maxWidth: '90%' },
                  tooltipTextStyle,
                  reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textBody }),
                ]}
              >
                {tooltipText}
              </Text>
            ) : null}
            {showCrossIcon && (
              <CloseControl onPress={close}>
                <CrossCircleSvg width={16} height={16} strokeWidth={2} stroke={crossColor} />
              </CloseControl>
            )}
          </View>
        </TooltipBubble>
      )}
      {page && isPageShown ? <TooltipPage link={page} onClose={() => setPageShown(false)} /> : null}
    </>
  );
}

function TooltipPage({ link, onClose }: { link: string; onClose(): void }) {
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  return (
    <WebViewModal
      uri={removeHeaderFooterFromWebURL(toContentUrl(link) ?? '')}
      defaultVisible
      hideCookieConsent={isLoggedIn}
      onPressClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center' },
  apart: { justifyContent: 'space-between' },
  text: { flexShrink: 1, marginHorizontal: 5 },
});
