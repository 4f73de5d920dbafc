import { isRecord } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/refusal';
import { sendRequest } from '@/core/api/sendRequest';
import { fileRequest } from '@/core/api/uploadFile';
import type { PickedFile } from '@/device/pickFile';

/** Gives the photo's address. This backend's replies have no envelope. */
export async function uploadPhoto(photo: PickedFile) {
  const response = await sendRequest(fileRequest(Apis.PostImageUpload, ['image', photo], {}));
  const reply: unknown = response?.data;
  if (!isRecord(reply) || !('imageUrl' in reply) || typeof reply.imageUrl !== 'string' || !reply.imageUrl) {
    throw new Refusal('Your photo could not be uploaded. Please try again.');
  }
  return reply.imageUrl;
}
