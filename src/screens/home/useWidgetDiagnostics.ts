import { useEffect, useState } from 'react';
import { bannerStore } from '@/core/banners/bannerStore';
import { addSentryDiagnosticBreadcrumb } from '@/core/reporting/errors';
import type { HomeWidgets } from './useHomeWidgets';

/** Notes for error reports which of the main widgets the customer sees. For an observer. */
export function useWidgetDiagnostics(widgets: HomeWidgets, activeTab: number) {
  const [mountedAt] = useState(Date.now);
  const main = {
    newYear: bannerStore.newYearCards,
    bonusHeader: bannerStore.regBonusDashboard,
    bonus150: widgets.get('bonus150')?.isPresent?.(),
    gift: widgets.get('gift')?.isPresent?.(),
    bonus111: widgets.get('bonus111')?.isPresent?.(),
  };
  const shown = Object.entries(main).filter(([, isShown]) => isShown);
  const visible = shown.map(([name]) => name).join(',') || '(none)';

  useEffect(() => {
    const elapsedMsSinceMount = Date.now() - mountedAt;
    addSentryDiagnosticBreadcrumb('ui.home_widgets', 'Home widget set changed', {
      visible,
      activeTab,
      elapsedMsSinceMount,
    });
  }, [visible, activeTab, mountedAt]);
}
