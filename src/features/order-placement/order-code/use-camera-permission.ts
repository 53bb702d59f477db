/*
 * Keeps the camera permission in state and carries it forward in rounds. The state is read on
 * mount; an answer without a grant leads to an explanation, then to a request, whose answer goes
 * through the same steps. A grant, a final refusal, no agreement or a lost focus ends the rounds.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type CameraPermission,
  getCameraPermission,
  requestCameraPermission,
} from '@/platform/scanner';
import { explainBeforePermission } from '@/services/explain-before-permission';

/** Asks for the camera as long as the person may still be asked. Nothing until the state is known. */
export function useCameraPermission() {
  const navigation = useNavigation();
  const [permission, setPermission] = useState<CameraPermission>();

  async function heed(answer: Promise<CameraPermission>) {
    const given = await answer;
    setPermission(given);
    if (given.granted || !given.canAskAgain || !navigation.isFocused()) return;
    const agreed = await explainBeforePermission('camera');
    if (agreed && navigation.isFocused()) await request();
  }
  const request = () => heed(requestCameraPermission());

  // As an effect event it needs no place in the dependency list, so the check belongs to mounting
  // alone.
  const start = useEffectEvent(() => heed(getCameraPermission()));
  useEffect(() => void start(), []);

  return { permission, request };
}
