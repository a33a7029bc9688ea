import { useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
  presentAppSheet,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { HelpBottomSheet2 } from '@/components/sheets/HelpBottomSheet2';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import type { BottomSheetAlertData } from '@/components/sheets/SimpleTextViewSheet';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { translate } from '@/localization/i18n';
import { AppText, appTheme, commonStyles, ms, sizes } from '@/theme';
import { Sample, Samples } from './Samples';

const numbers = Array.from({ length: 1000 }, (_, index) => index + 1);

const showText = (data: BottomSheetAlertData) => emitter.emit('showBottomSheetAlertData', data);

const showLoading = () => {
  emitter.emit('toggleAlertLoading', true);
  setTimeout(() => emitter.emit('toggleAlertLoading', false), 2000);
};

function Growing() {
  const [lines, setLines] = useState(1);
  return (
    <SheetScrollView
      contentContainerStyle={[commonStyles.ph16, { paddingBottom: sizes.safeAreaBottom + ms(16) }]}
    >
      {numbers.slice(0, lines).map((line) => (
        <AppText key={line} style={commonStyles.mb16}>
          {translate('offlineAlertMessage')}
        </AppText>
      ))}
      <PrimaryButton title="More" onPress={() => setLines(lines + 4)} />
      <PrimaryButton type="text" title="Less" onPress={() => setLines(1)} />
    </SheetScrollView>
  );
}

export function SheetsSection() {
  const list = useRef<AppSheetHandle>(null);
  const growing = useRef<AppSheetHandle>(null);
  const form = useRef<AppSheetHandle>(null);
  const fixed = useRef<AppSheetHandle>(null);
  const inline = useRef<AppSheetHandle>(null);
  const [name, setName] = useState('');

  const help = (next?: () => void) =>
    emitter.emit('showBottomSheet', {
      view: (
        <HelpBottomSheet2
          illustration="success_brand"
          scale={3}
          title={translate('cancelOperationConfirmTitle')}
          message={translate('cancelOperationConfirmMessage')}
          buttons={[
            { title: translate('continue'), onPress: next },
            { title: translate('cancel'), type: 'secondary' },
          ]}
        />
      ),
      enablePanDownToClose: true,
    });

  const button = (title: string, onPress: () => void) => (
    <PrimaryButton key={title} type="secondary" title={title} onPress={onPress} />
  );

  return (
    <Samples>
      <Sample title="A screen's own sheets">
        {button('1,000 rows', () => list.current?.present())}
        {button('Growing content', () => growing.current?.present())}
        {button('A form, by its name', () => presentAppSheet('gallerySheet'))}
        {button('Closed only by its button', () => fixed.current?.present())}
      </Sample>
      <Sample title="From anywhere">
        {button('Text sheet', () =>
          showText({
            title: translate('cancelOperationConfirmTitle'),
            message: translate('cancelOperationConfirmMessage'),
            buttons: [
              {
                title: translate('cancelOperation'),
                type: 'destructive',
                onPress: () =>
                  showText({ icon: 'checked_mark', scale: 3, title: 'Raised by the first' }),
              },
              { title: translate('cancel'), type: 'secondary' },
            ],
          }),
        )}
        {button('Any view, then another', () => help(() => help()))}
        {button('Loading veil', showLoading)}
      </Sample>

      <Sample title="Drawn in its own place, with something above it">
        <View style={{ height: ms(320), backgroundColor: appTheme.color('backgroundCard') }}>
          {button('Open here', () => inline.current?.present())}
          <AppAutoHeightBottomSheet
            ref={inline}
            useInlinePresentation
            overlay={<IconView icon="checked_mark" scale={6} style={commonStyles.selfCenter} />}
          >
            <PrimaryButton
              title={translate('close')}
              onPress={() => inline.current?.dismiss()}
              style={[commonStyles.mh16, { marginBottom: ms(16) }]}
            />
          </AppAutoHeightBottomSheet>
        </View>
      </Sample>

      <AppAutoHeightBottomSheet ref={list} title={translate('selectCountry')}>
        <FlatList
          data={numbers}
          windowSize={5}
          renderItem={({ item }) => (
            <AppTouchable onPress={() => list.current?.dismiss()} style={{ padding: ms(16) }}>
              <AppText>{item}</AppText>
            </AppTouchable>
          )}
        />
      </AppAutoHeightBottomSheet>
      <AppAutoHeightBottomSheet ref={growing} title="Growing">
        <Growing />
      </AppAutoHeightBottomSheet>
      <AppAutoHeightBottomSheet
        ref={form}
        name="gallerySheet"
        title={translate('promoCodeSheetTitle')}
      >
        <View style={commonStyles.ph16}>
          <PrimaryInput
            placeholder={translate('promoCodeSheetTitle')}
            value={name}
            onChange={setName}
          />
          <PrimaryButton
            title={translate('apply')}
            onPress={() => form.current?.dismiss()}
            style={commonStyles.mt16}
          />
        </View>
        <KeyboardSpacer
          defaultBottomSpacing={sizes.safeAreaBottom + ms(16)}
          openedSpacing={ms(16)}
        />
      </AppAutoHeightBottomSheet>
      <AppAutoHeightBottomSheet ref={fixed} enablePanDownToClose={false}>
        <PrimaryButton
          title={translate('close')}
          onPress={() => fixed.current?.dismiss()}
          style={[commonStyles.mh16, { marginBottom: sizes.safeAreaBottom + ms(16) }]}
        />
      </AppAutoHeightBottomSheet>
    </Samples>
  );
}
