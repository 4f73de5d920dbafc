/*
 * Stacks the preview's parts in one scrolling page, with the header, top box and feed drawn twice:
 * first with the side panel, then with the post box.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { Feeds } from './Feeds';
import { LeftPanel } from './LeftPanel';
import { PostPopup } from './PostPopup';
import { TopBox } from './TopBox';

/** A drawing of a community's pages: nothing in it is loaded, kept or sent. */
export function Murmo() {
  // Both headers share this goBack. The two Feeds share no state, so each opens its own comments
  // sheet.
  const { goBack } = useNavigation();

  return (
    <ScrollView style={styles.screen}>
      <View>
        <ProfileHeader title="Murmo" goBack={goBack} />
        <TopBox />
        <Feeds />
        <LeftPanel />
      </View>
      <ProfileHeader title="Murmo" goBack={goBack} />
      <TopBox />
      <PostPopup />
      <Feeds />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.primaryWhite } });
