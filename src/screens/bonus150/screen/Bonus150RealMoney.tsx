/*
 * Shows the formula that turns the lots into money, with a question mark that opens a sheet on the
 * same subject. Both the formula and the sheet get the same sumLots, so their figures agree when
 * the store changes.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { bonus150Store } from '../Bonus150Store';
import {
  Bonus150RealMoneySheet,
  Bonus150TitleWithQuestion,
  RealMoneyFormula,
  type RealMoneySheetHandle,
} from '../RealMoney';

/** How the lots of the challenge become money. */
export const Bonus150RealMoney = observer(function Bonus150RealMoney() {
  const t = useAppTranslation();
  // The sheet is opened through this handle, not through state, so opening it does not render the
  // block again.
  const sheet = useRef<RealMoneySheetHandle>(null);
  // The sum is a string. Until the model has one, zero lots are shown.
  const sumLots = bonus150Store.model?.realMoney?.sumLots ?? '0';
  return (
    <View style={styles.block}>
      <Bonus150TitleWithQuestion
        centered
        onQuestionPress={() => sheet.current?.present()}
        title={t('bonus150_real_money_title')}
      />
      <RealMoneyFormula sumLots={sumLots} />
      <AppText color="textSecondary" textAlign="center">
        {t('bonus150_real_money_description')}
      </AppText>
      <Bonus150RealMoneySheet ref={sheet} sumLots={sumLots} />
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: ms(12) } });
