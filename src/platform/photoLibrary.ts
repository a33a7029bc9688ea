import { launchImageLibraryAsync } from 'expo-image-picker';
import { fitPhoto, type Photo, type PhotoBounds } from './photo';
import { taps } from './taps';

export const photoLibrary = {
  /** One picture of the customer's choice; nothing when they leave without one. */
  async pick(bounds: PhotoBounds): Promise<Photo | undefined> {
    taps.turn();
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    return assets?.[0] && fitPhoto(assets[0], bounds);
  },
};

/** Whether a picker failed because the customer keeps the app from their photos. */
export const isPermissionMissing = (error: unknown) =>
  (error as { code?: string } | undefined)?.code === 'ERR_USER_REJECTED_PERMISSIONS';
