import type { ImageSourcePropType } from 'react-native';

/** The build and the development server serve every picture by its name. */
export function pictureSource(name: string): ImageSourcePropType | undefined {
  return { uri: `/pictures/${name}.webp` };
}
