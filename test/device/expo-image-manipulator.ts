export enum SaveFormat {
  JPEG = 'jpeg',
}

/** Keeps the picture's address and says what became of it. */
export const ImageManipulator = {
  manipulate(uri: string) {
    let size = { width: 0 };
    const image = { saveAsync: async () => ({ uri, ...size, base64: btoa(`picture ${size.width} wide`) }) };
    const context = {
      resize(to: { width: number }) {
        size = to;
        return context;
      },
      renderAsync: async () => image,
    };
    return context;
  },
};
