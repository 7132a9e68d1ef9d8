using System.Text.Json.Serialization;

namespace Korvane.Services;

/// <summary>A prize of which the whole town has only so many a day. The townsfolk draw too, as the clock goes.</summary>
sealed class SharedBox(Sheet.Line line)
{
    readonly double hoursToEmpty = line.Number("Hours");

    public int Id { get; } = line.Whole("Id");
    public int Count { get; } = line.Whole("Count");
    public Goods Prize { get; } = line.Goods()[0];
    public double Percent { get; } = line.Number("Percent");
    public GachaAppealEffectType Look { get; } = Enum.Parse<GachaAppealEffectType>(line["Look"]);

    /// <summary>Changes whenever the boxes are refilled.</summary>
    public static string RevisionAt(DateTimeOffset now) => $"{now.GameDate.DayNumber}";

    /// <summary>For somebody who has the prize already, nothing is left in the box.</summary>
    public int Taken(Call call) => call.Player.HasTheOnly(Prize) ? Count
        : Math.Min(Count, (int)(Count * (call.Now - call.Now.DayStart).TotalHours / hoursToEmpty)
            + TakenByPlayers(call).GetValueOrDefault(Id));

    public bool IsEmpty(Call call) => Taken(call) == Count;

    public void Take(Call call) => TakenByPlayers(call)[Id] = TakenByPlayers(call).GetValueOrDefault(Id) + 1;

    static Dictionary<int, int> TakenByPlayers(Call call)
    {
        if (call.Game.SharedBoxes.GetValueOrDefault(call.WorldId) is not { } day || day.Date < call.Now.GameDate)
            day = call.Game.SharedBoxes[call.WorldId] = new(call.Now.GameDate, []);
        return day.Taken;
    }
}

sealed record SharedBoxDay(DateOnly Date, Dictionary<int, int> Taken);

sealed partial class SavedGame
{
    /// <summary>By world.</summary>
    [JsonInclude]
    internal Dictionary<int, SharedBoxDay> SharedBoxes { get; init; } = [];
}
