import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import type { CurriculumClass } from '@/core/navigation/routes';
import { useParams } from '@/core/navigation/useParams';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SubjectList } from './SubjectList';

const isComplete = (place: Partial<CurriculumClass>): place is CurriculumClass =>
  Boolean(place.boardId && place.instituteId && place.studentClass && place.curriculumId);

/** The subjects of one class with their topics. */
export function CarriculumSubject() {
  const navigation = useNavigation();
  const place = useParams('CurriculumSubject');
  const openCurriculum = () => navigation.navigate('Curriculum', undefined, { pop: true });

  return (
    <ScreenWithPadding>
      <ProfileHeader
        title={place.className ? `Curriculum - ${place.className}` : 'Curriculum'}
        goBack={openCurriculum}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {isComplete(place) ? (
          <SubjectList place={place} />
        ) : (
          <Notice text="Please choose a class in the curriculum first." />
        )}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(14), paddingBottom: 40 },
});
