namespace Korvane.Services;

/// <summary>The furthest that anybody of one kind has come.</summary>
public readonly record struct Height(int StarLevel, int Presence);

public sealed partial class Player
{
    /// <summary>By kind of unit, as it was before somebody lost props or polish, or left.</summary>
    public Dictionary<int, Height> Heights { get; init; } = [];

    /// <summary>What has been reached stays reached.</summary>
    public Height HeightOf(int unitId) => Troupe.Where(performer => performer.UnitId == unitId)
        .Select(performer => new Height(performer.Lesson.StarLevel, PresenceOf(performer)))
        .Aggregate(Heights.GetValueOrDefault(unitId), (highest, present) =>
            new(Math.Max(highest.StarLevel, present.StarLevel), Math.Max(highest.Presence, present.Presence)));

    /// <summary>To be called before a performer loses props or polish, or leaves.</summary>
    public void NoteHeight(Performer performer) => Heights[performer.UnitId] = HeightOf(performer.UnitId);
}
