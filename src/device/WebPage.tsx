import { type ReactElement, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { isWebAddress } from './openAddress';

/** Sends a text to the page's own window, as long as it still shows the origin that was opened. */
export type PostToPage = (message: string) => void;

export type WebPageProps = {
  url: string;
  /** Whether the page may go to an address. A browser decides this itself. */
  mayLoad?: (address: string) => boolean;
  /** Takes links that are no web pages, as to a mail; without it they lead nowhere. A browser follows them itself. */
  onOtherLink?: (address: string) => void;
  onLoadEnd?: (post: PostToPage) => void;
  /** A text from the page, with the address or origin that sent it. */
  onMessage?: (message: string, sender: string) => void;
  /** Offered where the page may not be seen. */
  fallback: ReactElement;
};

const REMOVE_ADVERTISING = `
  document.querySelectorAll('.ad-class, .another-ad-class').forEach((element) => element.remove());
  document.querySelectorAll('video, audio').forEach((element) => {
    element.autoplay = false;
    element.pause();
  });
  true;`;

/** A web page inside the app. */
export function WebPage({ url, mayLoad, onOtherLink, onLoadEnd, onMessage, fallback }: WebPageProps) {
  const view = useRef<WebView>(null);
  // The system may end a page's process to gain memory; a new view loads the page again.
  const [generation, setGeneration] = useState(0);
  const startAgain = () => setGeneration((last) => last + 1);

  const post = (message: string) => {
    const values = [message, new URL(url).origin].map((value) => JSON.stringify(value));
    view.current?.injectJavaScript(`window.postMessage(${values.join()}); true;`);
  };

  const mayStart = (address: string) => {
    if (isWebAddress(address)) return mayLoad?.(address) ?? true;
    if (address.startsWith('about:')) return true;
    onOtherLink?.(address);
    return false;
  };

  return (
    <WebView
      key={generation}
      ref={view}
      source={{ uri: url }}
      domStorageEnabled
      allowFileAccess={false}
      javaScriptCanOpenWindowsAutomatically={false}
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      contentMode="mobile"
      setBuiltInZoomControls={false}
      injectedJavaScript={REMOVE_ADVERTISING}
      // What is not on this list would be opened in other apps, without anybody's press.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => mayStart(request.url)}
      onLoadEnd={() => onLoadEnd?.(post)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onError={({ nativeEvent }) => console.warn('Page failed:', nativeEvent.code, nativeEvent.description)}
      onHttpError={({ nativeEvent }) => console.warn('Page failed:', nativeEvent.statusCode)}
      onContentProcessDidTerminate={startAgain}
      onRenderProcessGone={startAgain}
      renderError={() => fallback}
    />
  );
}
