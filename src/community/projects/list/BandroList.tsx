import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { formatStringRegex, toProperCase } from '@/core/text/wording';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import type { Choice } from '@/ui/form/ChoiceField';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ClassFilter } from './ClassFilter';
import { ProjectList } from './ProjectList';
import { ProjectPanel } from './ProjectPanel';
import { useProjectList } from './useProjectList';

/** The projects of a community, or of all, on one topic and of one class or on every one. */
export function BandroList() {
  const { goBack } = useNavigation();
  const { item, murmo = false } = useParams('BandroList');
  const [topic, setTopic] = useState('all');
  const [studentClass, setStudentClass] = useState<Choice | null>(null);
  const session = useSession();
  const list = useProjectList({
    session,
    murmo,
    community: item?.slug,
    topic,
    studentClass: studentClass?.value || undefined,
  });

  return (
    <ScreenWithPadding>
      <ProfileHeader title={item?.name || 'All Project'} goBack={goBack} />
      <View style={styles.body}>
        {session?.signedIn && <ClassFilter selected={studentClass} onSelect={setStudentClass} />}
        <ProjectList
          // Another list begins at its top.
          key={`${topic} ${studentClass?.value}`}
          list={list}
          header={
            item?.title ? (
              <View style={styles.header}>
                <Text style={styles.lead}>You are viewing</Text>
                <Text style={styles.viewed}>
                  {toProperCase(topic)} In {formatStringRegex(item.title)} Community
                </Text>
              </View>
            ) : undefined
          }
        />
        <ProjectPanel topic={topic} onTopic={setTopic} />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // Stays beside the panel's tab.
  header: { alignItems: 'center', paddingBottom: moderateScale(12), paddingHorizontal: moderateScale(12) },
  lead: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  viewed: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title, textAlign: 'center' },
});
