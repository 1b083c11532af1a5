/** Whether animations run without the app's help for every frame; where there is a web page they can't. */
export const hasNativeDriver = !('document' in globalThis);
