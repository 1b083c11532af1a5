/** Whether the phone moves what is animated by itself, without asking the app for every frame. */
export const hasNativeDriver = true;
