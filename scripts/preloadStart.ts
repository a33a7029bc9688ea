import type { Plugin, Rolldown } from 'vite';

/**
 * The entry opens the protected store before it imports the app. This lets the browser fetch the
 * app meanwhile, and puts all of its own modules that start with it into one file.
 */
export function preloadStart(entry: string, module: string): Plugin {
  let root = '';
  let files: Map<string, string> | undefined;

  /** Names the file of each own module that runs with the entry or with the app. */
  function divide(context: Rolldown.ChunkingContext) {
    const found = new Map<string, string>();
    const collect = (id: string, file: string) => {
      // Packages are left to the bundler, which knows what of them is used where.
      if (found.has(id) || id.includes('/node_modules/')) return;
      found.set(id, file);
      for (const next of context.getModuleInfo(id)?.importedIds ?? []) collect(next, file);
    };
    collect(`${root}${entry}`, 'entry');
    collect(`${root}${module}`, 'start');
    // Itself it stays apart: whoever uses some of the others must not start the app.
    found.delete(`${root}${module}`);
    return found;
  }

  const group = (file: string, priority: number): Rolldown.CodeSplittingGroup => ({
    priority,
    name(id, context) {
      files ??= divide(context);
      return files.get(id) === file ? file : null;
    },
  });

  // The entry's file comes first: the app's must not run before the entry has called for it.
  const groups = [group('entry', 2), group('start', 1)];

  return {
    name: 'preload-start',
    apply: 'build',
    config: () => ({
      build: { rolldownOptions: { output: { codeSplitting: { groups } } } },
    }),
    configResolved(config) {
      root = config.root;
    },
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
        const start = chunks.find((chunk) => chunk.facadeModuleId === `${root}${module}`);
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
