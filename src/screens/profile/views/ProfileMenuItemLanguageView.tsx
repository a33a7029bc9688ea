import { useEffect, useState } from 'react';
import { appState } from '@/core/session/appState';
import { ProfileChangeLanguageStore } from '../ProfileChangeLanguageStore';
import { LanguageMenuItem } from './LanguageMenuItem';

/** The language of the app. Another reading direction restarts it. */
export function ProfileMenuItemLanguageView() {
  const [store] = useState(() => new ProfileChangeLanguageStore(appState));
  useEffect(() => {
    store.setup();
  }, [store]);

  return (
    <LanguageMenuItem
      title="profileAppLanguage"
      store={store}
      onChoose={(item) => store.setNewLanguage(item)}
      onDismiss={() => store.restartIfPending()}
    />
  );
}
