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
  { title: 'Buttons', load: () => import('./ButtonsSection').then((m) => m.ButtonsSection) },
  { title: 'Sheets', load: () => import('./SheetsSection').then((m) => m.SheetsSection) },
  {
    title: 'Alerts, toasts and bars',
    load: () => import('./MessagesSection').then((m) => m.MessagesSection),
  },
  {
    title: 'Styled texts',
    load: () => import('./StyledTextsSection').then((m) => m.StyledTextsSection),
  },
  { title: 'Headers', load: () => import('./HeadersSection').then((m) => m.HeadersSection) },
  { title: 'Inputs', load: () => import('./InputsSection').then((m) => m.InputsSection) },
  { title: 'Choices', load: () => import('./ChoicesSection').then((m) => m.ChoicesSection) },
  { title: 'Tabs', load: () => import('./TabsSection').then((m) => m.TabsSection) },
  {
    title: 'Rows and message boxes',
    load: () => import('./RowsSection').then((m) => m.RowsSection),
  },
  {
    title: 'Accounts and wallets',
    load: () => import('./AccountsSection').then((m) => m.AccountsSection),
  },
  { title: 'Charts', load: () => import('./ChartsSection').then((m) => m.ChartsSection) },
  { title: 'Photos and files', load: () => import('./FilesSection').then((m) => m.FilesSection) },
];
