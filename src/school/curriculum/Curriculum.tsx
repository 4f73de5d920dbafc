import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { CurriculumEditor } from './CurriculumEditor';
import { useCurriculum } from './useCurriculum';

/** Where a school sets up what it teaches. */
export function Curriculum() {
  const navigation = useNavigation();
  const { curriculum, retry } = useCurriculum();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Curriculum" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.hint}>Based on this curriculum selection assessment will be personalized for students</Text>
        {curriculum ? (
          <CurriculumEditor {...curriculum} />
        ) : retry ? (
          <Notice text="The curriculum could not be loaded." onRetry={retry} />
        ) : (
          <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(110)} />} />
        )}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(14), paddingBottom: 40 },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
