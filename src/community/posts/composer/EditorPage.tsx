import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors, moderateScale } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Overlay } from '@/ui/Overlay';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

type EditorPageProps = {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  busy: boolean;
  onCancel: () => void;
  onPost: () => void;
  /** There is no place to post in. */
  locked?: boolean;
  /** What is asked and told over the page. */
  notices: ReactNode;
  /** The fields. */
  children: ReactNode;
};

/** The page on which something new is written. */
export const EditorPage = ({ visible, label, busy, onCancel, onPost, locked, notices, children }: EditorPageProps) => (
  <Overlay visible={visible} label={label} onDismiss={onCancel} animation="slide">
    <SafeAreaView style={styles.page}>
      <ScreenWithPadding>
        <FormScroll style={styles.fields}>
          {children}
          <View style={styles.buttons}>
            <RoundedButton outlined label="Cancel" onPress={onCancel} style={styles.button} />
            <RoundedButton label="Post" onPress={onPost} disabled={locked} style={styles.button} />
          </View>
        </FormScroll>
      </ScreenWithPadding>
    </SafeAreaView>
    <OverlayLoader visible={busy} />
    {notices}
  </Overlay>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.lightGray, flex: 1, width: '100%' },
  fields: { gap: moderateScale(14), padding: moderateScale(16) },
  buttons: { flexDirection: 'row', gap: moderateScale(12), marginTop: 8 },
  button: { flexBasis: 0 },
});
