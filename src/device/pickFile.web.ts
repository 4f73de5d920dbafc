import { browserFile } from './browserFile';
import type * as onPhone from './pickFile';

/** Has to be called within the press: later, a browser opens no file chooser. */
function choose(types: string[], multiple = false) {
  return new Promise<onPhone.PickedFile[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = types.join();
    input.multiple = multiple;
    input.hidden = true;
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])].map(browserFile));
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers forget an input that is no part of the page.
    document.body.append(input);
    input.click();
  });
}

async function chooseOne(types: string[]) {
  const [file] = await choose(types);
  return file ?? null;
}

export const pickPictures: typeof onPhone.pickPictures = ({ limit }) => choose(['image/*'], limit > 1);
export const pickVideo: typeof onPhone.pickVideo = () => chooseOne(['video/*']);
export const pickDocument: typeof onPhone.pickDocument = chooseOne;
