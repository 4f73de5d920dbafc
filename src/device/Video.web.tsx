import { useEffect, useImperativeHandle, useRef } from 'react';
import type { VideoProps } from './Video';

export function Video({ ref, address, onLength, onTime, onEnd, onRefuse, onFailure }: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  const refuse = useRef(onRefuse);
  refuse.current = onRefuse;

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  useEffect(() => {
    const video = element.current;
    video?.play().catch(({ name }: DOMException) => {
      // What else may go wrong is told by the element itself.
      if (name === 'NotAllowedError') refuse.current();
    });
    // A video that is only taken out of the page may play on.
    return () => video?.pause();
  }, []);

  return (
    // biome-ignore lint/a11y/useMediaCaption: people's own videos come without
    <video
      ref={element}
      src={address}
      playsInline
      loop={!onEnd}
      onLoadedMetadata={({ currentTarget: { duration } }) => Number.isFinite(duration) && onLength(duration)}
      onTimeUpdate={({ currentTarget }) => onTime(currentTarget.currentTime)}
      onEnded={onEnd}
      onError={onFailure}
      style={{ height: '100%', inset: 0, objectFit: 'cover', position: 'absolute', width: '100%' }}
    />
  );
}
