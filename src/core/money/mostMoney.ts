/** Ten digits can be typed; what the calculator makes of them may have two more. Nobody records so much. */
export const MOST_MONEY = 1e12
