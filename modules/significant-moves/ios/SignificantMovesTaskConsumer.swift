import CoreLocation
import ExpoModulesCore

/// Follows significant changes alone. `expo-location` starts continuous updates beside them.
class SignificantMovesTaskConsumer: NSObject, EXTaskConsumerInterface, CLLocationManagerDelegate {
  var task: EXTaskInterface?
  private var manager: CLLocationManager?

  func taskType() -> String {
    return "significant-moves"
  }

  func didRegisterTask(_ task: EXTaskInterface) {
    self.task = task
    EXUtilities.performSynchronously {
      let manager = CLLocationManager()
      manager.delegate = self
      manager.desiredAccuracy = kCLLocationAccuracyThreeKilometers
      manager.activityType = .other
      manager.pausesLocationUpdatesAutomatically = false
      manager.showsBackgroundLocationIndicator = true
      manager.startMonitoringSignificantLocationChanges()
      self.manager = manager
    }
  }

  func didUnregister() {
    EXUtilities.performSynchronously {
      self.manager?.stopMonitoringSignificantLocationChanges()
      self.manager = nil
      self.task = nil
    }
  }

  func locationManager(_ manager: CLLocationManager, didUpdateLocations locations: [CLLocation]) {
    let positions = locations.map { location in
      ["latitude": location.coordinate.latitude, "longitude": location.coordinate.longitude]
    }
    task?.execute(withData: ["positions": positions], withError: nil)
  }
}
