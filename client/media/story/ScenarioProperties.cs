namespace Pellox.Scenario;

public sealed class ScenarioProperties : Properties
{
    /// <summary>The asset path of the workbook.</summary>
    public string? FileName { get => Get<string>("KeyFileName"); set => Set("KeyFileName", value); }

    /// <summary>The scene calls the player by name.</summary>
    public bool IsTutorial { get => Get<int>("KeyIsTutorial") == 1; set => Set("KeyIsTutorial", value ? 1 : 0); }
}
