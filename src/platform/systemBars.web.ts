const themeColor = () => document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');

/** The browser's own bars above and below the page. */
export const Sbnb = {
  setSystemUIColor(statusBar: string, navigationBar: string) {
    themeColor()?.setAttribute('content', statusBar);
    document.body.style.backgroundColor = navigationBar;
  },
  /** A browser picks its icons' colour itself. */
  setStatusBarStyle(_isDark: boolean) {},
};
