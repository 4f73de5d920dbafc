import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { actingInstituteId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { stampedName } from '@/device/fileName';
import { saveFile } from '@/ui/files/saveFile';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getSchoolMagazineSummary } from './api';
import { MagazineCard } from './MagazineCard';

/** The magazines that the own school has brought out. */
export function SchoolMagazine() {
  const navigation = useNavigation();
  const session = useSession();
  const instituteId = session && actingInstituteId(session);
  const { data, failed, reload } = useLoad(
    ['school magazines', instituteId],
    () => getSchoolMagazineSummary(instituteId),
    { enabled: session !== undefined },
  );
  const question = useQuestion();
  /** The addresses of what is being downloaded. */
  const [saving, setSaving] = useState<readonly string[]>([]);

  async function download(address: string) {
    setSaving((others) => [...others, address]);
    await saveFile(address, stampedName('School_Magazine', address));
    setSaving((others) => others.filter((other) => other !== address));
  }

  return (
    <ScreenWithPadding>
      <ProfileHeader title="School Magazine Summary" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.list}>
        {data?.map((magazine, place) => (
          <MagazineCard
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells two magazines apart
            key={place}
            magazine={magazine}
            saving={saving.includes(magazine.s3url ?? '')}
            onView={download}
            onDownload={(address) =>
              question.ask({
                message: 'Are you sure you want to download this magazine?',
                onDone: () => download(address),
              })
            }
          />
        ))}
        {data?.length === 0 && <Notice text="There are no records to display" />}
        {!data && (failed ? <Notice text="The magazines could not be loaded." onRetry={reload} /> : <Waiting />)}
      </ScrollView>
      <QuestionDialogs question={question} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  list: { gap: moderateScale(12), padding: moderateScale(12) },
});
