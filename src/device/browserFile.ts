import { fileType } from './fileType';
import type { PickedFile } from './pickFile';

/** A browser's file as the app passes it on. */
export function browserFile(given: File): PickedFile {
  const { name } = given;
  const type = fileType(name, given.type);
  // A form sends the type that the file itself has.
  const file = given.type ? given : new File([given], name, { type });
  return { uri: URL.createObjectURL(file), name, type, size: file.size, file };
}
