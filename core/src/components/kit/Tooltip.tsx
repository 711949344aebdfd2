import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { followLink } from '@/common/slots';
import { Touchable } from '@/components/buttons/Touchable';
import { ScreenLayer } from '@/components/modal/ScreenLayer';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { notePressBeside } from '@/platform/screen/SecondPress';
import { useTheme } from '@/theme/ThemeProvider';
import { Button } from './Button';
import { DynamicSvg, type SvgSource } from './DynamicSvg';
import { images } from './images';
import { Text } from './Text';
import { placeTooltip } from './tooltipPlacement';

interface TooltipCta {
  label?: string;
  link?: string;
}

interface TooltipProps {
  title?: string;
  description?: string;
  /** "top" puts the bubble above the icon, anything else below it. */
  placement?: string;
  ctas?: TooltipCta[];
  /** An icon in the bubble, which then also shows the title and a cross. */
  iconSrc?: SvgSource;
  /** A document that opens in place of the bubble. */
  pdfUrl?: string;
  /** Stands before the icon and opens the tooltip too. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

const ctaVariants = ['button-outline-primary', 'button-link'] as const;

/** An icon that explains something in a speech bubble, or opens a document about it. */
export function Tooltip({
  title,
  description,
  placement = 'top',
  ctas = [],
  iconSrc,
  pdfUrl,
  children,
  containerStyle,
}: TooltipProps) {
  const { t } = useTranslation();
  const { tooltip: looks } = useTheme().components;
  const { width: windowWidth } = useWindowDimensions();
  const trigger = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setOpen] = useState(false);
  const [anchor, setAnchor] = useState({ x: 0, y: 0, width: 0, height: 0 });
  const [height, setHeight] = useState(0);

  const close = () => setOpen(false);
  const open = () => {
    if (pdfUrl) {
      navigationRef.navigate(ScreenMap.PDFViewerScreen, { item: pdfUrl, header: title });
      return;
    }
    requestAnimationFrame(() =>
      trigger.current?.measureInWindow((x, y, width, height) => {
        setAnchor({ x, y, width, height });
        setOpen(true);
      }),
    );
  };

  // An icon that explains nothing isn't drawn.
  if (!description && !pdfUrl && !iconSrc) return null;

  const { width } = looks.container;
  const position = placeTooltip(
    anchor,
    { width, height },
    { windowWidth, arrowSize: looks.arrow.width, above: placement === 'top' },
  );

  return (
    <>
      <Touchable
        testID="tooltip-trigger"
        aria-label={title || description}
        onPress={open}
        style={children ? containerStyle : looks.triggerIcon}
        pressedStyle={{ opacity: 0.8 }}
      >
        {children}
        <View ref={trigger} collapsable={false} style={looks.triggerIcon}>
          <images.icons.info {...looks.triggerIcon} />
        </View>
      </Touchable>
      <ScreenLayer name={title} animationType="fade" visible={isOpen} onClose={close} onBack={close}>
        <Touchable
          aria-label={t('close')}
          style={looks.closeOutside}
          onPress={() => {
            notePressBeside();
            close();
          }}
        />
        <View
          style={[
            looks.bodyComputed(position, width),
            // Its height is known once it has been drawn.
            { pointerEvents: 'box-none', opacity: height ? 1 : 0 },
          ]}
        >
          <View style={looks.container} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            <View style={[looks.arrow, looks.arrowComputed(position)]} />
            {iconSrc && (
              <View style={looks.topRow}>
                <View style={[looks.topRowLeft, { flexShrink: 1 }]}>
                  <DynamicSvg source={iconSrc} style={looks.topRowIcon} />
                  <Text style={[looks.titleText, { flexShrink: 1 }]}>{title}</Text>
                </View>
                <Touchable aria-label={t('close')} onPress={close}>
                  <images.icons.close {...looks.topRowIcon} />
                </Touchable>
              </View>
            )}
            <Text style={looks.descriptionText}>{description}</Text>
            {ctas.length > 0 && (
              <View style={[looks.bottomRow, { flexWrap: 'wrap' }]}>
                {ctas.slice(0, ctaVariants.length).map(({ label, link }, index) => (
                  <Button
                    key={label}
                    variant={ctaVariants[index]!}
                    variantSize="small"
                    onPress={() => {
                      close();
                      if (link) followLink(link);
                    }}
                  >
                    {label}
                  </Button>
                ))}
              </View>
            )}
          </View>
        </View>
      </ScreenLayer>
    </>
  );
}
