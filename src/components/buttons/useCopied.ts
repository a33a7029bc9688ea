import { useEffect, useState } from 'react';
import { showErrorToast } from '@/core/api/refuse';
import { clipboard } from '@/platform/clipboard';

const shownMs = 1000;

/** Copies a text, and tells for a moment that it was done. */
export function useCopied(text: string) {
  /** How many copies it still speaks of; each begins the moment anew. */
  const [copies, setCopies] = useState(0);

  useEffect(() => {
    if (!copies) return;
    const timer = setTimeout(() => setCopies(0), shownMs);
    return () => clearTimeout(timer);
  }, [copies]);

  async function copy() {
    try {
      await clipboard.set(text);
      setCopies((count) => count + 1);
    } catch {
      showErrorToast();
    }
  }

  return { isCopied: copies > 0, copy };
}
