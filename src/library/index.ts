/** The small clips that all levels and screens share. */
import './furniture.ts';
import './hands.ts';
import './link-bar.ts';
import './props.ts';
