/** No key moves the focus on a phone. */
export const useReturnToOpener = () => {}
