import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { followMouse } from '@/platform/drag';
import { viewUtility } from '@/platform/viewUtility';

const throwSpeed = 300;

/** Lets the mouse pull a row of pages as a finger does, and keeps the row from resting between two. */
export function useMousePaging(scroll: RefObject<ScrollView | null>, pageWidth: number) {
  useEffect(() => {
    const row = viewUtility.scrollElement(scroll) as HTMLElement | null;
    if (!row) return;
    let from = 0;
    let target: number | undefined;
    // The row snaps by itself only when it has arrived: before, it would jump.
    const settle = () => {
      if (target === undefined || Math.abs(row.scrollLeft - target) > 1) return;
      row.style.scrollSnapType = '';
      target = undefined;
    };
    row.addEventListener('scroll', settle);
    // Covered by another screen while it glides, the row stops between two pages and would stay there.
    const shown = new ResizeObserver(() => {
      const width = row.clientWidth;
      if (width > 0) row.scrollLeft = Math.round(row.scrollLeft / width) * width;
    });
    shown.observe(row);
    const stop = followMouse(row, {
      begins({ x, y }) {
        if (Math.abs(y) > Math.abs(x)) return false;
        from = row.scrollLeft;
        target = undefined;
        row.style.scrollSnapType = 'none';
        return true;
      },
      moves({ x }) {
        row.scrollLeft = from - x;
      },
      ends({ x: speed }) {
        const start = Math.round(from / pageWidth);
        const nearest = Math.round(row.scrollLeft / pageWidth);
        const isThrown = nearest === start && Math.abs(speed) > throwSpeed;
        const page = isThrown ? start - Math.sign(speed) : nearest;
        const isRtl = getComputedStyle(row).direction === 'rtl';
        const end = row.scrollWidth - row.clientWidth;
        target = Math.max(isRtl ? -end : 0, Math.min(isRtl ? 0 : end, page * pageWidth));
        // Not `scrollTo`, which the toolkit has replaced by its own.
        row.scroll({ left: target, behavior: 'smooth' });
        settle();
      },
    });
    return () => {
      row.removeEventListener('scroll', settle);
      shown.disconnect();
      stop();
    };
  }, [scroll, pageWidth]);
}
