import type { Plugin, Rolldown } from 'vite';

/**
 * The entry opens the protected store before it imports the app. This lets the browser fetch the
 * app meanwhile, in two files: what it stands on, which runs while the store opens, and all of its
 * own that runs with the start, the first screen included. `later` gathers likewise, each in one
 * file, what the steps behind it need: by themselves they would be dozens of small ones.
 */
export function preloadStart(
  toolkit: string,
  app: string,
  firstScreen: string,
  later: Record<string, string[]>,
): Plugin {
  let root = '';
  const entries: string[] = [];
  let files: Map<string, string> | undefined;

  function divide(context: Rolldown.ChunkingContext) {
    const found = new Map<string, string>();
    const collect = (id: string, file: string) => {
      // Packages are left to the bundler, which knows what of them is used where.
      if (found.has(id) || id.includes('/node_modules/')) return;
      found.set(id, file);
      for (const next of context.getModuleInfo(id)?.importedIds ?? []) collect(next, file);
    };
    const start = `${root}${app}`;
    if (!context.getModuleInfo(start)) return found;
    for (const entry of entries) collect(entry, 'entry');
    collect(`${root}${toolkit}`, 'toolkit');
    collect(start, 'start');
    collect(`${root}${firstScreen}`, 'start');
    for (const [file, modules] of Object.entries(later)) {
      for (const module of modules) {
        if (!context.getModuleInfo(`${root}${module}`)) throw new Error(`There is no ${module}`);
        collect(`${root}${module}`, file);
      }
    }
    // Itself it stays apart: whoever uses some of the others must not start the app.
    found.delete(start);
    return found;
  }

  // What two files need belongs to the first: the app must not run before the entry calls for it.
  const inOrder = ['entry', 'toolkit', 'start', ...Object.keys(later)];
  const groups = inOrder.map(
    (file, index): Rolldown.CodeSplittingGroup => ({
      priority: inOrder.length - index,
      debugName: file,
      name(id, context) {
        files ??= divide(context);
        return files.get(id) === file ? file : null;
      },
    }),
  );

  return {
    name: 'preload-start',
    apply: 'build',
    config: () => ({
      build: { rolldownOptions: { output: { codeSplitting: { groups } } } },
    }),
    configResolved(config) {
      root = config.root;
    },
    moduleParsed({ id, isEntry }) {
      if (isEntry) entries.push(id);
    },
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        // Most of it runs at once: told so, a browser compiles it beside what runs before it.
        for (const chunk of Object.values(bundle)) {
          if (chunk.type !== 'chunk' || chunk.name !== 'start') continue;
          chunk.code = `//# allFunctionsCalledOnLoad\n${chunk.code}`;
        }
      },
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
        const start = chunks.find((chunk) => chunk.facadeModuleId === `${root}${app}`);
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
