/** The small clips that all levels and screens share. */
import './hands.ts';
import './link-bar.ts';
import './props.ts';
