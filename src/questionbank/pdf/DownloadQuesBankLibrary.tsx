import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { MessageModal } from '@/ui/MessageModal';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { BuilderFields } from './BuilderFields';
import { CandidateRow } from './CandidateRow';
import { DownloadBar } from './DownloadBar';
import { OfferTicks } from './OfferTicks';
import { withToggled } from './offer';
import { useBuilder } from './useBuilder';

/** Makes a PDF of questions. */
export function DownloadQuesBankLibrary() {
  const navigation = useNavigation();
  const builder = useBuilder(useSession());
  const { offer, setOffer, busy, message, setMessage } = builder;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Download Question Bank Library" goBack={navigation.goBack} />
      <LongList
        data={offer?.questions}
        extraData={offer}
        keyExtractor={({ _id }) => _id}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={styles.top}>
            <BuilderFields builder={builder} />
            {offer && <OfferTicks builder={builder} offer={offer} />}
          </View>
        }
        renderItem={({ item }) => (
          <CandidateRow
            question={item}
            selected={offer?.selected.includes(item._id) ?? false}
            onToggle={() => offer && setOffer(withToggled(offer, item._id))}
          />
        )}
        ListEmptyComponent={
          <Notice text="No questions match your selected filters. Please adjust your filters and try again." />
        }
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.content}
      />
      <DownloadBar builder={builder} />
      <OverlayLoader visible={busy} />
      <MessageModal visible={message !== ''} message={message} onClose={() => setMessage('')} />
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { padding: moderateScale(12) },
  top: { gap: moderateScale(12), paddingBottom: moderateScale(12) },
  gap: { height: moderateScale(8) },
});
