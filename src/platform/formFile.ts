/** A file of the device as one part of a multipart form. */
export async function fileForm(file: { uri: string; type: string; name: string }) {
  const form = new FormData();
  // The phone's form data reads the file by its address.
  form.append('file', file as unknown as Blob);
  return form;
}
