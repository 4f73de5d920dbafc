import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { WebPage } from '@/device/WebPage';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ViewInBrowser } from '@/ui/ViewInBrowser';
import { Waiting } from '@/ui/Waiting';
import { isOwnPage, mayLoad } from './rules';
import { useWebPage } from './useWebPage';

export function CommonWebView() {
  const { url = '', title = '', staticPage } = useParams('CommonWebview');
  const isFocused = useIsFocused();
  const { loading, handleLoadEnd, handleMessage, goBack } = useWebPage(url);

  return (
    <ScreenWithPadding>
      <ProfileHeader title={staticPage ? '' : title} goBack={goBack} />
      <View style={styles.page}>
        {/* A covered page neither plays on nor commands the app; it starts afresh when its screen is back. */}
        {isFocused && (
          <WebPage
            key={url}
            url={url}
            mayLoad={mayLoad}
            onOtherLink={isOwnPage(url) ? openAddress : undefined}
            onLoadEnd={handleLoadEnd}
            onMessage={handleMessage}
            fallback={<ViewInBrowser url={url} />}
          />
        )}
        {loading && (
          <View style={styles.loading}>
            <Waiting />
          </View>
        )}
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.primaryWhite },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFFB3',
    // The way to the browser stays open while a page hangs.
    pointerEvents: 'none',
  },
});
