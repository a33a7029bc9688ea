import type { ComponentType } from 'react';

interface GallerySection {
  title: string;
  load: () => Promise<ComponentType>;
}

/** Each shared piece adds a section here; it is fetched when it is opened. */
export const sections: GallerySection[] = [
  { title: 'Colours', load: () => import('./ColorsSection').then((m) => m.ColorsSection) },
  { title: 'Text styles', load: () => import('./TextSection').then((m) => m.TextSection) },
  { title: 'Icons', load: () => import('./IconsSection').then((m) => m.IconsSection) },
  { title: 'Pictures', load: () => import('./PicturesSection').then((m) => m.PicturesSection) },
  {
    title: 'Local pictures',
    load: () => import('./LocalPicturesSection').then((m) => m.LocalPicturesSection),
  },
];
