/** The words of a level. Each level lists its own in its `cast.ts`. */
export interface Labels {
  /** What Pimsy's bubble can ask for: labels on its sheet of pictures. */
  hint: string;
  /** The same for her mother's bubble, and for the friends'. */
  mhint: string;
  ohint: string;
  /** What can be carried: labels of `Dobject`. */
  item: string;
}
