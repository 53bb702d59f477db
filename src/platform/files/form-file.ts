/**
 * What `toFormFile` takes; on phones this very object goes into the form.
 */
export interface FormFile {
  uri: string;
  name: string;
  type: string;
}
