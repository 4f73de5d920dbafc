import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CustomUrlProfile, LinkedProfile } from '@/core/records/profiles';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { Waiting } from '@/ui/Waiting';
import { LinkedProfileRow } from './LinkedProfileRow';
import { type ActorKind, linkedProfiles } from './rules';

type SwitchSheetProps = {
  profile: CustomUrlProfile | null;
  visible: boolean;
  /** The chosen profile is on its way. */
  busy: boolean;
  onClose: () => void;
  onSelect: (entry: LinkedProfile, kind: ActorKind) => void;
  onMakePrimary: (entry: LinkedProfile) => void;
};

/** The profiles that an individual may act as. */
export const SwitchSheet = ({ profile, visible, busy, onClose, onSelect, onMakePrimary }: SwitchSheetProps) => (
  <BottomSheet visible={visible} title="Switch profile" height={moderateScale(isTablet ? 200 : 400)} onClose={onClose}>
    <ScrollView contentContainerStyle={styles.content}>
      {linkedProfiles(profile).map(({ kind, title, entries }) => (
        <View key={kind} style={styles.section}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {entries.map((entry) => (
            <LinkedProfileRow
              key={kind === 'INSTITUTE' ? entry.id : entry.userId}
              entry={entry}
              isStudent={kind === 'CANDIDATE'}
              onSelect={() => onSelect(entry, kind)}
              onMakePrimary={() => onMakePrimary(entry)}
            />
          ))}
        </View>
      ))}
    </ScrollView>
    {busy && (
      <View style={styles.cover}>
        <Waiting />
      </View>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingBottom: 50, paddingHorizontal: moderateScale(isTablet ? 60 : 16) },
  section: { gap: moderateScale(10) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: '#FFFFFFB3', justifyContent: 'center' },
});
