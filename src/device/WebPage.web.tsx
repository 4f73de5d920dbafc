import { useEffect, useRef } from 'react';
import type { WebPageProps } from './WebPage';

/** A frame. Nobody learns whether a page refused to be framed, so the fallback always stands below it. */
export function WebPage({ url, onLoadEnd, onMessage, fallback }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const receive = ({ data, source, origin }: MessageEvent<unknown>) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data, origin);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  const post = (message: string) => frame.current?.contentWindow?.postMessage(message, new URL(url).origin);

  return (
    <>
      <iframe
        ref={frame}
        src={url}
        title="Web page"
        // Everything a page needs except taking the app's own place in the window.
        sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox"
        style={{ flex: 1, border: 0 }}
        onLoad={() => onLoadEnd?.(post)}
      />
      {fallback}
    </>
  );
}
