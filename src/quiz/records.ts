/** A student profile that an individual may take the daily quiz as. */
export type LinkedInstituteProfile = {
  id: string;
  instituteName: string;
  /** The student's own name, where the backend tells it: two may be at one school. */
  name?: string;
  imageUrl?: string | null;
  customUrl: string;
};
