/** Brings in every module that adds symbols or rules to the game. One line a folder. */
export {};
