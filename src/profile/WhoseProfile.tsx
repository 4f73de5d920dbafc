import { StyleSheet } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { Attachment } from '@/core/records/attachments';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { ViewedAs } from '@/ui/ViewedAs';

type WhoseProfileProps = {
  /** What kind of account it is. */
  type?: string;
  instituteName?: string;
  photo?: Attachment | null;
};

/** The top of a profile that only the institute can change. */
export const WhoseProfile = ({ type, instituteName, photo }: WhoseProfileProps) => (
  <>
    <ViewedAs role={type} name={instituteName} />
    <Picture source={photo?.attachmentUrl || defaultUserProfilePicture} style={styles.photo} />
  </>
);

const PHOTO = moderateScale(120);

const styles = StyleSheet.create({
  photo: {
    alignSelf: 'center',
    backgroundColor: colors.lightGray,
    borderColor: colors.lowGrey,
    borderRadius: PHOTO / 2,
    borderWidth: 1,
    height: PHOTO,
    width: PHOTO,
  },
});
