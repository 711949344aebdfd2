import { Text, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { iconMapping } from '@/components/icons/iconMapping';
import { BlueCheckMarkSvg } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { CustomTooltip } from '@/components/tooltips/CustomTooltip';
/** A line of what an offer holds. */
import type { AllowanceLine } from '@/content/offerRecord';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles as styles } from './offerStyles';

const icon = { width: 20, height: 20 };

interface AllowanceRowsProps {
  allowances: AllowanceLine[];
  /** Of each line; as many as it takes without it. */
  numberOfLines?: number;
  testID?: string;
}

/** What an offer holds, line by line, with what there is to explain. */
export function AllowanceRows({ allowances, numberOfLines, testID = '' }: AllowanceRowsProps) {
  const reskin = useReskinStyle();
  const tick = reskin(ReskinTypes.isEnabled) ? (
    <BlueCheckMarkSvg
      width={18}
      height={18}
      color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })}
    />
  ) : (
    iconMapping.iconCircleBlueCheckPink
  );
  return (
    <View style={styles.allowances}>
      {allowances.map((line, index) => (
        <View key={index} style={styles.allowance}>
          {line.allowanceIcon ? (
            <ImageSvgUri iconUri={line.allowanceIcon} imageStyle={icon} svgStyle={icon} />
          ) : (
            <View testID={TEST_IDS.PDP_DESC_CHECK + testID}>{tick}</View>
          )}
          <Text
            numberOfLines={numberOfLines}
            style={[styles.allowanceText, reskin(ReskinTypes.font, offerLooks.text)]}
          >
            {line.allowance}
          </Text>
          {line.tooltipText ? (
            <CustomTooltip
              item={line}
              tooltipText={line.tooltipText}
              tooltipIcon={line.tooltipIcon && (toContentUrl(line.tooltipIcon) ?? '')}
              showDefaultInfoIcon
            />
          ) : null}
        </View>
      ))}
    </View>
  );
}
