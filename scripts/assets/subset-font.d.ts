/**
 * Gives TypeScript the signature of subset-font, narrowed to TrueType output.
 */
declare module 'subset-font' {
  type Options = {targetFormat: 'truetype'; noHinting?: boolean; keepFeatures?: string[]};
  export default function subsetFont(font: Buffer, text: string, options: Options): Promise<Buffer>;
}
