import { ScrollView, View } from 'react-native';
import { AppText, commonStyles, type FontName, fonts } from '@/theme';

const names = Object.keys(fonts) as FontName[];

export function TextSection() {
  return (
    <ScrollView contentContainerStyle={commonStyles.baseListContentContainer}>
      {names.map((name) => (
        <View key={name} style={commonStyles.mb20}>
          <AppText fontFamily="f10w500" color="textTertiary">
            {name}
          </AppText>
          <AppText fontFamily={name}>Deposit 1,250.00 USD</AppText>
          <AppText fontFamily={name}>إيداع 1,250.00 USD</AppText>
        </View>
      ))}
    </ScrollView>
  );
}
