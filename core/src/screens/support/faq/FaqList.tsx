import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { mapButtonVariant } from '@/common/content/ctas';
import { isHTML } from '@/common/html/clean';
import { toContentUrl } from '@/common/links/url';
import { followLink } from '@/common/slots';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { Button } from '@/components/kit/Button';
import { images } from '@/components/kit/images';
import { Text } from '@/components/kit/Text';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { useTheme } from '@/theme/ThemeProvider';

interface Cta {
  label?: string;
  variant?: string;
  styleVariant?: string;
  link?: string;
}

interface Entry {
  question?: string;
  /** HTML or plain text. */
  answer?: string;
  ctas?: (Cta & { appNavigationLink?: string })[];
}

interface FaqList {
  title?: { text?: string } | null;
  faqsList?: Entry[];
  /** The button below the list. */
  cta?: Cta & { app?: { appNavigationLink?: string; link?: string } };
}

/** Questions in the refreshed design, of which one is open at a time. */
export function Faqs({ data, containerStyle }: { data?: FaqList; containerStyle?: StyleProp<ViewStyle> }) {
  const { title = { text: 'FAQs' }, faqsList = [], cta } = data ?? {};
  const navigation = useNavigation() as Navigation;
  const { faqs: looks } = useTheme().components;
  const [open, setOpen] = useState<number>();

  const followCta = () => {
    const { appNavigationLink, link } = cta?.app ?? {};
    if (!cta?.link || !appNavigationLink) return;
    followLink(cta.link, { navigation, appNavigationLink, completeUrl: toContentUrl(link) });
  };

  return (
    <View style={[looks.container, containerStyle]}>
      {title?.text ? (
        <View style={looks.titleContainer}>
          <Text role="heading" aria-level={2} style={looks.title}>
            {title.text}
          </Text>
        </View>
      ) : (
        <View style={looks.topSeparator} />
      )}
      {faqsList.map((entry, index) => {
        const isOpen = index === open;
        return (
          <View key={index} style={looks.item}>
            <Touchable
              aria-expanded={isOpen}
              testID={`${TEST_IDS.FAQ_TOGGLE}${index}`}
              onPress={() => setOpen(isOpen ? undefined : index)}
              style={[looks.row, styles.apart]}
            >
              <Text style={looks.question}>{entry.question}</Text>
              <View style={[looks.iconButton, isOpen && looks.iconButtonExpanded]}>
                <View style={isOpen && looks.iconExpanded}>
                  <images.icons.faqPlus {...looks.icon} />
                </View>
              </View>
            </Touchable>
            {isOpen && <Answer {...entry} navigation={navigation} />}
            <View style={looks.bottomBar} />
          </View>
        );
      })}
      {cta && (
        <Button
          variant={mapButtonVariant(cta.variant, cta.styleVariant)}
          variantSize="medium"
          onPress={followCta}
        >
          {cta.label}
        </Button>
      )}
    </View>
  );
}

function Answer({ answer, ctas, navigation }: Entry & { navigation: Navigation }) {
  const { faqs: looks } = useTheme().components;
  return (
    <>
      {isHTML(answer) ? (
        <HTMLTextComponent
          isReskinDisabled
          text={answer}
          tagsStyles={looks.htmlTags}
          navigation={navigation}
        />
      ) : (
        <Text style={looks.answer}>{answer}</Text>
      )}
      {ctas?.length ? (
        <View style={[looks.ctasRow, styles.apart, styles.wrapping]}>
          {ctas.map(({ label, variant, styleVariant, link, appNavigationLink }, index) => (
            <Button
              key={index}
              variant={mapButtonVariant(variant, styleVariant)}
              variantSize="small"
              onPress={() => appNavigationLink && followLink(link, { navigation, appNavigationLink })}
            >
              {label}
            </Button>
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ apart: { gap: 12 }, wrapping: { flexWrap: 'wrap' } });
