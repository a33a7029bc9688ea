/*
 * Takes avatars and identity documents from signed-in customers, keeps them in maps that belong to
 * the world, and serves the avatars again. Each upload gets a random name. An avatar's name is
 * written into the user as part of an address, while a document's goes back to the client, which
 * has to send it with a verification request.
 */
import { refuse, refuseField } from '../answers.ts';
import { family, openFamily } from '../families.ts';
import { worldState } from '../world.ts';

/** What customers sent to prove who they are, by the name that the backend gave it. */
export const documentsOf = worldState(() => new Map<string, File>());

const picturesOf = worldState(() => new Map<string, File>());

export const userFiles = family('/user-files/v1');

userFiles.post('/avatar', async (context) => {
  const { customer, world } = context.var;
  const { file } = await context.req.parseBody();
  // A missing field or plain text is not a File, so it is refused like a file of the wrong type.
  if (!(file instanceof File) || !file.type.startsWith('image/')) {
    return refuseField('file', 'Please choose a picture.');
  }
  const id = crypto.randomUUID();
  picturesOf(world).set(id, file);
  customer.user.avatar = `${new URL(context.req.url).origin}/api/pictures/${id}`;
  return context.json({});
});

const largestDocument = 10 * 1024 * 1024;

userFiles.post('/verification', async (context) => {
  const { file } = await context.req.parseBody();
  if (!(file instanceof File) || !/^(image\/|application\/pdf)/.test(file.type)) {
    return refuseField('file', 'Please choose a picture or a PDF file.');
  }
  if (file.size > largestDocument) return refuseField('file', 'The file is larger than 10 MB.');
  // The random part keeps two uploads with the same file name apart.
  const fileName = `${crypto.randomUUID()}-${file.name}`;
  documentsOf(context.var.world).set(fileName, file);
  return context.json({ fileName });
});

/** Pictures are shown by their address alone. */
export const pictures = openFamily('/pictures');

pictures.get('/:id', (context) => {
  const file = picturesOf(context.get('world')).get(context.req.param('id'));
  if (!file) return refuse(404, 'This picture does not exist.');
  // The type given at upload is sent back with the picture.
  return new Response(file, { headers: { 'Content-Type': file.type } });
});
