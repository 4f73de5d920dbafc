import { type ReactElement, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

/** Sends a text to the page's own window, as long as it still shows the origin that was opened. */
export type PostToPage = (message: string) => void;

export type WebPageProps = {
  url: string;
  /** Whether the page may go to an address. A browser decides this itself. */
  mayLoad?: (address: string) => boolean;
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
export function WebPage({ url, mayLoad, onLoadEnd, onMessage, fallback }: WebPageProps) {
  const view = useRef<WebView>(null);
  // The system may end a page's process to gain memory; a new view loads the page again.
  const [generation, setGeneration] = useState(0);
  const startAgain = () => setGeneration((last) => last + 1);

  const post = (message: string) => {
    const values = [message, new URL(url).origin].map((value) => JSON.stringify(value));
    view.current?.injectJavaScript(`window.postMessage(${values.join()}); true;`);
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
      onShouldStartLoadWithRequest={(request) => mayLoad?.(request.url) ?? true}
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
