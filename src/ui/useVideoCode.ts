import { useEffect, useRef, useState } from 'react';
import type { Video as DeviceVideo } from '@/device/Video';

/** What plays videos, loaded with the first that is wanted; missing until then. */
export function useVideoCode(wanted: boolean, onFailure: () => void) {
  const [Video, setVideo] = useState<typeof DeviceVideo>();
  const fail = useRef(onFailure);
  fail.current = onFailure;

  useEffect(() => {
    if (!wanted || Video) return;
    let stillWanted = true;
    import('@/device/Video').then(
      (module) => stillWanted && setVideo(() => module.Video),
      () => stillWanted && fail.current(),
    );
    return () => {
      stillWanted = false;
    };
  }, [wanted, Video]);

  return Video;
}
