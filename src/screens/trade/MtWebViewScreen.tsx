import { useEffect } from 'react';
import { WebPageScreen } from '@/components/screen/WebPageScreen';
import { appSharedUrls } from '@/core/links/appSharedUrls';
import { useRouteParams } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { openLink } from '@/utils/urls';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    MtWebViewScreen: { type?: string; login?: string } | undefined;
  }
}

/** A web terminal by kind and login, for whoever opens it by its name. */
export function MtWebViewScreen() {
  const { type, login } = useRouteParams<'MtWebViewScreen'>() ?? {};
  useEffect(() => logEvent('MtWebViewScreen'), []);
  const { meta5Demo, meta5Real } = appSharedUrls;
  return (
    <WebPageScreen
      title="MT5"
      titleAlign="left"
      onOpenWindow={openLink}
      url={type === 'demo' ? meta5Demo(login) : meta5Real(login)}
    />
  );
}
