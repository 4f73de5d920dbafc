import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { RoundAction } from '@/ui/RoundAction';
import { CopyMenu } from './CopyMenu';
import { DownloadDialog } from './DownloadDialog';
import type { ListedAssessment } from './records';
import { useDownload } from './useDownload';

type CardActionsProps = {
  item: ListedAssessment;
  canCopy: boolean;
  /** Who looks at it. */
  viewerId: string | undefined;
};

/** What can be done with an assessment. One without a code is not published, and has nothing to show yet. */
export function CardActions({ item, canCopy, viewerId }: CardActionsProps) {
  const navigation = useNavigation();
  const [asking, setAsking] = useState(false);
  const { busy, download } = useDownload(item, viewerId);
  const { id, code, subject } = item;

  return (
    <>
      <View style={styles.row}>
        <RoundAction
          glyph="View"
          label="View"
          diameter={34}
          disabled={!code}
          disabledColor={FAINT}
          onPress={() =>
            navigation.navigate('AssessmentDetails', { assignmentId: id, code, isFromNewsletter: !subject })
          }
        />
        {canCopy && <CopyMenu item={item} />}
        <RoundAction
          glyph="Download"
          label="Download"
          diameter={34}
          disabled={!code}
          disabledColor={FAINT}
          onPress={() => setAsking(true)}
        />
        {asking && (
          <DownloadDialog
            onClose={() => setAsking(false)}
            onConfirm={(withAnswers) => {
              setAsking(false);
              download(withAnswers);
            }}
          />
        )}
      </View>
      {/* Over the whole card. */}
      {busy && (
        <ActivityIndicator size="large" color={colors.OldPink} accessibilityLabel="Downloading" style={styles.cover} />
      )}
    </>
  );
}

const FAINT = `${colors.OldPink}4D`;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFFB3', borderRadius: 10, zIndex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(16), justifyContent: 'center' },
});
