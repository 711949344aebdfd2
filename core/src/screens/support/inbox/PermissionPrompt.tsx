import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { toContentUrl } from '@/common/links/url';
import { roboto } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { isSvgPath } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface PromptButton {
  label: string;
  onPress(): void;
  testID: string;
}

interface PermissionPromptProps {
  /** Its path on the content host. */
  icon?: string;
  title?: string;
  /** What the permission is for. */
  children: ReactNode;
  accept: PromptButton;
  later: PromptButton;
}

/** A page that asks for a permission in the app's own words, before the system asks in its own. */
export function PermissionPrompt({ icon, title, children, accept, later }: PermissionPromptProps) {
  const reskin = useReskinStyle();
  const color = reskin(ReskinTypes.color, {
    color: SemanticColors.iconHighlight,
    old: Theme.secondaryColors.fuschia,
  });
  const address = (icon && toContentUrl(icon)) || undefined;
  const size = { width: scale(40), height: scale(44) };
  return (
    <SafeAreaView style={[styles.page, reskin(ReskinTypes.bg, looks.page)]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.reason}>
          {address && (
            <View style={[styles.icon, reskin(ReskinTypes.bg, looks.icon)]}>
              {isSvgPath(icon) ? (
                <CachedSvgUri uri={address} color={color} {...size} />
              ) : (
                <Image
                  source={{ uri: address }}
                  resizeMode="contain"
                  alt=""
                  style={[size, { tintColor: color }]}
                />
              )}
            </View>
          )}
          <Text
            {...testIDForText(TEST_IDS.HEADING_NOTIFICATION_TEXT)}
            role="heading"
            style={[styles.title, reskin(ReskinTypes.font, looks.title)]}
          >
            {title}
          </Text>
          {children}
        </View>
        <View style={styles.buttons}>
          <Button accessibilityID={accept.testID} onPress={accept.onPress}>
            {accept.label}
          </Button>
          <Button
            outline
            accessibilityID={later.testID}
            clickEvent={ScreenMap.DashboardScreen}
            onPress={later.onPress}
          >
            {later.label}
          </Button>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.monochromeColors.white },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingVertical: 24 },
  reason: { flexGrow: 1, justifyContent: 'center', rowGap: 20 },
  icon: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 104,
    height: 104,
    borderRadius: 52,
    backgroundColor: Theme.monochromeColors.whiteGhost,
  },
  title: {
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
    color: Theme.primaryColors.tuvoraChambray,
    ...roboto('700'),
  },
  buttons: { paddingTop: 32, rowGap: 12 },
});

const looks = {
  icon: { color: SemanticColors.bgHighlight },
  page: { color: SemanticColors.surfaceBg },
  title: { text: TextStyles.h4, color: SemanticColors.textHighlight },
} as const;
