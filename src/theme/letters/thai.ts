import regular from '@fontsource/ibm-plex-sans-thai/400.css?raw';
import medium from '@fontsource/ibm-plex-sans-thai/500.css?raw';
import bold from '@fontsource/ibm-plex-sans-thai/700.css?raw';

const files = import.meta.glob<string>(
  '/node_modules/@fontsource/ibm-plex-sans-thai/files/*-{400,500,700}-normal.woff2',
  { query: '?url', import: 'default', eager: true },
);

export const thai = { regular, medium, bold, files };
