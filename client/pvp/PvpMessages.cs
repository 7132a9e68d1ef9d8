/*
 * Carries clicks from the cells and the reward panel to the layers, so that neither needs a
 * reference to the other.
 */
namespace Korvane.Town.Live.Pvp;

public readonly record struct BattleRequestMessage(string PlayerId, int WorldId, int Ranking)
{
    /// <summary>
    /// Ranking is not compared, so a rival whose place has changed still matches.
    /// </summary>
    public bool Names(IPvpRankingPlayer player) => (player.PlayerId, player.WorldId) == (PlayerId, WorldId);
}

public readonly record struct BattleReplayRequestMessage(int BattleId, int WorldId, bool IsResultDetail);
public readonly record struct StoppedResultRewardScreenMessage;
public readonly record struct ClickBattleResultRewardDetailMessage;
