/** A phone's view asks where its page leads, but not who pressed there. */
export const isPagePressed = () => true;
