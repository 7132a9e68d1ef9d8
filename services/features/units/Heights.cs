namespace Korvane.Services;

/// <summary>The furthest that anybody of one kind has come.</summary>
public readonly record struct Height(int StarLevel, int Presence);

public sealed partial class Player
{
    /// <summary>By kind of unit. It stays when somebody takes off their props, or leaves.</summary>
    public Dictionary<int, Height> Heights { get; init; } = [];

    void NoteHeight(UnitCharacter unit)
    {
        var (level, presence) = Heights.GetValueOrDefault(unit.unit_id);
        Heights[unit.unit_id] = new(Math.Max(level, unit.star_level), Math.Max(presence, unit.total_battle_point));
    }
}
