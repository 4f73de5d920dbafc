import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Touchable } from '@/ui/Touchable';
import { AdminList } from './admins/AdminList';
import { CommitteeList } from './committee/CommitteeList';
import { FacultyList } from './faculty/FacultyList';

const faculty = { name: 'Faculty', title: 'Faculty', List: FacultyList };
const admins = { name: 'Admin', title: 'Admin', List: AdminList };
const committee = { name: 'Committee', title: 'Approval Committee', List: CommitteeList };

/** The people around a school, one kind at a time. */
export function Team() {
  const navigation = useNavigation();
  const [selected, select] = useState(faculty);
  const { title, List } = selected;

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <View role="tablist" style={styles.tabs}>
        {[faculty, admins, committee].map((tab) => (
          <Touchable
            key={tab.name}
            role="tab"
            aria-selected={tab === selected}
            onPress={() => select(tab)}
            style={[styles.tab, tab === selected && styles.selected]}
          >
            <Text style={[styles.label, tab === selected && styles.selectedLabel]}>{tab.name}</Text>
          </Touchable>
        ))}
      </View>
      <List />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: moderateScale(10), justifyContent: 'center', padding: moderateScale(12) },
  tab: {
    alignItems: 'center',
    backgroundColor: colors.lightBlue,
    borderRadius: 20,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: moderateScale(16),
  },
  selected: { backgroundColor: colors.Highlight },
  label: { color: colors.buttonColor, fontFamily: fonts.semibold, fontSize: size.title },
  selectedLabel: { color: colors.primaryWhite },
});
