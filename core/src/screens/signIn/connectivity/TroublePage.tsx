import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer } from '@/common/screen/testIds';
import { useTopInset } from '@/components/header/useTopInset';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface TroublePageProps {
  logo: ReactNode;
  picture: ReactNode;
  title: ReactNode;
  description: string | undefined;
  descriptionID?: string;
  /** What the customer can do. */
  children?: ReactNode;
}

/** A white page over everything that says why nothing works at the moment. */
export function TroublePage({
  logo,
  picture,
  title,
  description,
  descriptionID,
  children,
}: TroublePageProps) {
  const reskin = useReskinStyle();
  const inset = useTopInset();
  return (
    <ScrollView
      {...testIDForContainer(TEST_IDS.CONTAINER)}
      style={styles.layer}
      contentContainerStyle={[styles.page, { paddingTop: inset + 40 }]}
    >
      {logo}
      {picture}
      <View style={styles.texts}>
        {title}
        <Text
          testID={descriptionID}
          style={[
            styles.description,
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
          ]}
        >
          {description}
        </Text>
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: COLORS.tuvoraWhite },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 32,
    paddingBottom: 40,
    gap: 24,
  },
  texts: { alignItems: 'center', gap: 12 },
  description: {
    maxWidth: 420,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    fontSize: 16,
    lineHeight: 24,
    color: COLORS.tuvoraGrey0,
    textAlign: 'center',
  },
});
