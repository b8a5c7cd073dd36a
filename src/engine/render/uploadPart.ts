import type { Texture, WebGLRenderer } from "pixi.js";

/** Changes a part of a texture; PixiJS can only send all of it. */
export function uploadPart(
  { gl, texture: textures }: WebGLRenderer,
  texture: Texture,
  pixels: ImageData,
  x: number,
  y: number,
): void {
  // What is bound already would not become the active one.
  textures.unbind(texture);
  textures.bindSource(texture.source, 0);
  const multiplies: boolean = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
  gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, multiplies);
}
