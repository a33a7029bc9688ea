import { AppRegistry } from 'react-native';
import { errorReporting } from '@/platform/errorReporting';
import { settings } from '@/settings';
import { AppRoot } from './AppRoot';
import { filterReport } from './sendFilter';

const app = { name: 'Velmora', displayName: 'Velmora' };

errorReporting.init({ dsn: settings.sentryDsn, beforeSend: filterReport });

// The native project that Expo writes starts a component named "main".
for (const name of [app.name, 'main']) {
  AppRegistry.registerComponent(name, () => errorReporting.wrap(AppRoot));
}

// A phone's native part starts the component by its name; a page starts it here.
if (typeof document !== 'undefined') {
  AppRegistry.runApplication(app.name, { rootTag: document.getElementById('root') });
}
