/** A student profile that an individual may take the daily quiz as. */
export type LinkedInstituteProfile = {
  id: string;
  instituteName: string;
  imageUrl?: string | null;
  customUrl: string;
};
