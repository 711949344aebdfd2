import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { scale, useScreenWidth } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { Navigation } from '@/navigation/moveTo';
import { COLORS, Theme } from '@/theme/palette';

interface Category {
  categoryTitle?: string;
  mobileCategoryLogo?: string;
  categoryOpenIcon?: string;
  categoryCloseIcon?: string;
  /** Open at first. */
  defaultCategory?: boolean;
  mobileCategoryDetailsTickMark?: string;
  /** A description is HTML. */
  categoryDetails?: { heading?: string; description?: string }[];
}

interface PlanBenefitsContent {
  categoryPageBgColor?: string;
  categoryDetailsBgColor?: string;
  categoryDetailsBorderColor?: string;
  categoryTitleTextColor?: string;
  categories?: Category[];
}

interface PlanBenefitsProps {
  planBenefitsData: PlanBenefitsContent;
  navigation: Navigation;
}

/** What comes with every plan, by subject. Opening one subject closes the others. */
export function PlanBenefits({ planBenefitsData: content, navigation }: PlanBenefitsProps) {
  // A choice holds for the content that it was made on.
  const [choice, setChoice] = useState<{ content: PlanBenefitsContent; open?: number }>();
  return (
    <View style={[styles.ground, { backgroundColor: content.categoryPageBgColor }]}>
      {content.categories?.map((category, index) => {
        const isOpen =
          choice?.content === content ? choice.open === index : Boolean(category.defaultCategory);
        return (
          <CategoryRow
            key={index}
            {...{ category, index, isOpen, content, navigation }}
            onPressCategoryArrow={() => setChoice({ content, open: isOpen ? undefined : index })}
          />
        );
      })}
    </View>
  );
}

interface CategoryRowProps {
  category: Category;
  index: number;
  isOpen: boolean;
  content: PlanBenefitsContent;
  navigation: Navigation;
  onPressCategoryArrow(): void;
}

function CategoryRow({
  category,
  index,
  isOpen,
  content,
  navigation,
  onPressCategoryArrow,
}: CategoryRowProps) {
  const screenWidth = useScreenWidth();
  const color = content.categoryTitleTextColor || Theme.primaryColors.darkChambray;
  const text = { color, ...lineSize };
  return (
    <View
      style={[
        styles.category,
        isOpen
          ? { backgroundColor: content.categoryDetailsBgColor, borderRadius: 16 }
          : { borderColor: content.categoryDetailsBorderColor || Theme.monochromeColors.grey3 },
      ]}
    >
      <Touchable aria-expanded={isOpen} onPress={onPressCategoryArrow} style={styles.head}>
        <Drawing path={category.mobileCategoryLogo} size={32} />
        <View style={styles.rest}>
          <Body
            bold
            testID={TEST_IDS.PLAN_BENEFITS_CATEGORY_TITLE + index}
            style={[styles.title, { color, maxWidth: screenWidth * 0.62 }]}
          >
            {category.categoryTitle}
          </Body>
        </View>
        <Drawing path={isOpen ? category.categoryOpenIcon : category.categoryCloseIcon} size={22} />
      </Touchable>
      {isOpen &&
        category.categoryDetails?.map(({ heading, description }, line) => (
          <View key={line} style={styles.benefit}>
            <View style={styles.tick}>
              <Drawing path={category.mobileCategoryDetailsTickMark} size={20} />
            </View>
            <View style={[styles.rest, { maxWidth: screenWidth * 0.8 }]}>
              <Body bold testID={TEST_IDS.PLAN_BENEFITS_CATEGORY_HEADING + line} style={text}>
                {heading}
              </Body>
              <HTMLTextComponent
                isFlush
                text={description}
                baseStyle={text}
                reskinTags={{ p: text }}
                navigation={navigation}
              />
            </View>
          </View>
        ))}
    </View>
  );
}

const Drawing = ({ path, size }: { path?: string; size: number }) =>
  path ? <CachedSvgUri uri={toContentUrl(path) ?? undefined} width={size} height={size} /> : null;

const lineSize = { fontSize: scale(14), lineHeight: scale(20) };

const styles = StyleSheet.create({
  ground: { padding: 20 },
  category: { paddingHorizontal: 16, borderBottomWidth: 1, borderColor: COLORS.clear },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 20 },
  title: { fontSize: scale(18), lineHeight: scale(24) },
  rest: { flex: 1 },
  benefit: { flexDirection: 'row', gap: 12, paddingBottom: 20 },
  tick: { width: 32, alignItems: 'center' },
});
