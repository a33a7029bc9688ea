import { fillGaps } from '@/platform/fillGaps';
import { openProtectedStore } from '@/platform/protectedStore';

// A payment page ends at an address of ours. The screen around its frame reads it; nothing is drawn.
const isReturnOfPayment = window !== window.parent && location.pathname.includes('/money/status/');

fillGaps();
// Stores read their secrets when they are created, so the protected store opens before any loads.
if (!isReturnOfPayment) {
  openProtectedStore().then(() =>
    location.pathname === '/gallery' ? import('@/screens/gallery/main') : import('@/app/main'),
  );
  import('@/app/toolkit');
}
