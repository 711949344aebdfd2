import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { START_TEST_IDS } from '@/components/startTestIds';
import { useConfigJs } from '@/content/configJs';
import { device } from '@/platform/device/device';
import { useTheme } from '@/theme/ThemeProvider';

interface VersionCardProps {
  /** What stands before the version; else `appVersion`, else what the country's content says. */
  appVersionLabel?: string;
  appVersion?: string;
  /** It stands on the dark welcome screen. */
  splashScreen?: boolean;
  container?: StyleProp<ViewStyle>;
  versionTextStyle?: StyleProp<TextStyle>;
}

/** The line with the app's version at the foot of a screen. */
export function VersionCard({
  appVersionLabel,
  appVersion,
  splashScreen,
  container,
  versionTextStyle,
}: VersionCardProps) {
  const { versionCard } = useTheme().components;
  const contentLabel = useConfigJs((config) => config.appVersion);
  const label = appVersionLabel || appVersion || contentLabel || 'V';
  return (
    <View style={[versionCard.versionContainer, container]}>
      <Text
        testID={START_TEST_IDS.MOREFLOATING_LABEL_APPVERSION}
        style={[
          versionCard.appVersionText,
          versionTextStyle,
          splashScreen ? versionCard.reskinLightVersion : versionCard.reskinVersion,
        ]}
      >
        {`${label} ${device.readableVersion}`}
      </Text>
    </View>
  );
}
