import type { RefObject } from 'react';
import { appDirection } from '@/localization/direction';
import { viewUtility } from '@/platform/viewUtility';
import type { ScrollableRef } from '@/platform/viewUtility.types';

interface ScrollTarget {
  /** The scroll view, by its native id or by reference. */
  scrollNativeID?: string;
  scrollViewRef?: ScrollableRef;
  childNativeID: string;
  /** Room between the child and the edge it is brought to; less where the child would not fit. */
  offset?: number;
  /** Brings the child's end into view instead of its start. */
  scrollToEnd?: boolean;
}

const nothing = { width: 0, height: 0, x: 0, y: 0 };

function frameOf(element?: Element | null) {
  if (!element) return nothing;
  const { width, height, x, y } = element.getBoundingClientRect();
  return { width, height, x, y };
}

function scrollElement({ scrollViewRef, scrollNativeID }: ScrollTarget) {
  if (scrollViewRef) return viewUtility.scrollElement(scrollViewRef);
  return scrollNativeID === undefined ? null : viewUtility.findById(scrollNativeID);
}

/** All answer within the call. */
export const viewHelpers = {
  measureText: viewUtility.measureText,
  measureView: (ref: RefObject<unknown>) => frameOf(ref.current as Element | null),
  measureViewByNativeId: (id: string) => frameOf(viewUtility.findById(id)),
  scrollToChild(target: ScrollTarget) {
    const { childNativeID, offset = 0, scrollToEnd = false } = target;
    const scroll = scrollElement(target);
    const child = scroll && viewUtility.findById(childNativeID, scroll);
    if (!child) return;
    const frame = scroll.getBoundingClientRect();
    const inner = child.getBoundingClientRect();
    const room = {
      x: Math.min(offset, Math.max(0, frame.width - inner.width) / 2),
      y: Math.min(offset, Math.max(0, frame.height - inner.height) / 2),
    };
    const toStart = { x: inner.left - frame.left - room.x, y: inner.top - frame.top - room.y };
    const toEnd = {
      x: inner.right - frame.right + room.x,
      y: inner.bottom - frame.bottom + room.y,
    };
    const isFromRight = (appDirection() === 'rtl') !== scrollToEnd;
    // Android animates one axis: told to move along the other too, it would lose the first.
    const isWide = scroll.scrollWidth > scroll.clientWidth;
    const isHigh = scroll.scrollHeight > scroll.clientHeight;
    viewUtility.scrollTo(
      scroll,
      scroll.scrollLeft + (isWide ? (isFromRight ? toEnd : toStart).x : 0),
      scroll.scrollTop + (isHigh ? (scrollToEnd ? toEnd : toStart).y : 0),
    );
  },
};
