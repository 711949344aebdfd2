import { useTranslation } from 'react-i18next';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InfoIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import type { AlertVariant } from '@/theme/designSystemVariants';
import { useTheme } from '@/theme/ThemeProvider';
import { Button, type ButtonProps } from './Button';
import { DynamicSvg, type SvgSource } from './DynamicSvg';
import { images } from './images';

export interface AlertProps {
  /** HTML. */
  title?: string;
  /** HTML. */
  description?: string;
  /** A drawing, an address or a content path; else the letter i. */
  icon?: SvgSource;
  variant?: AlertVariant;
  ctas?: { main?: ButtonProps; secondary?: ButtonProps };
  showClose?: boolean;
  onClose?: () => void;
  additionalStyle?: StyleProp<ViewStyle>;
  additionalButtonContainerStyles?: StyleProp<ViewStyle>;
  titleStyle?: TextStyle;
  /** Ends the names of the texts for tests. */
  accessibilityID?: string;
}

/** A message in a box whose colour tells its tone. */
export function Alert({
  title,
  description,
  icon,
  variant = 'NEUTRAL',
  ctas,
  showClose,
  onClose,
  additionalStyle,
  additionalButtonContainerStyles,
  titleStyle,
  accessibilityID = '',
}: AlertProps) {
  const { t } = useTranslation();
  const { alert: looks } = useTheme().components;
  const { htmlStyles, decorateButtonProps } = looks;
  /** Content may name a tone that there isn't. */
  const tone: Partial<(typeof looks.variantStyles)['NEUTRAL']> = looks.variantStyles[variant] ?? {};
  /** Legible on every tone. */
  const linkLook = { a: { color: tone.text?.color, textDecorationColor: tone.text?.color } };
  const buttons = [ctas?.main, ctas?.secondary].filter((cta) => cta !== undefined);

  return (
    <View role="status" style={[looks.container, tone.container, additionalStyle]}>
      <View style={looks.header}>
        <View style={[looks.headerLeft, { alignItems: 'flex-start' }]}>
          <DynamicSvg
            source={typeof icon === 'string' && icon ? toContentUrl(icon) : icon || InfoIconSVG}
            stroke={tone.icon?.tintColor}
            color={tone.icon?.tintColor}
            width={looks.icon.width}
            height={looks.icon.height}
          />
          {title ? (
            <View style={{ flex: 1 }}>
              <HTMLTextComponent
                text={title}
                baseStyle={{ ...looks.title, marginRight: 0, ...tone.text, ...titleStyle }}
                tagsStyles={{ ...htmlStyles.titleTagStyle, ...linkLook }}
                isReskinDisabled
                accessibilityID={TEST_IDS.OUTLINE_INFO + accessibilityID}
              />
            </View>
          ) : null}
        </View>
        {showClose && (
          <Touchable aria-label={t('close')} onPress={onClose} style={looks.closeButton}>
            <images.icons.close {...looks.closeIcon} color={tone.icon?.tintColor} />
          </Touchable>
        )}
      </View>
      <View style={looks.content}>
        {description ? (
          <HTMLTextComponent
            text={description}
            baseStyle={{ ...looks.description, ...looks.descriptionMargin, ...tone.text }}
            tagsStyles={linkLook}
            isReskinDisabled
            isFlush
            accessibilityID={TEST_IDS.OUTLINE_INFO_DESCRIPTION + accessibilityID}
          />
        ) : null}
        {buttons.length > 0 && (
          <View
            style={[
              looks.buttonContainer,
              { flexWrap: 'wrap', marginTop: 8 },
              additionalButtonContainerStyles,
            ]}
          >
            {buttons.map((cta, index) => (
              <Button key={index} {...(decorateButtonProps(cta) as ButtonProps)} />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}
