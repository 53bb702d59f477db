/** For a `Pressable`: what screen readers say after its name. react-native-web leaves hints out. */
export const spokenHint = (hint: string | undefined) =>
  hint === undefined
    ? {}
    : {
        ref(view: unknown) {
          if (view instanceof Element) view.setAttribute('aria-description', hint);
        },
      };
