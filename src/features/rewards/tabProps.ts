/** The index of `RedeemHistory` among the tabs of `Reward`. */
export const REDEMPTIONS_TAB = 2;

export interface RewardTabProps {
  /** How often the user has come back from another page. Each time the tab is read again. */
  returns: number;
  /** Gets the name of the category or period whose chip was pressed. */
  onChoose: (choice: string) => void;
}
