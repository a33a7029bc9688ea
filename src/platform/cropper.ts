import { makeAutoObservable, observableRef } from 'mobx';

export interface PictureToCrop {
  uri: string;
  /** Takes the cropped picture's address; nothing when the customer cancels. */
  close: (cropped?: string) => void;
}

/** The picture that waits to be cropped. `CropperHost` draws it. */
class CropperState {
  open: PictureToCrop | undefined = undefined;

  constructor() {
    makeAutoObservable(this, { open: observableRef });
  }

  set(open?: PictureToCrop) {
    this.open = open;
  }
}

export const shownCropper = new CropperState();

export const cropper = {
  /** Lets the customer choose the round part of a picture; nothing when they cancel. */
  crop: (uri: string) =>
    new Promise<string | undefined>((resolve) => {
      shownCropper.open?.close();
      const picture: PictureToCrop = {
        uri,
        close(cropped) {
          // Cutting may end only after the picture was cancelled and another one opened.
          if (shownCropper.open === picture) shownCropper.set();
          resolve(cropped);
        },
      };
      shownCropper.set(picture);
    }),
};
