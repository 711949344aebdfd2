import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { styles as listStyles } from '@/components/html/listItemStyles';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';

interface IconRow {
  title?: string;
  icon?: ReactNode;
}

/** `productInfo` says that the rows are the feature texts of a plan. */
type Rows =
  { productInfo: true; list?: readonly string[] } | { productInfo?: false; list?: readonly IconRow[] };

type ListItemComponentV2Props = Rows & {
  /** Of every row that has none of its own. */
  icon?: ReactNode;
  /** Of the texts, which are white without it. */
  color?: string;
  boldTitle?: boolean;
  titleTextStyle?: StyleProp<TextStyle>;
  /** Of the box around a row's own icon. */
  iconStyle?: StyleProp<ViewStyle>;
  /** Of each row. */
  style?: StyleProp<ViewStyle>;
};

/** Rows of an icon beside a text. */
export function ListItemComponentV2(props: ListItemComponentV2Props) {
  const { icon, color, boldTitle, titleTextStyle, iconStyle, style } = props;
  const rows: readonly IconRow[] | undefined = props.productInfo
    ? props.list?.map((title) => ({ title }))
    : props.list;

  return rows?.map((row, index) => (
    <View key={index} style={[listStyles.container, style]}>
      {row.icon ? (
        <View {...testIDForContainer(`${TEST_IDS.LISTITEMV2_LABEL_TITLE}Icon${index + 1}`)} style={iconStyle}>
          {row.icon}
        </View>
      ) : (
        <View style={styles.sharedIcon}>{icon}</View>
      )}
      <Body
        testID={TEST_IDS.LISTITEMV2_LABEL_TITLE}
        size="small"
        bold={boldTitle}
        style={[listStyles.descContainer, color ? { color } : listStyles.titleStyle, titleTextStyle]}
      >
        {row.title}
      </Body>
    </View>
  ));
}

const styles = StyleSheet.create({ sharedIcon: { minWidth: 12 } });
