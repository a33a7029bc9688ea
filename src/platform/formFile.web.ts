/** A picked file as one part of a multipart form. */
export async function fileForm({ uri, type, name }: { uri: string; type: string; name: string }) {
  const form = new FormData();
  const content = await (await fetch(uri)).blob();
  form.append('file', new File([content], name, { type }));
  return form;
}
