/** The server's description of a form field or document: whether it is required, and its current value. */
export type FormAttribute = {
  attribute: string;
  value?: unknown;
  is_required?: boolean | number;
  is_readonly?: boolean | number;
  label?: string;
  description?: string;
  /** Documents only: the document's icon, the picture sent before, and examples of good and bad pictures. */
  icon_png_3x?: string;
  file_url?: string;
  document_code?: string;
  guideline?: unknown;
};

/** An entry of the server's option lists. */
export type NamedEntry = { id: number | string; name: string };
