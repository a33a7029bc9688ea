export interface KeyboardFrame {
  /** Vertical position of the keyboard's upper edge on the screen. */
  top: number;
  screenHeight: number;
}

export interface KeyboardHandlers {
  shown: (frame: KeyboardFrame) => void;
  hidden: () => void;
}
