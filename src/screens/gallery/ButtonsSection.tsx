import { useState } from 'react';
import { View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { FeedbackTouchable } from '@/components/buttons/FeedbackTouchable';
import { NotNowButton } from '@/components/buttons/NotNowButton';
import { PrimaryButton, type PrimaryButtonType } from '@/components/buttons/PrimaryButton';
import { translate } from '@/localization/i18n';
import { OrLineView } from '@/screens/auth/views/OrLineView';
import { AppText, appTheme, commonStyles, ms } from '@/theme';
import { Sample, Samples } from './Samples';

const types: PrimaryButtonType[] = [
  'default',
  'secondary',
  'white',
  'destructive',
  'text',
  'bordered',
];

export function ButtonsSection() {
  const [presses, setPresses] = useState(0);
  const count = () => setPresses((current) => current + 1);
  const title = translate('continue');
  return (
    <Samples>
      {types.map((type) => (
        <Sample key={type} title={type}>
          <PrimaryButton type={type} title={title} onPress={count} />
          <View style={[commonStyles.flexRow, commonStyles.gap12]}>
            <PrimaryButton type={type} title={title} disabled style={commonStyles.flexOne} />
            <PrimaryButton type={type} title={title} isLoading style={commonStyles.flexOne} />
          </View>
        </Sample>
      ))}
      <Sample title="Sizes and icons">
        <PrimaryButton title={title} startIcon="ic_add" endIcon="ic_arrow_right" onPress={count} />
        <PrimaryButton size="small" type="secondary" title={title} startIcon="ic_add" />
        <PrimaryButton
          size="tiny"
          type="bordered"
          title={title}
          tintIcon="azure500"
          startIcon="ic_add"
        />
        <PrimaryButton accessibilityLabel="Add" startIcon="ic_add" style={{ width: ms(52) }} />
        <PrimaryButton
          type="white"
          title={`${title} `.repeat(8)}
          startIcon="ic_add"
          endIcon="ic_add"
        />
      </Sample>
      <Sample title={`Touchables, pressed ${presses} times`}>
        <AppTouchable
          onPress={count}
          style={{ padding: ms(16), backgroundColor: appTheme.color('backgroundCard') }}
        >
          <AppText>Fades under the finger</AppText>
        </AppTouchable>
        <FeedbackTouchable onPress={count} style={{ padding: ms(16), alignItems: 'center' }}>
          <AppText fontFamily="f28w500">5</AppText>
        </FeedbackTouchable>
      </Sample>
      <OrLineView />
      <NotNowButton onPress={count} />
    </Samples>
  );
}
