/** A browser can show the app in several tabs. On a phone it runs once. */
export const tabs = {
  /** A customer comes or leaves: every other tab starts anew. */
  takeOver() {},
  /** Another tab has done so: what this one knows is somebody's who has left. */
  isOvertaken: () => false,
  /** Whether the present customer has the app open in another tab too. */
  isOpenElsewhere: async () => false,
};
