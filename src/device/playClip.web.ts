/** Plays a sound once. The returned function ends it early. */
export function playClip(address: string, onStart: () => void) {
  const sound = new Audio(address);
  sound.play().then(onStart, ({ name }: DOMException) => console.log('Clip not played:', name));
  return () => sound.pause();
}
