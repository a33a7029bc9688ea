import { CameraType, launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { fitPhoto, type Photo, type PhotoBounds } from './photo';
import { taps } from './taps';

export const camera = {
  /** One photo by the back lens, not kept in the gallery; nothing when the customer backs out. */
  async take(bounds: PhotoBounds): Promise<Photo | undefined> {
    taps.turn();
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera is not allowed');
    const { assets } = await launchCameraAsync({
      cameraType: CameraType.back,
      mediaTypes: ['images'],
    });
    return assets?.[0] && fitPhoto(assets[0], bounds);
  },
};
