/*
 * Keeps a fight as packed bytes beside the few facts a history shows, so that bouts can be listed
 * without unpacking their logs.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>A past fight between the player and one of the townsfolk.</summary>
public sealed class Bout
{
    public int Id { get; init; }
    public DateTimeOffset At { get; init; }
    public int RivalNumber { get; init; }
    public long RivalPresence { get; init; }
    public bool IsAway { get; init; }
    public bool IsWin { get; init; }
    /// <summary>
    /// In the Pier Duels, the old place minus the new: a fall from 5 to 7 is -2.
    /// </summary>
    public int PlacesGained { get; set; }
    public int PointsGained { get; set; }
    public string CastName { get; init; } = "";
    public byte[] Recording { get; init; } = [];

    public BattleBattleResult Log => Recordings.Unpack<BattleBattleResult>(Recording);
    public BattleBattleResource Resource => Recordings.Resource(CastName);
}
