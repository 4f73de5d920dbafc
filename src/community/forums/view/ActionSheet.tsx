import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CustomBottomSheet } from '@/ui/CustomBottomSheet';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { SheetClose } from './SheetClose';

type ActionSheetProps = { visible: boolean; actions: MenuAction[]; onClose: () => void };

export const ActionSheet = ({ visible, actions, onClose }: ActionSheetProps) => (
  <CustomBottomSheet visible={visible} onClose={onClose} title="Action">
    <View style={styles.row}>
      {actions.map(({ label, icon = '', onPress }) => (
        <Touchable key={label} onPress={onPress} style={styles.action}>
          <AppIcon name={icon} size={moderateScale(isTablet ? 12 : 20)} color={colors.OldPink} />
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      ))}
      <SheetClose onPress={onClose} />
    </View>
  </CustomBottomSheet>
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row' },
  action: { alignItems: 'center', flex: 1, gap: 8, justifyContent: 'center', minHeight: 64 },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
