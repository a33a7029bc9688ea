import { useState } from 'react';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { InformationView } from '@/components/rows/InformationView';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { SectionListHeader } from '@/components/rows/SectionListHeader';
import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';
import { Sample, Samples } from './Samples';

const press = () => {};

export function RowsSection() {
  const t = useAppTranslation();
  const [isOn, setOn] = useState(true);
  const text = t('selectLeverageDescription');
  return (
    <Samples>
      <Sample title="Caption and value">
        <HorizontalTitleValueView onCopyPress={press} title={t('server')} value="Velmora-Real" />
        <HorizontalTitleValueView onInfoPress={press} title={t('leverage')} value="1:500" />
        <HorizontalTitleValueView
          editable
          onCopyPress={press}
          onPress={press}
          title={t('MTPassword')}
          value="aB3$efgh"
        />
        <HorizontalTitleValueView
          editable
          generate
          onPress={press}
          title={t('MTPassword')}
          value={t('mt_password_generate_change')}
        />
        <HorizontalTitleValueView
          onPress={() => setOn(!isOn)}
          switchEnabled={isOn}
          title={t('copyingMode')}
        />
        <HorizontalTitleValueView title={text} titleNumberOfLines={2} value="25%" />
      </Sample>
      <Sample title="Simple rows">
        <HorizontalListItem title={t('amount')} value="$1,500.00" />
        <HorizontalListItem title={text} value="$1,500.00" />
        <HorizontalListItem multiline title={t('description')} value={text} />
      </Sample>
      <Sample title="Section headers">
        <SectionHeader
          onPress={press}
          onTitlePress={press}
          rightButtonColor="brandDark"
          rightButtonTitle={t('seeAll')}
          title={t('accounts')}
        />
        <SectionHeader onPress={press} rightIcon="ic_question_mark_circle" title={t('leverage')} />
        <SectionListHeader title="31.12.2026" />
      </Sample>
      <Sample title="Cards">
        <InfoContentView>
          <AppText>{text}</AppText>
        </InfoContentView>
        <InfoContentView backgroundColor="azure100" onPress={press}>
          <AppText>{text}</AppText>
        </InfoContentView>
      </Sample>
      <Sample title="Message boxes">
        <InformationView onClosePress={press} text={text} type="warning" />
        <InformationView text={text} type="simple" />
        <InformationView text={text} type="error" />
        <InformationView text={text} type="info" />
        <InformationView icon="ic_info" onClosePress={press} text={text} type="info" />
        <InformationView hideBG text={text} type="warning" />
      </Sample>
    </Samples>
  );
}
