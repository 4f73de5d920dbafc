import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/core/theme';
import { keepPage } from '@/device/keepPage';
import { FormScroll } from '@/ui/form/FormScroll';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { useGuardedExit } from '../useGuardedExit';

type FormPageProps = {
  title: string;
  /** What could not be loaded, where it did not come. */
  what?: string;
  /** What the form is filled in with. Once that has changed, leaving has to be confirmed. */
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
  const leaving = useQuestion();
  const [first] = useState(values);
  const isChanged = values !== first;

  const goBack = () =>
    isChanged
      ? leaving.ask({ message: 'Are you sure you want to go back?', onDone: navigation.goBack })
      : navigation.goBack();
  useGuardedExit(goBack);
  useEffect(() => (isChanged ? keepPage() : undefined), [isChanged]);

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={goBack} />
      <FormScroll style={styles.content}>
        {onRetry && !loading && <Notice text={`The ${what} could not be loaded.`} onRetry={onRetry} />}
        {children}
      </FormScroll>
      <QuestionDialogs question={leaving} />
      <OverlayLoader visible={loading} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(14), paddingBottom: 40 },
});
