import type { Plugin } from 'vite';

/**
 * The entry opens the protected store before it imports the app. This lets the browser fetch the
 * app's files meanwhile.
 */
export function preloadStart(module: string): Plugin {
  return {
    name: 'preload-start',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle }) {
        const chunks = Object.values(bundle ?? {}).filter((item) => item.type === 'chunk');
        const files = new Set<string>();
        const collect = (file: string) => {
          if (files.has(file)) return;
          files.add(file);
          chunks.find((chunk) => chunk.fileName === file)?.imports.forEach(collect);
        };
        const start = chunks.find((chunk) => chunk.facadeModuleId?.endsWith(module));
        if (start) collect(start.fileName);
        const styles = chunks
          .filter((chunk) => files.has(chunk.fileName))
          .flatMap((chunk) => [...(chunk.viteMetadata?.importedCss ?? [])]);
        const link = (rel: string) => (file: string) => ({
          tag: 'link',
          attrs: { rel, crossorigin: true, href: `/${file}` },
          injectTo: 'head' as const,
        });
        return [...Array.from(files, link('modulepreload')), ...styles.map(link('stylesheet'))];
      },
    },
  };
}
