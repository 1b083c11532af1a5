declare module 'node-forge/lib/forge' {
  interface PublicKey {
    encrypt(bytes: string, padding: string): string;
  }

  const forge: {
    asn1: { fromDer(bytes: string): unknown };
    pki: { publicKeyFromAsn1(structure: unknown): PublicKey };
    random: { getBytes(count: number): string };
    util: {
      decode64(text: string): string;
      encode64(bytes: string): string;
      encodeUtf8(text: string): string;
    };
  };
  export default forge;
}

declare module 'node-forge/lib/rsa';
