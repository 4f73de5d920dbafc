import { StyleSheet, View } from 'react-native';
import { paddedDate } from '@/core/text/dates';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { Notice } from '@/ui/Notice';
import { RoundAction } from '@/ui/RoundAction';
import type { Magazine } from './records';

type MagazineCardProps = {
  magazine: Magazine;
  /** Its file is on its way. */
  saving: boolean;
  /** Both are given the address of the file. */
  onView: (address: string) => void;
  onDownload: (address: string) => void;
};

export function MagazineCard({ magazine, saving, onView, onDownload }: MagazineCardProps) {
  if (Object.keys(magazine).length === 0) return <Notice text="There are no records to display" />;
  const { createTime, userName, s3url } = magazine;
  const day = paddedDate(createTime);

  return (
    <View role="article" style={styles.card}>
      <FieldLine label="Date" value={day} />
      <FieldLine label="Created by" value={userName} />
      <FieldLine label="View">
        <RoundAction
          glyph="View"
          label={`View, ${day}`}
          busy={saving}
          disabled={!s3url}
          onPress={() => s3url && onView(s3url)}
        />
      </FieldLine>
      <FieldLine label="Download">
        <RoundAction
          glyph="Download"
          label={`Download, ${day}`}
          busy={saving}
          disabled={!s3url}
          onPress={() => s3url && onDownload(s3url)}
        />
      </FieldLine>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(10), padding: moderateScale(14) },
});
