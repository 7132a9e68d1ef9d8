namespace Korvane.Town.Produce;

/// <summary>The audience's verdict. It holds the state of that name.</summary>
public sealed class StageEvaluation : Component
{
    [Below] public Text label = null!;

    public void Setup(ProducePerformanceType type)
    {
        label.SetLocalizationKey($"stage.verdict.{type}");
        foreach (var each in Enum.GetValues<ProducePerformanceType>())
            Node.SetState(each.ToString(), each == type);
    }
}
