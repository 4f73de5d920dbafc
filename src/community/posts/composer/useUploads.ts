/*
 * Lets someone pick files of one kind, checks them, adds them to the caller's list and uploads
 * them side by side. The list belongs to the caller and is changed only through functions of its
 * newest state, so uploads that report progress at the same time do not overwrite each other. The
 * hook itself keeps one abort controller per key, which stops a transfer when its entry leaves the
 * list or the component unmounts.
 */
import { useEffect, useRef } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { Refusal } from '@/core/api/refusal';
import type { Transfer } from '@/core/api/sendRequest';
import { uploadFile } from '@/core/api/uploadFile';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { type PickedFile, pickDocument, pickPictures, pickVideo } from '@/device/pickFile';
import { convertPDF } from './api';
import { type FileKind, refusalOfFiles, type Upload, withoutFile } from './fileRules';

const PICTURES_AT_ONCE = 5;

/**
 * Turns one file or a cancelled choice into a list of one or none, so that pick treats each kind
 * alike.
 */
const single = (file: PickedFile | null) => (file ? [file] : []);

const pickers: Record<FileKind, () => Promise<PickedFile[]>> = {
  IMAGE: () => pickPictures({ limit: PICTURES_AT_ONCE }),
  THUMBNAIL: () => pickPictures({ limit: 1 }),
  VIDEO: () => pickVideo().then(single),
  PDF: () => pickDocument(['application/pdf']).then(single),
};

/**
 * A PDF is converted and gives a document; the other kinds are uploaded and give an id. A
 * thumbnail goes up as an IMAGE.
 */
async function store({ kind, file }: Upload, userId: string, transfer: Transfer): Promise<Partial<Upload>> {
  if (kind === 'PDF') return { document: await convertPDF(file, userId, transfer) };
  const attachmentType = kind === 'VIDEO' ? 'VIDEO' : 'IMAGE';
  const { id } = await uploadFile(file, { attachmentType, userId }, transfer);
  return { id };
}

type UploadsOptions = {
  userId: string;
  uploads: Upload[];
  /** Changes the newest list. */
  change: (next: (uploads: Upload[]) => Upload[]) => void;
  /** Not everything that was picked is uploaded. */
  onRefusal: (reason: string) => void;
};

/** Uploads each file as soon as it is picked. One that fails stays, to be sent again. */
export function useUploads({ userId, uploads, change, onRefusal }: UploadsOptions) {
  const transfers = useRef(new Map<string, AbortController>());
  const count = useRef(0);

  // What was removed from the list is sent no further.
  useEffect(() => {
    // Runs at each change of the list, progress included; aborting a controller a second time does
    // nothing.
    for (const [key, transfer] of transfers.current) if (!uploads.some((each) => each.key === key)) transfer.abort();
  }, [uploads]);

  useEffect(() => {
    // The map stays the same object, so the cleanup also reaches transfers that were started after
    // the first render.
    const { current } = transfers;
    return () => {
      for (const transfer of current.values()) transfer.abort();
    };
  }, []);

  // Also sends a failed entry again: the key stays, while a new controller, a share of 0 and an
  // empty reason replace what the last attempt left.
  async function send(upload: Upload) {
    const { key } = upload;
    const transfer = new AbortController();
    transfers.current.set(key, transfer);
    // One that was removed meanwhile stays out of the list.
    const update = (part: Partial<Upload>) =>
      change((list) => list.map((each) => (each.key === key ? { ...each, ...part } : each)));
    update({ state: 'running', share: 0, reason: undefined });
    try {
      const stored = await store(upload, userId, { onProgress: (share) => update({ share }), signal: transfer.signal });
      update({ ...stored, state: 'stored' });
    } catch (problem) {
      // Only a Refusal brings its own message to the list; other failures, or an empty message,
      // get the general sentence.
      update({ state: 'failed', reason: (problem instanceof Refusal && problem.message) || SOMETHING_WENT_WRONG });
    }
  }

  async function pick(kind: FileKind) {
    const chosen = await pickers[kind]().catch((problem) => {
      console.warn('No file could be picked:', describeFailure(problem));
      onRefusal(SOMETHING_WENT_WRONG);
      return [];
    });
    // Of 7 chosen files the first 5 go on, and the last line of pick tells of it. A refusal below
    // adds none of them.
    const files = chosen.slice(0, PICTURES_AT_ONCE);
    const refusal = refusalOfFiles(kind, files);
    if (refusal) return onRefusal(refusal);
    const picked = files.map((file): Upload => {
      // Keys count up and are not used again after a removal, so the same file picked twice makes
      // two separate entries.
      count.current += 1;
      return { key: String(count.current), kind, file, state: 'running', share: 0 };
    });
    // Has to come before send, whose updates change only entries that are already in the list.
    change((list) => [...list, ...picked]);
    for (const upload of picked) send(upload);
    if (chosen.length > files.length) onRefusal(`Only the first ${files.length} pictures were added.`);
  }

  const remove = (upload: Upload) => change((list) => withoutFile(list, upload));

  return { pick, send, remove };
}
