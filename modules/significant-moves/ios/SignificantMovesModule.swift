import ExpoModulesCore

/// Starts a task that runs whenever the phone has moved far. `expo-task-manager` keeps it, and ends it by its name.
public final class SignificantMovesModule: Module {
  lazy var taskManager: EXTaskManagerInterface? = appContext?.legacyModule(implementing: EXTaskManagerInterface.self)

  public func definition() -> ModuleDefinition {
    Name("SignificantMoves")

    AsyncFunction("startAsync") { (taskName: String) in
      self.taskManager?.registerTask(withName: taskName, consumer: SignificantMovesTaskConsumer.self, options: [:])
    }
  }
}
