import { observer } from 'mobx-react-lite';

export const RichMediaHost = observer(function RichMediaHost() {
  return null;
});
