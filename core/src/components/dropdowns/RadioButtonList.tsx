import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { commonTagStylesRemovingMargin } from '@/common/html/build';
import { removeHtmlTags } from '@/common/html/clean';
import { FontsManager } from '@/common/screen/fonts';
import { Touchable } from '@/components/buttons/Touchable';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { RadioOffSvg, RadioOnSvg } from '@/components/icons/choices';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

const noMargins = commonTagStylesRemovingMargin();

interface RadioRow<Value> {
  id?: string | number;
  value: Value;
  /** Plain, or HTML when the list says so. */
  label?: string;
}

interface RadioButtonListProps<Value> {
  /** Anything but a list has no rows. */
  data?: readonly (RadioRow<Value> | null | undefined)[] | null;
  selectedValue?: Value | null;
  onSelect?(value: NoInfer<Value>): void;
  isHtml?: boolean;
  accessibilityIDPrefix?: string;
}

/** A choice of one among a few. The caller keeps which. */
export function RadioButtonList<Value extends string | number | boolean>({
  data,
  selectedValue,
  onSelect,
  isHtml = false,
  accessibilityIDPrefix,
}: RadioButtonListProps<Value>) {
  const reskin = useReskinStyle();
  const textStyle: TextStyle = {
    ...styles.text,
    ...reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textStrong }),
  };
  const rows = (Array.isArray(data) ? data : []) as NonNullable<typeof data>;
  return (
    <View role="radiogroup" testID={accessibilityIDPrefix}>
      {rows.map((row) => {
        if (!row) return null;
        const { id, value, label = '' } = row;
        const isSelected = value === selectedValue;
        return (
          <Touchable
            key={String(id ?? value)}
            role="radio"
            aria-checked={isSelected}
            aria-label={isHtml ? removeHtmlTags(label) : label}
            testID={accessibilityIDPrefix && `${accessibilityIDPrefix}${value}`}
            onPress={() => onSelect?.(value)}
            style={styles.row}
          >
            {isSelected ? (
              <RadioOnSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })} />
            ) : (
              <RadioOffSvg />
            )}
            <View style={styles.label}>
              {isHtml ? (
                <AppHtmlRenderer
                  source={{ html: label }}
                  baseStyle={textStyle}
                  tagsStyles={noMargins}
                  reskinTags={noMargins}
                />
              ) : (
                <Text style={textStyle}>{label}</Text>
              )}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 7 },
  label: { flex: 1 },
  text: {
    fontSize: 14,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    color: Theme.primaryColors.darkChambray,
  },
});
