/** How the backend files a picked file away; of the pictures, it takes only JPEG for one. */
export function attachmentTypeOf(type: string) {
  if (type === 'application/pdf') return 'PDF';
  return type === 'image/jpeg' || type === 'image/jpg' ? 'IMAGE' : 'DOCUMENT';
}
