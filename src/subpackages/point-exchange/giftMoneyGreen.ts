/** Gift money keeps its own colour, whatever the theme. */
export const GIFT_MONEY_GREEN = '#007046'
