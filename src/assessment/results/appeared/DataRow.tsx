import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import type { AppearedRow } from '../records';
import { type Column, NAME_WIDTH, WIDTH } from './columns';

type DataRowProps = { row: AppearedRow; columns: readonly Column[]; view?: ReactNode };

/** One candidate's result. */
export function DataRow({ row, columns, view }: DataRowProps) {
  const { attachment, username = '' } = row;

  return (
    <View role="row" style={styles.row}>
      <View role="cell" style={[styles.cell, styles.person]}>
        <Picture source={attachment?.attachmentUrl || defaultUserProfilePicture} style={styles.photo} />
        <Text numberOfLines={2} style={styles.name}>
          {username}
        </Text>
      </View>
      {columns.map(({ title, width, textOf }) => (
        <View key={title} role="cell" style={[styles.cell, { width }]}>
          <Text style={styles.text}>{textOf(row)}</Text>
        </View>
      ))}
      {view && (
        <View role="cell" style={[styles.cell, { width: WIDTH }]}>
          {view}
        </View>
      )}
    </View>
  );
}

const PHOTO = moderateScale(30);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    minHeight: 56,
    paddingVertical: 6,
  },
  cell: { paddingHorizontal: moderateScale(8) },
  person: { alignItems: 'center', flexDirection: 'row', gap: 8, width: NAME_WIDTH },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.description },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
});
