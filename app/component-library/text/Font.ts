/**
 * Describes a font by size, family and weight, each optional.
 */
export interface Font {
  fontSize?: number;
  fontFamily?: string;
  fontWeight?: string;
}
