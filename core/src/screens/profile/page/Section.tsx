import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DownArrowSvg, UpArrowSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type SectionName, useProfile } from './ProfileContext';

interface SectionProps {
  name: SectionName;
  title: string;
  /** In place of opening and closing, for a section that has something to do first. */
  onTabPress?(): void;
  /** The page scrolls to it, once each time that it is open. */
  scrollsIntoView?: boolean;
  /** Drawn while it is open, one below the other. State and pop-ups that are to outlast that stand outside. */
  children?: ReactNode;
  /** Below it, open or not. */
  footer?: ReactNode;
}

/** Milliseconds in which the page has come to the front and the section has its height. */
const UNTIL_LAID_OUT = 300;

/** One section of the profile: its header, and its body while it is the open one. */
export function Section({ name, title, onTabPress, scrollsIntoView, children, footer }: SectionProps) {
  const { openSection, setOpenSection, isLoading, scrollTo } = useProfile();
  const isOpen = openSection === name;
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const hasScrolled = useRef(false);

  useEffect(() => {
    if (!isOpen) hasScrolled.current = false;
    if (!scrollsIntoView || !isOpen || isLoading || hasScrolled.current) return;
    const timer = setTimeout(() => {
      hasScrolled.current = true;
      if (anchor.current) scrollTo(anchor.current);
    }, UNTIL_LAID_OUT);
    return () => clearTimeout(timer);
  }, [scrollsIntoView, isOpen, isLoading]);

  return (
    <View ref={anchor} style={styles.section}>
      <TabView
        tabName={title}
        showTab={isOpen}
        onTabPress={onTabPress ?? (() => setOpenSection(isOpen ? undefined : name))}
      />
      {isOpen && <View style={styles.body}>{children}</View>}
      {footer ? <View style={styles.body}>{footer}</View> : null}
    </View>
  );
}

function TabView({
  tabName,
  showTab,
  onTabPress,
}: {
  tabName: string;
  showTab: boolean;
  onTabPress(): void;
}) {
  const color = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.textStrong,
    old: COLORS.tuvoraBlue,
  });
  const Arrow = showTab ? UpArrowSvg : DownArrowSvg;
  return (
    <Touchable
      aria-expanded={showTab}
      testID={TEST_IDS.PROFILE_BUTTON_TAB_EXPAND + tabName}
      onPress={() => onTabPress()}
      style={styles.header}
    >
      <Body bold tone="brand" testID={TEST_IDS.USERPROFILE_LABEL_TAB} style={styles.title}>
        {tabName}
      </Body>
      <Arrow color={color} />
    </Touchable>
  );
}

/** The white card around the sections, which hides the line above the first. */
export const SectionCard = ({ children }: { children?: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.sections}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  sections: { marginTop: -1 },
  section: { borderTopWidth: 1, borderColor: Theme.monochromeColors.grey4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16 },
  title: { flex: 1 },
  body: { gap: 16, paddingHorizontal: 16, paddingBottom: 20 },
});
