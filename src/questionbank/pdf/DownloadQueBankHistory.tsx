import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { bankUserId, downloadsInstituteId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { MessageModal } from '@/ui/MessageModal';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getDownloadQuesBankHistory } from './api';
import { DownloadCard } from './DownloadCard';
import { QuestionModal } from './QuestionModal';
import { usePastDownloads } from './usePastDownloads';

/** The files that were made of questions, to be looked at or downloaded again. */
export function DownloadQueBankHistory() {
  const navigation = useNavigation();
  const session = useSession();
  const userId = session && bankUserId(session);
  const instituteId = session && downloadsInstituteId(session);
  const list = usePagedLoad(
    ['question bank files', userId, instituteId],
    (page) => getDownloadQuesBankHistory({ userId, instituteId, page }),
    ({ id }) => id,
    { enabled: session !== undefined },
  );
  const { questions, close, view, confirmation, download, busy, message, closeMessage } = usePastDownloads();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Download Question Bank History" goBack={navigation.goBack} />
      <LongList
        data={list.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <DownloadCard record={item} onView={() => view(item)} onDownload={() => download(item)} />
        )}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          <ListEnd list={list} what="downloads" waiting={<Waiting />} empty={<Notice text="No record to display" />} />
        }
        contentContainerStyle={styles.content}
      />
      <QuestionModal visible={questions !== undefined} questions={questions ?? []} onClose={close} />
      <QuestionDialogs question={confirmation} />
      <OverlayLoader visible={busy} />
      <MessageModal visible={message !== ''} message={message} onClose={closeMessage} />
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { padding: moderateScale(12) },
  gap: { height: moderateScale(12) },
});
