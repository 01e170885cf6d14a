/**
 * The words of each level: what Pimsy's bubble `hint`, her mother's `mhint` and the friends' `ohint` can ask for
 * (labels on the bubble's sheet of pictures), and the items that can be carried (labels of `Dobject`).
 */

export interface Level1Labels {
  hint: 'h_remote' | 'h_change' | 'h_askshop' | 'h_elephant' | 'h_lion' | 'h_lionpimsy' | 'h_topthink' | 'h_top' | 'h_feather' | 'h_tulle'
    | 'h_band' | 'h_peckneck' | 'h_braclet' | 'h_earring' | 'h_necklase';
  mhint: 'h_asklist' | 'h_askshop' | 'h_askcash' | 'h_change' | 'h_feather' | 'h_tulle' | 'h_bag' | 'h_askbag' | 'h_cashier';
  ohint: never;
  item: 'drag_band' | 'drag_earring' | 'drag_peckneck' | 'drag_braclet' | 'drag_feather' | 'drag_top' | 'drag_necklase'
    | 'drag_elephantCost' | 'drag_lionCost' | 'drag_tulle' | 'drag_remote' | 'bag';
}

export interface Level2Labels {
  hint: 'h_ball' | 'h_pimsy' | 'h_askmom' | 'h_scissor' | 'h_chair' | 'h_gdcup' | 'h_gcup' | 'h_bcup' | 'h_cutgd' | 'h_cutb' | 'h_cutg'
    | 'h_glue' | 'h_leaf' | 'h_leaf1' | 'h_bluepaper' | 'h_finalleaf' | 'h_finalleaf1' | 'h_thinkmilk' | 'h_milk' | 'h_topleaf' | 'h_script'
    | 'h_doll' | 'h_placedoll' | 'h_top' | 'h_buttons';
  mhint: 'h_tulle' | 'h_eband' | 'h_cuteband' | 'h_callpimsy' | 'h_clickpimsy' | 'h_scissor' | 'h_askskirt' | 'h_clickmom' | 'h_glue'
    | 'h_stepler' | 'h_phone' | 'h_flipskirt' | 'h_finalskirt' | 'h_leafbunch' | 'h_leafbunch1' | 'h_fan' | 'h_top';
  ohint: never;
  item: 'ball1' | 'drag_tulle' | 'drag_eband' | 'drag_scissor' | 'drag_gdcup' | 'drag_gcup' | 'drag_bcup' | 'drag_cutgd' | 'drag_cutb'
    | 'drag_cutg' | 'drag_glue' | 'drag_leaf' | 'drag_bluepaper' | 'drag_finalleaf' | 'drag_stepler' | 'drag_phone' | 'finalskirt'
    | 'drag_milk' | 'drag_leafbunch' | 'drag_fan' | 'drag_script' | 'drag_doll' | 'drag_top' | 'drag_buttons' | 'drag_doll1';
}

export interface Level3Labels {
  hint: 'h_script' | 'h_askchair' | 'h_tray' | 'h_egg' | 'h_milk' | 'h_askfloor' | 'h_askeat' | 'h_dress' | 'h_makeupchair' | 'h_opendoor'
    | 'h_dryer' | 'h_comb' | 'h_clickpimsy' | 'h_pimsy' | 'h_askfloor1' | 'h_turnpimsy' | 'h_askdance' | 'h_turnpimsy1' | 'h_lipstick'
    | 'h_brush' | 'h_earring' | 'h_necklase' | 'h_braclet' | 'h_tatto' | 'h_removetatto' | 'h_bow' | 'h_band' | 'h_fan' | 'h_shoe';
  mhint: never;
  ohint: never;
  item: 'drag_script' | 'drag_band' | 'drag_earring' | 'drag_necklase' | 'drag_braclet' | 'drag_brush' | 'greenbrush' | 'drag_lipstick'
    | 'drag_comb' | 'drag_dress' | 'drag_fan' | 'shoe' | 'drag_bow' | 'drag_tray' | 'drag_bowl' | 'drag_milk' | 'drag_dryer' | 'drag_tatto';
}

export interface Level4Labels {
  hint: 'h_askfloor' | 'h_askdance';
  mhint: never;
  ohint: 'h_kangaroo' | 'h_clickpimsy' | 'h_rescuepimsy' | 'h_jasfloor' | 'h_jfloor' | 'h_jasdance' | 'h_jkaskjas' | 'h_opencage'
    | 'h_closecage' | 'h_laylafloor' | 'h_lfloor' | 'goback' | 'h_miafloor' | 'h_lmaskpimsy' | 'h_asksleep' | 'h_cageliam' | 'h_getup'
    | 'h_rope' | 'h_pullrope' | 'h_jkfloor' | 'h_trunk' | 'h_akfloor' | 'h_pickall';
  item: 'kangaroo';
}

export type Labels = Level1Labels | Level2Labels | Level3Labels | Level4Labels;
export type PimsyHint = Labels['hint'];
export type MotherHint = Labels['mhint'];
export type FriendHint = Labels['ohint'];
