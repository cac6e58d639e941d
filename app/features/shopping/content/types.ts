import type { ComponentType } from 'react';

/** The app reads no more of an entry than this, and trusts none of it. */
export interface ContentEntry {
  data: { title?: unknown; name?: unknown; blocks?: unknown };
}

export interface PageAnalytics {
  pageTitle?: string;
  referrer?: string;
  pageSlug: string;
}

type Choice = string | number | { label: string; value: string; helperText: string };

export interface EditorOptions {
  get: (name: string) => unknown;
  set: (name: string, value: unknown) => void;
}

/** One field of a block's form in the editor. */
export interface ContentBlockInput {
  /** The property under which the value reaches the block. */
  name: string;
  type:
    | 'string'
    | 'text'
    | 'number'
    | 'boolean'
    | 'file'
    | 'date'
    | 'list'
    | 'dynamic-dropdown'
    | 'richTextLM'
    | 'html';
  friendlyName?: string;
  helperText?: string;
  required?: boolean;
  /** Of a newly inserted block. A block that lacks the value has a default of its own. */
  defaultValue?: string | number | boolean;
  enum?: Choice[];
  advanced?: boolean;
  bubble?: boolean;
  allowedFileTypes?: string[];
  subFields?: ContentBlockInput[];
  onChange?: (options: EditorOptions) => void;
  options?: { url: string; mapper: string };
}

export interface ContentBlockConfig {
  name: string;
  /** Its icon in the editor. */
  image: string;
  inputs?: ContentBlockInput[];
  defaultStyles?: Record<string, string>;
  canHaveChildren?: boolean;
  hideFromInsertMenu?: boolean;
  static?: boolean;
  builtIn?: boolean;
}

export interface ContentBlockRegistration extends ContentBlockConfig {
  component: ComponentType<never>;
}

export type Fit = 'cover' | 'contain';
