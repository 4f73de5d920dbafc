import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/core/settings';
import { isTablet } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { DialogCard } from '@/ui/DialogCard';
import { Notice } from '@/ui/Notice';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { Waiting } from '@/ui/Waiting';

type TemplateModalProps = { color: string; visible: boolean; onClose: () => void };

/** Until the picture tells its own: that of a sheet of paper. */
const PAPER = 1 / Math.SQRT2;

/** Shows what a newsletter looks like in a colour. */
export const TemplateModal = ({ color, visible, onClose }: TemplateModalProps) => (
  <Overlay visible={visible} label="Preview" onDismiss={onClose}>
    <DialogCard style={styles.card} buttons={<RoundedButton label="Close" onPress={onClose} />}>
      <Preview color={color} />
    </DialogCard>
  </Overlay>
);

function Preview({ color }: { color: string }) {
  const [ratio, setRatio] = useState<number>();
  const [failed, setFailed] = useState(false);

  if (failed) return <Notice text="The preview could not be loaded." onRetry={() => setFailed(false)} />;
  return (
    <View style={[styles.sheet, { aspectRatio: ratio ?? PAPER }]}>
      {ratio === undefined && <Waiting />}
      <Picture
        accessibilityLabel="A newsletter in the chosen color"
        source={`${settings.LAYOUT_PREVIEW_BASE_URL}Pdf-Color${color}.jpg`}
        onLoad={({ source: { width, height } }) => setRatio(width && height ? width / height : PAPER)}
        onError={() => setFailed(true)}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: isTablet ? '50%' : '90%' },
  sheet: { justifyContent: 'center', width: '100%' },
});
