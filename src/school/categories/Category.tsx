import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { CategorySets } from './CategorySets';
import { useClassCategories } from './useClassCategories';

/** Where a school chooses the news of its classes. */
export function Category() {
  const navigation = useNavigation();
  const { viewerId, school, failed, retry } = useClassCategories();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Category" goBack={navigation.goBack} />
      <FormScroll style={styles.content}>
        {school ? (
          <CategorySets {...school} />
        ) : failed ? (
          <Notice text="The categories could not be loaded." onRetry={retry} />
        ) : (
          <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(90)} />} />
        )}
      </FormScroll>
      <PromotionScreen screenName="CONFIGURATION" userId={viewerId} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(14), paddingBottom: 40 },
});
