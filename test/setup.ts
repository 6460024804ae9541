// What every unit test of the app needs before it loads a module.
import './deviceDoubles'
