import { useEffect, useState } from 'react';
import { appState } from '@/core/session/appState';
import { ProfileChangeLanguageStore } from '../ProfileChangeLanguageStore';
import { LanguageMenuItem } from './LanguageMenuItem';

/** The language in which the broker writes to the customer. */
export function ProfileMenuItemCommunicationLanguageView() {
  const [store] = useState(() => new ProfileChangeLanguageStore(appState));
  useEffect(() => {
    store.setupCommunicationLanguage();
  }, [store]);

  return (
    <LanguageMenuItem
      title="communicationLanguage"
      store={store}
      onChoose={(item) => store.setNewCommunicationLanguage(item)}
    />
  );
}
