/** Everything that a bubble can ask for. Each is a label on that bubble's sheet of pictures. */

export interface Level1Hints {
  hint:
    | 'h_remote' | 'h_change' | 'h_askshop' | 'h_elephant' | 'h_lion' | 'h_lionpimsy' | 'h_topthink' | 'h_top'
    | 'h_feather' | 'h_tulle' | 'h_band' | 'h_peckneck' | 'h_braclet' | 'h_earring' | 'h_necklase';
  mhint: 'h_asklist' | 'h_askshop' | 'h_askcash' | 'h_change' | 'h_feather' | 'h_tulle' | 'h_bag' | 'h_askbag' | 'h_cashier';
  ohint: never;
}

export interface Level2Hints {
  hint:
    | 'h_ball' | 'h_pimsy' | 'h_askmom' | 'h_scissor' | 'h_chair' | 'h_gdcup' | 'h_gcup' | 'h_bcup' | 'h_cutgd' | 'h_cutb' | 'h_cutg'
    | 'h_glue' | 'h_leaf' | 'h_leaf1' | 'h_bluepaper' | 'h_finalleaf' | 'h_finalleaf1' | 'h_thinkmilk' | 'h_milk' | 'h_topleaf'
    | 'h_script' | 'h_doll' | 'h_placedoll' | 'h_top' | 'h_buttons';
  mhint:
    | 'h_tulle' | 'h_eband' | 'h_cuteband' | 'h_callpimsy' | 'h_clickpimsy' | 'h_scissor' | 'h_askskirt' | 'h_clickmom' | 'h_glue'
    | 'h_stepler' | 'h_phone' | 'h_flipskirt' | 'h_finalskirt' | 'h_leafbunch' | 'h_leafbunch1' | 'h_fan' | 'h_top';
  ohint: never;
}

export interface Level3Hints {
  hint:
    | 'h_script' | 'h_askchair' | 'h_tray' | 'h_egg' | 'h_milk' | 'h_askfloor' | 'h_askeat' | 'h_dress' | 'h_makeupchair' | 'h_opendoor'
    | 'h_dryer' | 'h_comb' | 'h_clickpimsy' | 'h_pimsy' | 'h_askfloor1' | 'h_turnpimsy' | 'h_askdance' | 'h_turnpimsy1' | 'h_lipstick'
    | 'h_brush' | 'h_earring' | 'h_necklase' | 'h_braclet' | 'h_tatto' | 'h_removetatto' | 'h_bow' | 'h_band' | 'h_fan' | 'h_shoe';
  mhint: never;
  ohint: never;
}

export interface Level4Hints {
  hint: 'h_askfloor' | 'h_askdance';
  mhint: never;
  ohint:
    | 'h_kangaroo' | 'h_clickpimsy' | 'h_rescuepimsy' | 'h_jasfloor' | 'h_jfloor' | 'h_jasdance' | 'h_jkaskjas' | 'h_opencage'
    | 'h_closecage' | 'h_laylafloor' | 'h_lfloor' | 'goback' | 'h_miafloor' | 'h_lmaskpimsy' | 'h_asksleep' | 'h_cageliam' | 'h_getup'
    | 'h_rope' | 'h_pullrope' | 'h_jkfloor' | 'h_trunk' | 'h_akfloor' | 'h_pickall';
}

export type Hints = Level1Hints | Level2Hints | Level3Hints | Level4Hints;
export type PimsyHint = Hints['hint'];
export type MotherHint = Hints['mhint'];
export type FriendHint = Hints['ohint'];
/** Pimsy's bubble, her mother's, the friends'. */
export type Bubbles = 'hint' | 'mhint' | 'ohint';
