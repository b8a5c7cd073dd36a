import { GameManager } from "./GameManager";

// An answer can be lost on its way, and then the service takes for delivered what nobody has got.
// What is asked for is noted on the device until it has been granted.

const list = () => GameManager.userManager.LocalData.openClaims;

export const isOpenClaim = (id: string): boolean => list().includes(id);

export function noteOpenClaim(id: string, isOpen: boolean): void {
  const { userManager } = GameManager;
  userManager.LocalData.openClaims = [...list().filter((one) => one !== id), ...(isOpen ? [id] : [])];
  userManager.saveLocalData();
}
