import { useState } from 'react';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { ExpandableText } from '@/components/text/ExpandableText';
import { translate } from '@/localization/i18n';
import { Sample, Samples } from './Samples';

const texts = [
  'Bonus **Ended** on _(fw:500|#B38344)[31 October]',
  'Read the [client agreement](agreement), **then** [verify](verifyNow)',
  '_(fw:600|#007AFF|underline)[Our site](https://velmora.test) opens in the browser',
  '_(wrong item|italic)[An unknown style] still shows its text, and so does a lone * or **',
];

export function StyledTextsSection() {
  const [target, setTarget] = useState('');
  return (
    <Samples>
      {texts.map((text) => (
        <Sample key={text} title={text}>
          <AppMarkdownText text={text} fontFamily="f16w400" onLinkPress={setTarget} />
        </Sample>
      ))}
      <Sample title="Shows two lines until it is expanded">
        <ExpandableText numberOfLines={2} text={`${translate('offlineAlertMessage')} `.repeat(3)} />
      </Sample>
      <Sample title={`Last link: ${target}`}>
        <AppMarkdownText
          text={translate('termsConditions')}
          textColor="textSecondary"
          textAlign="auto"
          style={{ alignSelf: 'flex-start' }}
        />
      </Sample>
    </Samples>
  );
}
