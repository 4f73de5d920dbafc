/*
 * Shows the file that explains an answer, either as a picture in place or as a large icon to
 * press. It downloads nothing itself: a press hands the address back to the caller.
 */
import { StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { appWindow } from '@/device/window';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type ExplanationFileProps = {
  address: string;
  /** "IMAGE", "PDF" or another. */
  type?: string;
  onDownload: (address: string) => void;
};

/** A picture is shown as it is; any other file can be downloaded. */
export function ExplanationFile({ address, type, onDownload }: ExplanationFileProps) {
  if (type === 'IMAGE')
    return <Picture source={address} contentFit="contain" accessibilityLabel="Explanation" style={styles.picture} />;

  // Anything that is neither IMAGE nor PDF, a missing type too, gets the look of a document.
  const isPdf = type === 'PDF';
  const color = isPdf ? colors.deleteBtn : colors.OldPink;
  return (
    <Touchable
      accessibilityLabel={isPdf ? 'Download PDF' : 'Download document'}
      onPress={() => onDownload(address)}
      style={styles.file}
    >
      <AppIcon name={isPdf ? 'PDF' : 'Doc'} size={ICON} color={color} />
      <AppIcon name="Download" size={ICON / 5} color={color} style={styles.download} />
    </Touchable>
  );
}

/**
 * Must stay above the styles, which read it at once; the component reads it later, when it
 * renders. At 100 the arrow is 20 wide and starts 30 from the left.
 */
const ICON = moderateScale(100);

const styles = StyleSheet.create({
  picture: { height: appWindow.height * 0.4, width: '90%' },
  file: { alignItems: 'center' },
  // On the sheet of paper, above the letters.
  download: { left: ICON * 0.3, position: 'absolute', top: ICON * 0.29 },
});
