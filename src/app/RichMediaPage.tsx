/*
 * Presents one pushed page as a sheet or over the full screen, and acts on what it tells. The
 * frame hands over raw text, the presentation parses it, and RichMediaPage decides by its kind.
 * Leaving runs in a circle: a close or link message sets isLeft, the presentation then closes, and
 * its onClosed takes the page out of richMedia. When the customer closes it instead, onDismiss may
 * first send an answer in the page's name.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { FittedSheet, type FittedSheetHandle } from '@/components/sheets/FittedSheet';
import { useModal } from '@/components/system/useModal';
import { actualWebViewEndpoint } from '@/core/api/endpoints';
import { isRecord } from '@/core/push/pushDiagnostics';
import { isOutwardLink } from '@/platform/outwardLink';
import { type PushedPage, richMedia } from '@/platform/richMedia';
import { appTheme, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { handleUrl } from './linkRouter';
import { readMeta } from './pageObjects';
import { RichMediaFrame } from './RichMediaFrame';

/**
 * Does not throw on bad input: broken JSON, or JSON that is no record, gives an empty object,
 * whose undefined kind matches no case further on.
 */
function parse(text: unknown) {
  try {
    const told: unknown = JSON.parse(String(text));
    return isRecord(told) ? told : {};
  } catch {
    return {};
  }
}

/** A link of the page: into the app where the app has a screen for it, else out of it. */
async function follow(url: string) {
  // The slash after the endpoint matters: without it, a longer host name that begins with the same
  // letters would count as our own.
  const isOwn = url.startsWith(`${actualWebViewEndpoint()}/`) || url.startsWith('vltrade://');
  // An own link that the router does not take falls through to the check for outward links.
  if (isOwn && (await handleUrl(url, 'internal'))) return;
  if (isOutwardLink(url)) openLink(url);
}

interface PresentationProps {
  html: string;
  /** What the page tells about anything but its height. */
  onTell: (kind: unknown, value: string) => void;
  /** The page has closed itself. */
  isLeft: boolean;
  /** The customer closes it. */
  onDismiss: () => void;
  /**
   * Runs once the page is closed, whoever closed it.
   */
  onClosed: () => void;
}

function SheetPage({ html, onTell, isLeft, onDismiss, onClosed }: PresentationProps) {
  const sheet = useRef<FittedSheetHandle>(null);
  // The sheet stays 1 high until the page tells its height.
  const [height, setHeight] = useState(1);
  useEffect(() => {
    if (isLeft) sheet.current?.hide();
    else sheet.current?.show();
  }, [isLeft]);

  return (
    <FittedSheet ref={sheet} isInline onSheetClosing={onDismiss} onSheetDismiss={onClosed}>
      <View style={{ height, flexShrink: 1, marginBottom: sizes.safeAreaBottom }}>
        <RichMediaFrame
          html={html}
          onTell={(text) => {
            const { kind, value } = parse(text);
            if (kind !== 'height') onTell(kind, String(value));
            else if (Number(value) > 0) setHeight(Number(value));
          }}
        />
      </View>
    </FittedSheet>
  );
}

function FullPage({ html, onTell, isLeft, onDismiss, onClosed }: PresentationProps) {
  const layer = useRef<View>(null);
  // There is no sheet here to report the two steps, so they run together, the answer before the
  // removal.
  const close = () => {
    onDismiss();
    onClosed();
  };
  useModal(layer, true, close);
  useEffect(() => {
    if (isLeft) onClosed();
  }, [isLeft, onClosed]);

  return (
    <View ref={layer} role="dialog" aria-modal tabIndex={-1} style={styles.full}>
      <RichMediaFrame
        html={html}
        onTell={(text) => {
          const { kind, value } = parse(text);
          onTell(kind, String(value));
        }}
      />
      <View style={styles.close}>
        <HeaderButton icon="ic_alert_close" kind="close" onPress={close} />
      </View>
    </View>
  );
}

/** A page of a push over the app, presented as it declares. */
export function RichMediaPage({ page }: { page: PushedPage }) {
  const { html } = page;
  // The host keys this component by page, so each page starts with both marks unset.
  const [isLeft, setIsLeft] = useState(false);
  // A link closes the page within the press.
  const wasLeft = useRef(false);
  const Presentation = readMeta(html, 'vl_presentation') === 'bottom_sheet' ? SheetPage : FullPage;

  return (
    <Presentation
      html={html}
      isLeft={isLeft}
      onTell={(kind, value) => {
        if (kind === 'message') richMedia.receive(value);
        if (kind === 'close' || kind === 'link') {
          wasLeft.current = true;
          setIsLeft(true);
        }
        if (kind === 'link') follow(value);
      }}
      onDismiss={() => {
        // The ref is already set when the state seen by this closure may still be false. A page
        // that left by itself gets no dismiss action on top.
        if (wasLeft.current) return;
        const action = readMeta(html, 'vl_dismiss_action');
        if (!action) return;
        // Has the form of an action sent by the page itself, so richMedia takes both the same way.
        richMedia.receive(JSON.stringify({ version: 1, type: 'action', action, payload: {} }));
      }}
      onClosed={() => richMedia.close(page)}
    />
  );
}

const styles = StyleSheet.create({
  full: {
    ...StyleSheet.absoluteFill,
    paddingTop: sizes.safeAreaTop,
    paddingBottom: sizes.safeAreaBottom,
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  close: {
    position: 'absolute',
    top: sizes.safeAreaTop + ms(8),
    end: ms(12),
    borderRadius: ms(18),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
});
