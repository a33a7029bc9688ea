import { ICON_META, type IconName } from '@/icons/ICON_META';
import { IconView } from '@/icons/IconView';
import { ms } from '@/theme';
import { NamedTiles } from './NamedTiles';

const names = (Object.keys(ICON_META) as IconName[]).filter(
  (name) => ICON_META[name].kind === 'image' && !name.startsWith('local_'),
);

const height = ms(140);

export function PicturesSection() {
  return (
    <NamedTiles
      names={names}
      columns={2}
      height={height}
      renderTile={(name, width) => <IconView icon={name} width={width} height={height} />}
    />
  );
}
