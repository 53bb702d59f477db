/*
 * Turns a saved JSON text into state that the form can edit. Each field is checked by itself, so
 * one bad value falls back to its blank without losing the others.
 */
import type { OperationRelatedForm } from '@/services/api/drone-order';
import { parseFields } from '@/services/api/fields';
import type { UploadedImage } from '@/ui/image-upload';

export interface OperationFormState extends OperationRelatedForm {
  accommodationImages: UploadedImage[];
  sceneImages: UploadedImage[];
}

/** Takes the record saved before, as far as the text holds one: it stands in the page's address. */
export function readOperationForm(json = ''): OperationFormState {
  const saved = parseFields(json) ?? {};
  return {
    groundCrew: toAnswer(saved.groundCrew),
    meal: toAnswer(saved.meal),
    accommodation: toAnswer(saved.accommodation),
    description: isText(saved.description) ? saved.description : '',
    accommodationImages: toImages(saved.accommodationImages),
    sceneImages: toImages(saved.sceneImages),
  };
}

const isText = (value: unknown): value is string => typeof value === 'string';

/**
 * The text "true" is no answer: the question becomes open again.
 */
const toAnswer = (value: unknown) => (typeof value === 'boolean' ? value : null);

/**
 * A saved key also fills `url`, which marks the picture as uploaded, so saving doesn't send it
 * again.
 */
const toImages = (keys: unknown): UploadedImage[] =>
  Array.isArray(keys) ? keys.filter(isText).map((key) => ({ uri: key, url: key })) : [];
