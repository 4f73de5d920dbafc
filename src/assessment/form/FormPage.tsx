import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isSame } from '@/core/isSame';
import { moderateScale } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { FormScroll } from '@/ui/form/FormScroll';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

type FormPageProps = {
  title: string;
  /** What could not be loaded, where it did not come. */
  what?: string;
  /** What would be lost. Once that has changed, leaving has to be confirmed. */
  values?: object;
  /** What the form starts with is on its way. */
  loading?: boolean;
  /** Asks for it again, where it did not come. */
  onRetry?: () => void;
  children?: ReactNode;
};

/** The frame of a form that asks before it is left. */
export function FormPage({ title, what = 'assessment', values, loading = false, onRetry, children }: FormPageProps) {
  const navigation = useNavigation();
  const [first] = useState(values);
  // It would else lead to another tab.
  useFocusEffect(useCallback(() => handleBackKey(navigation.goBack), [navigation]));
  useUnsavedWork(!isSame(first, values));

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <FormScroll style={styles.content}>
        {onRetry && <Notice text={`The ${what} could not be loaded.`} onRetry={onRetry} />}
        {children}
      </FormScroll>
      <OverlayLoader visible={loading} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(14), paddingBottom: 40 },
});
