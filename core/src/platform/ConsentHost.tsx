import { useState, useSyncExternalStore } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Switch, Text, View } from 'react-native';
import { type ConsentGroup, type ConsentTexts, consentManager, consentQuestion } from './consentManager';

const blue = '#0b5fd6';
const ink = '#14171f';

/** The last is react-native-web's own name for the thumb that is on. */
const switchColors = {
  trackColor: { false: '#c3c9d5', true: blue },
  thumbColor: '#fff',
  activeThumbColor: '#fff',
};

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

function Settings({ groups, texts }: { groups: ConsentGroup[]; texts: ConsentTexts }) {
  const [given, setGiven] = useState<Record<string, boolean>>({});
  const save = () => {
    for (const { OptanonGroupId: id } of groups) consentManager.updatePurposeConsent(id, given[id] ?? false);
    consentManager.saveConsent('preferencesSave');
  };
  return (
    <>
      {groups.map(({ OptanonGroupId: id, GroupName, GroupDescription, AlwaysActive }) => (
        <View key={id} style={styles.group}>
          <View style={styles.groupText}>
            <Text style={styles.groupName}>{GroupName}</Text>
            <Text style={styles.small}>{GroupDescription}</Text>
          </View>
          {AlwaysActive ? (
            <Text style={styles.always}>{texts.alwaysActive}</Text>
          ) : (
            <Switch
              accessibilityLabel={GroupName}
              value={given[id] ?? false}
              onValueChange={(value) => setGiven({ ...given, [id]: value })}
              {...switchColors}
            />
          )}
        </View>
      ))}
      <Choice filled label={texts.save} onPress={save} />
    </>
  );
}

/** Draws the consent question over the app while the consent manager asks it. The app has one. */
export function ConsentHost() {
  const question = useSyncExternalStore(consentQuestion.watch, consentQuestion.current);
  const [choosing, setChoosing] = useState(false);
  if (!question) return null;
  const { Groups: groups, Texts: texts } = question;
  return (
    <Modal visible transparent animationType="slide">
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
    </Modal>
  );
}

const styles = StyleSheet.create({
  shade: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(20, 23, 31, 0.4)' },
  sheet: {
    flexGrow: 0,
    maxHeight: '85%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
  },
  content: { padding: 24, paddingBottom: 32, gap: 12 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: '700', color: ink },
  text: { fontSize: 15, lineHeight: 22, color: '#3d4454', marginBottom: 4 },
  small: { fontSize: 13, lineHeight: 18, color: '#566073' },
  button: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 24,
    borderWidth: 1.5,
    borderColor: blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: blue },
  pressed: { opacity: 0.75 },
  buttonText: { fontSize: 16, fontWeight: '600', color: blue, textAlign: 'center' },
  filledText: { color: '#fff' },
  group: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  groupText: { flex: 1, gap: 2 },
  groupName: { fontSize: 15, lineHeight: 20, fontWeight: '600', color: ink },
  always: { fontSize: 13, fontWeight: '600', color: '#566073' },
});
