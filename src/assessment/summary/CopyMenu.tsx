import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import type { ListedAssessment } from './records';

/** Begins a new assessment with what this one holds. */
export function CopyMenu({ item }: { item: ListedAssessment }) {
  const navigation = useNavigation();
  const form = item.faculty?.assessementCreateFromNewsletter ? 'CreateNewsAssessment' : 'CreateAssessment';
  const copy = () => navigation.navigate(form, { assessmentId: item.id, formSubmitType: 'COPY', facultyId: null });

  return (
    <PopoverMenu
      label="More"
      actions={[{ label: 'Copy', onPress: copy }]}
      trigger={({ ref, open, expanded }) => (
        <Touchable ref={ref} accessibilityLabel="More" aria-expanded={expanded} onPress={open} style={styles.disc}>
          <AppIcon name="Ellipsis-Vertical" size={moderateScale(17)} color={colors.primaryWhite} />
        </Touchable>
      )}
    />
  );
}

const DIAMETER = moderateScale(34);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
});
