import { SceneNotice } from '@/navigation/SceneNotice';

/** Stands in for a scene until its screen is built. */
export const SceneToCome = () => <SceneNotice words="Coming soon" />;
