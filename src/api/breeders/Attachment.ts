/** A document kept with a breeder. */
export type Attachment = {
  id: number;
  title: string;
  description?: string | null;
  filename: string;
  filesize: number;
  filetype: string;
  thumbnail?: string | null;
  created_at: string;
};
