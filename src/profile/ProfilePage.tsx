import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { FormScroll } from '@/ui/form/FormScroll';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

type ProfilePageProps = {
  title: string;
  onBack: () => void;
  /** Covers the page while it loads or saves. */
  busy: boolean;
  /** Offers to load the profile again, where that has failed. */
  onRetry?: () => void;
  children: ReactNode;
};

/** The frame of the pages on which people see their own profile. */
export const ProfilePage = ({ title, onBack, busy, onRetry, children }: ProfilePageProps) => (
  <ScreenWithPadding>
    <ProfileHeader title={title} goBack={onBack} />
    <View style={styles.page}>
      <FormScroll style={styles.content}>
        {onRetry && <Notice text="The profile could not be loaded." onRetry={onRetry} />}
        {children}
      </FormScroll>
    </View>
    <OverlayLoader visible={busy} />
  </ScreenWithPadding>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.primaryWhite, flex: 1 },
  content: { gap: 16, padding: 20, paddingBottom: 40 },
});
