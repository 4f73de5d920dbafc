import { StyleSheet } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import type { NoticeModalProps } from './ApprovalNotice';
import { SupportLink } from './SupportLink';

/** For somebody who may not post or comment for a time. */
export const PostingRestrictedModal = ({ isVisible, onClose }: NoticeModalProps) => (
  <Overlay visible={isVisible} label="Posting Restricted">
    <DialogCard style={styles.card} buttons={<RoundedButton label="OK" onPress={onClose} />}>
      <AppIcon name="Tool-Tip_Stroke" size={moderateScale(isTablet ? 30 : 50)} color="#FFB300" />
      <DialogText accessibilityRole="header" style={styles.title}>
        Posting Restricted
      </DialogText>
      <DialogText>
        Your ability to post and comment has been temporarily disabled due to multiple reports on your content. For
        further assistance, please contact your school admin or the Zentrovia support team at
      </DialogText>
      <DialogText>
        <SupportLink by="mail" color={colors.OldPink} />
      </DialogText>
    </DialogCard>
  </Overlay>
);

const styles = StyleSheet.create({
  card: { boxShadow: '0 4px 16px #00000040', width: isTablet ? '60%' : '80%' },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
});
