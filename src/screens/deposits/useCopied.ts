import { useEffect, useState } from 'react';
import { clipboard } from '@/platform/clipboard';

const shownMs = 1000;

/** Copies a text, and tells for a moment that it was done. */
export function useCopied(text: string) {
  const [isCopied, setCopied] = useState(false);

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), shownMs);
    return () => clearTimeout(timer);
  }, [isCopied]);

  async function copy() {
    await clipboard.set(text);
    setCopied(true);
  }

  return { isCopied, copy };
}
