import "./tankboss";
import "./fish";
import "./hopperboss";
import "./crabboss";
import "./robooctoboss";
