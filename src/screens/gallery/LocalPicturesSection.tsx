import { AppLocalImage, type LocalImageName, LocalImageSizes } from '@/icons/AppLocalImage';
import { ms } from '@/theme';
import { NamedTiles } from './NamedTiles';

const names = Object.keys(LocalImageSizes) as LocalImageName[];

const height = ms(180);

export function LocalPicturesSection() {
  return (
    <NamedTiles
      names={names}
      columns={2}
      height={height}
      renderTile={(name, width) => (
        <AppLocalImage icon={name} width={width} height={height} resizeMode="contain" />
      )}
    />
  );
}
