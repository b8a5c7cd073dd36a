/** Which version of the game this is. */
export class ConstValue {
  VERSIONS = "1.1.12";
  VERSIONC = 1112;
  VERDATE = 20210706;
}
