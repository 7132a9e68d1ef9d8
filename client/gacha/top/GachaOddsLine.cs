namespace Korvane.Town.Gacha.Top;

/// <summary>One of the figures beside the stage. The server writes them from the odds that it draws with.</summary>
public sealed class GachaOddsLine : Component
{
    public Text nameText = null!;
    public Text valueText = null!;

    /// <summary>A name and, after a tab, its figure. It hides for no line.</summary>
    public void Setup(string? line)
    {
        Node.SetActive(line is not null);
        var parts = (line ?? "").Split('\t');
        valueText.Value = parts.ElementAtOrDefault(1) ?? "";
        nameText.SetPerformerHeading(parts[0]);
    }
}
