import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactNode } from 'react';

interface OpenSheet {
  id: string;
  /** Absent for a sheet that its own screen draws. */
  element?: ReactNode;
  hide: () => void;
}

/** The sheets on screen, in the order in which they were presented. */
class SheetLayer {
  open: OpenSheet[] = [];

  constructor() {
    makeAutoObservable(this, { open: observableRef });
  }

  put(sheet: OpenSheet) {
    const index = this.open.findIndex((item) => item.id === sheet.id);
    this.open = index < 0 ? [...this.open, sheet] : this.open.with(index, sheet);
  }

  remove(id: string) {
    if (this.open.some((item) => item.id === id)) {
      this.open = this.open.filter((item) => item.id !== id);
    }
  }
}

export const sheetLayer = new SheetLayer();
