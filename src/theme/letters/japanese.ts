import regular from '@fontsource/ibm-plex-sans-jp/400.css?raw';
import medium from '@fontsource/ibm-plex-sans-jp/500.css?raw';
import bold from '@fontsource/ibm-plex-sans-jp/700.css?raw';

const files = import.meta.glob<string>(
  '/node_modules/@fontsource/ibm-plex-sans-jp/files/*-{400,500,700}-normal.woff2',
  { query: '?url', import: 'default', eager: true },
);

export const japanese = { regular, medium, bold, files };
