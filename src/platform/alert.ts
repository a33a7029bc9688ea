import { makeAutoObservable, observableShallow } from 'mobx';

export type AlertButtonStyle = 'default' | 'cancel' | 'destructive';

export interface AlertButton {
  text: string;
  style?: AlertButtonStyle;
  id?: string;
}

export interface PromptField {
  id: string;
  defaultValue?: string;
  keyboardType?: string;
  placeholder?: string;
  security?: boolean;
}

export interface NativeAlertOptions {
  title?: string;
  message?: string;
  theme?: string;
  buttons?: AlertButton[];
  fields?: PromptField[];
  /** Nothing but one of its buttons closes it. */
  isButtonRequired?: boolean;
  /** Shows while the app is locked too. */
  isAboveLock?: boolean;
}

export interface TextAppearance {
  color?: string;
  textAlign?: 'left' | 'center' | 'right';
}

export interface SheetAlertButton {
  id?: string;
  text: string;
  style?: 'default' | 'cancel';
  icon?: { type: string; icon: unknown };
  appearance?: TextAppearance;
}

export interface SheetAlertOptions {
  title?: { text: string; appearance?: TextAppearance };
  message?: { text: string; appearance?: TextAppearance };
  buttons: SheetAlertButton[];
  theme?: string;
  iosTintColor?: string;
}

export type OpenAlert =
  | {
      kind: 'alert' | 'prompt';
      key: number;
      title?: string;
      message?: string;
      buttons: AlertButton[];
      fields: PromptField[];
      isAboveLock?: boolean;
      close(id?: string, values?: Record<string, string>): void;
    }
  | { kind: 'sheet'; key: number; options: SheetAlertOptions; close(index: number): void };

/** The alerts that wait for an answer, oldest first. */
class OpenAlerts {
  list: OpenAlert[] = [];
  /** What the locked app wants to tell waits until it is open again. */
  isLocked = false;
  private lastKey = 0;

  constructor() {
    makeAutoObservable(this, { list: observableShallow });
  }

  /** The one on screen. */
  get shown() {
    return this.list.findLast(
      (item) => !this.isLocked || (item.kind !== 'sheet' && item.isAboveLock),
    );
  }

  open(create: (key: number, done: () => void) => OpenAlert) {
    this.lastKey += 1;
    const key = this.lastKey;
    this.list.push(create(key, () => this.remove(key)));
  }

  remove(key: number) {
    this.list = this.list.filter((item) => item.key !== key);
  }

  /** Without an answer. */
  closeAll() {
    for (const item of this.list) dismiss(item);
  }
}

export const openAlerts = new OpenAlerts();

function dismiss(open?: OpenAlert) {
  if (open?.kind === 'sheet') open.close(-1);
  else open?.close();
}

function present(kind: 'alert' | 'prompt', options: NativeAlertOptions) {
  return new Promise<{ id?: string; values: Record<string, string> }>((resolve) => {
    openAlerts.open((key, done) => ({
      kind,
      key,
      title: options.title || undefined,
      message: options.message || undefined,
      buttons: options.buttons?.length
        ? options.buttons
        : [{ text: 'Ok', style: 'default', id: 'ok' }],
      fields: kind === 'prompt' ? (options.fields ?? []) : [],
      isAboveLock: options.isAboveLock,
      close(id, values = {}) {
        if (options.isButtonRequired && id === undefined) return;
        done();
        resolve({ id, values });
      },
    }));
  });
}

export const alert = {
  /** Resolves with the id of the button that closed the alert. */
  async alert(options: NativeAlertOptions) {
    return (await present('alert', options)).id;
  },
  /** Resolves with the pressed button and the entered values by field id. */
  prompt(options: NativeAlertOptions) {
    return present('prompt', options);
  },
  dismissTopPresented() {
    dismiss(openAlerts.shown);
  },
};

export const sheetAlert = {
  /** Resolves with the chosen button's id; with nothing when the sheet was closed. */
  show(options: SheetAlertOptions) {
    return new Promise<string | undefined>((resolve) => {
      openAlerts.open((key, done) => ({
        kind: 'sheet',
        key,
        options,
        close(index) {
          done();
          resolve(options.buttons[index]?.id);
        },
      }));
    });
  },
};
