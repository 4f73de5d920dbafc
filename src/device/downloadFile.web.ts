import type { downloadFile as downloadOnPhone } from './downloadFile';
import { safeName } from './fileName';

/** An ordinary download; the browser shows it. */
export const downloadFile: typeof downloadOnPhone = async (address, name, headers) => {
  const reply = await fetch(address, { headers });
  if (!reply.ok) throw new Error(`The file was answered with ${reply.status}`);

  const content = URL.createObjectURL(await reply.blob());
  Object.assign(document.createElement('a'), { href: content, download: safeName(name) }).click();
  // Some browsers read it a moment later.
  setTimeout(() => URL.revokeObjectURL(content), 60_000);
  return 'opened';
};
