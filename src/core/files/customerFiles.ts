import { onSignOut } from '@/core/session/signOut';
import { files } from '@/platform/files';
import { pictureCache } from '@/platform/pictureCache';

const inCache = (name: string) => `${files.cacheDirectory}/${name}`;

/** Where a customer's files lie. The names of the last three are those of the kits that fill them. */
export const customerFiles = {
  recoveryCodes: inCache('recovery-codes.txt'),
  yearCard: inCache('velmora-2025.png'),
  downloads: inCache('ib-area-downloads'),
  photos: inCache('ImagePicker'),
  fittedPhotos: inCache('ImageManipulator'),
  documents: inCache('DocumentPicker'),
};

/** Other apps may still read a file after its share sheet has closed, so it goes later. */
export function deleteCustomerFiles() {
  for (const path of Object.values(customerFiles)) files.remove(path).catch(() => {});
}

onSignOut(deleteCustomerFiles);
onSignOut(pictureCache.clear);
