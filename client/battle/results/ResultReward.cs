namespace Korvane.Town.Battle;

/// <summary>A line of what a show has brought. It holds the state "bare" without a quantity.</summary>
public sealed class ResultReward : Component
{
    public Text nameText = null!;
    public Text quantityText = null!;

    public void Setup(Parameter parameter)
    {
        (nameText.Value, quantityText.Value) = (parameter.Name, parameter.Quantity);
        Node.SetState("bare", parameter.Quantity == "");
    }

    public sealed record Parameter(string Name, string Quantity = "");
}
