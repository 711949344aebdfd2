/*
 * Draws the consent question and hands the answer to `consentManager`. `ConsentHost` follows the
 * store `consentQuestion`; while that holds a question, `Question` offers to accept all, reject
 * all or open the settings, where `Settings` collects a choice for each group. Nothing here closes
 * the layer after an answer: it goes when the store no longer holds a question.
 */
import { useState, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { Layer } from '../screen/Layer';
import {
  type ConsentGroup,
  type ConsentTexts,
  consentManager,
  consentQuestion,
  type DomainData,
} from './consentManager';

const { darkChambray: navy } = Theme.primaryColors;
const { white, grey0: muted, grey3: off, modalBgShadow: shade } = Theme.monochromeColors;

/**
 * `filled` swaps the colours to white on navy. The pressed style comes last in the list, so its
 * opacity applies to both looks.
 */
function Choice({ label, onPress, filled }: { label: string; onPress(): void; filled?: boolean }) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, filled && styles.filled, pressed && styles.pressed]}
    >
      <Text style={[styles.buttonText, filled && styles.filledText]}>{label}</Text>
    </Pressable>
  );
}

/**
 * The row holds no state of its own: `isGiven` comes from `Settings`, and `onPress` asks it to
 * flip that value.
 */
interface GroupRowProps {
  group: ConsentGroup;
  alwaysActive: string;
  isGiven: boolean;
  onPress(): void;
}

/** The whole row is the switch: the drawing alone would be a small target. */
function GroupRow({ group, alwaysActive, isGiven, onPress }: GroupRowProps) {
  const { GroupName, GroupDescription, AlwaysActive } = group;
  const words = (
    <View style={styles.groupText}>
      <Text style={styles.groupName}>{GroupName}</Text>
      <Text style={styles.small}>{GroupDescription}</Text>
    </View>
  );
  // Such a group gets a plain row with the text `alwaysActive` in place of the switch, so there is
  // nothing to press.
  if (AlwaysActive) {
    return (
      <View style={styles.group}>
        {words}
        <Text style={styles.always}>{alwaysActive}</Text>
      </View>
    );
  }
  // The label names the switch by its group alone, and `aria-checked` carries the state that the
  // drawn track shows only by colour and position.
  return (
    <Pressable
      role="switch"
      aria-checked={isGiven}
      aria-label={GroupName}
      onPress={onPress}
      style={({ pressed }) => [styles.group, pressed && styles.pressed]}
    >
      {words}
      <View style={[styles.track, isGiven && styles.trackOn]}>
        <View style={styles.thumb} />
      </View>
    </Pressable>
  );
}

/**
 * Holds the choices as a draft until the save button is pressed; leaving before that passes
 * nothing on to `consentManager`.
 */
function Settings({ groups, texts }: { groups: ConsentGroup[]; texts: ConsentTexts }) {
  // Only groups that were pressed have an entry. A missing one counts as false, so every switch
  // starts off, whatever was chosen at an earlier question.
  const [given, setGiven] = useState<Record<string, boolean>>({});
  const save = () => {
    // `saveConsent` is given no choices, only the kind of answer, so each group's choice has to be
    // passed on before it. With groups a and b and one press on a, `given` is `{ a: true }`: a is
    // updated with true, b with false.
    for (const { OptanonGroupId: id } of groups) consentManager.updatePurposeConsent(id, given[id] ?? false);
    consentManager.saveConsent('preferencesSave');
  };
  return (
    <>
      {groups.map((group) => {
        const { OptanonGroupId: id } = group;
        // The same fallback as in `save`, so that what is drawn is what gets saved.
        const isGiven = given[id] ?? false;
        return (
          <GroupRow
            key={id}
            group={group}
            alwaysActive={texts.alwaysActive}
            isGiven={isGiven}
            onPress={() => setGiven({ ...given, [id]: !isGiven })}
          />
        );
      })}
      <Choice filled label={texts.save} onPress={save} />
    </>
  );
}

function Question({ Groups: groups, Texts: texts }: DomainData) {
  // Turns true once and has no way back: after the settings have opened, the buttons to accept or
  // reject all are gone for this question.
  const [choosing, setChoosing] = useState(false);
  return (
    <View style={styles.shade}>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.text}>{texts.description}</Text>
        {choosing ? (
          <Settings groups={groups} texts={texts} />
        ) : (
          <>
            <Choice
              filled
              label={texts.acceptAll}
              onPress={() => consentManager.saveConsent('bannerAcceptAll')}
            />
            <Choice
              filled
              label={texts.rejectAll}
              onPress={() => consentManager.saveConsent('bannerRejectAll')}
            />
            <Choice label={texts.settings} onPress={() => setChoosing(true)} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

/** Draws the consent question over the app while the consent manager asks it. The app has one. */
export function ConsentHost() {
  // React compares the answers of `current` by identity, so it has to return the same object until
  // the question really changes; a new one at each call would render without end.
  const question = useSyncExternalStore(consentQuestion.watch, consentQuestion.current);
  // `Question` is mounted only while there is a question. Its state, with the draft in `Settings`,
  // is dropped when the question goes, and the next one begins with the three buttons again.
  return (
    <Layer name={question?.Texts.title ?? ''} visible={Boolean(question)} animationType="slide">
      {question && <Question {...question} />}
    </Layer>
  );
}

const [regular, semiBold] = [FONTS.VidododEzezRegular, FONTS.VidododEzezSemiBold];

/**
 * The sheet is as tall as its content up to 90% of the layer, then scrolls; without `flexGrow: 0`
 * the scroll view would fill the room. The switch moves by alignment alone: in a track 44 wide
 * with padding 3, the thumb of 20 begins at 3 when off and at 44 - 3 - 20 = 21 when on. A change
 * to one of these sizes has to fit the others, as the height does: 20 + 2 × 3 = 26.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, justifyContent: 'flex-end', backgroundColor: shade },
  sheet: {
    flexGrow: 0,
    maxHeight: '90%',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: white,
  },
  content: { padding: 24, paddingBottom: 32, gap: 12 },
  title: { fontSize: 22, lineHeight: 28, fontFamily: FONTS.VidododEzezBold, color: navy },
  text: { fontSize: 16, lineHeight: 23, fontFamily: regular, color: muted, marginBottom: 4 },
  small: { fontSize: 14, lineHeight: 19, fontFamily: regular, color: muted },
  button: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: navy,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: navy },
  pressed: { opacity: 0.75 },
  buttonText: { fontSize: 16, lineHeight: 20, fontFamily: semiBold, color: navy, textAlign: 'center' },
  filledText: { color: white },
  group: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 6 },
  groupText: { flex: 1, gap: 2 },
  groupName: { fontSize: 16, lineHeight: 21, fontFamily: semiBold, color: navy },
  always: { fontSize: 14, fontFamily: semiBold, color: muted },
  track: { width: 44, height: 26, padding: 3, borderRadius: 13, backgroundColor: off },
  trackOn: { backgroundColor: navy, alignItems: 'flex-end' },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: white },
});
