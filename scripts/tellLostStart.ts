import type { Plugin } from 'vite';
import { fileNames, readDictionary } from './dictionaries.mjs';

/** Runs in the browser, before all else. A start that fails once would leave the page white for good. */
const script = (words: Record<string, [message: string, button: string]>) => `
const words = ${JSON.stringify(words)};

function readLanguage() {
  try {
    return localStorage.getItem('mmkv.default\\\\language') ?? navigator.language;
  } catch {
    return navigator.language;
  }
}

function tell({ target }) {
  const root = document.getElementById('root');
  // Once something is drawn, the app looks after itself. What else may get lost is not needed for that.
  if (root.hasChildNodes() || (target instanceof Element && target.localName !== 'script')) return;
  const language = readLanguage().slice(0, 2);
  const [message, button] = words[language] ?? words.en;
  document.documentElement.lang = words[language] ? language : 'en';
  root.innerHTML = '<main id="lost" role="alert"><p></p><button onclick="location.reload()"></button></main>';
  root.querySelector('p').textContent = message;
  root.querySelector('button').textContent = button;
}
addEventListener('error', tell, true);
addEventListener('unhandledrejection', tell);
`;

const style = `
#lost { flex: 1; align-self: center; padding: 16px; font: 16px Satoshi-Regular, system-ui; color: #262119; text-align: center; }
#lost button { width: 100%; height: 52px; margin-top: 8px; border: 0; border-radius: 4px; background: #dbb454; color: inherit; font: inherit; font-weight: 500; }
`;

/** Gives the page a word and a button of its own, for when a file that the app starts with got lost. */
export function tellLostStart(): Plugin {
  return {
    name: 'tell-lost-start',
    transformIndexHtml() {
      const words = fileNames.map((file) => {
        const { errorToast, tryAgainButton } = readDictionary(file);
        return [file.replace('.json', ''), [errorToast, tryAgainButton]];
      });
      return [
        { tag: 'style', children: style },
        { tag: 'script', children: `{${script(Object.fromEntries(words))}}` },
      ];
    },
  };
}
