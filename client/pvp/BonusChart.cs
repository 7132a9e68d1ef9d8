/*
 * Fills a table with one pooled line for each pair of header and bonus. EarnBonus makes such a
 * pair for a span of places: 1 to 1 uses the text for a single place, 4 to 10 the one for a range,
 * and 4 to 0 the open-ended one.
 */
namespace Korvane.Town.Live.Pvp;

/// <summary>A short table of what brings how much.</summary>
public sealed class BonusChart : Component
{
    [Below, Prototype] public BonusChartLine template = null!;

    ComponentPool Lines => field ??= new(template);

    /// <summary>An upper place of 0 means all that follow.</summary>
    public static (string, string) EarnBonus(int from, int to, float percentage) => (
        LocalizationText.Format(to == 0 ? "ranking.from" : from == to ? "ranking.place" : "ranking.range", from, to),
        LocalizationText.Format("pvp.percent", percentage));

    public void Setup(IEnumerable<(string Header, string Bonus)> lines)
    {
        // Without this the lines of an earlier call would stay among the new ones.
        Lines.ReturnAll();
        foreach (var (header, bonus) in lines)
        {
            var line = Lines.Get<BonusChartLine>();
            (line.headerText.Value, line.bonusText.Value) = (header, bonus);
        }
    }
}

public sealed class BonusChartLine : Component
{
    public Text headerText = null!;
    public Text bonusText = null!;
}
