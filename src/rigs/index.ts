// Every file registers its skeletons as it is loaded.
import "./heads";
import "./tentacles";
import "./monsters";
import "./buildings";
import "./street";
import "./effects";
import "./bosses";
import "./pets";
import "./title";
import "./reveal";
import "./adtv";
import "./piggybank";
import "./clock";
