namespace Korvane.Services;

/// <summary>A return after a long absence, with what was done since, and the Roll Call for it.</summary>
public sealed record Comeback(DateTimeOffset? At, Tally Deeds, Dictionary<int, StampCard> Cards);

public sealed partial class Player
{
    const int MostComebacks = 4;

    /// <summary>The last return after a long absence.</summary>
    public DateTimeOffset? ReturnedAt { get; set; }

    public Tally SinceReturn { get; set; } = new();

    /// <summary>The earlier ones, and any that lies ahead since the clock was wrong.</summary>
    public List<Comeback> OtherComebacks { get; init; } = [];

    Comeback Comeback
    {
        get => new(ReturnedAt, SinceReturn, RollCall.ComebackCards);
        set => (ReturnedAt, SinceReturn, RollCall.ComebackCards) = (value.At, value.Deeds, value.Cards);
    }

    public void ComeBack(DateTimeOffset now)
    {
        OtherComebacks.Add(Comeback);
        OtherComebacks.RemoveRange(0, Math.Max(0, OtherComebacks.Count - MostComebacks));
        Comeback = new(now, new(), []);
    }

    /// <summary>The latest that isn't still to come.</summary>
    internal void TurnToReturn(DateTimeOffset now)
    {
        var last = Comeback;
        var present = OtherComebacks.Prepend(last).Where(one => !(one.At > now)).MaxBy(one => one.At) ?? new(null, new(), []);
        if (present == last)
            return;
        OtherComebacks.Remove(present);
        OtherComebacks.Add(last);
        Comeback = present;
    }
}
