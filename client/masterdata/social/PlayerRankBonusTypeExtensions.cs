/*
 * Answers from which player rank a feature is open, and whether it is still locked for a given or
 * the current player.
 */
namespace MasterData;

public static class PlayerRankBonusTypeExtensions
{
    /// <summary>The player rank that grants the bonus.</summary>
    public static int GetTargetRank(this PlayerRankBonusType type) =>
        MasterDataManager.Current.PlayerRankBonus.FirstWith(row => row.RankBonusType, type)?.Rank
        ?? DataFault.Report<int>($"PlayerRankBonusType:{type}のデータが見つかりません。");

    /// <summary>
    /// The target rank itself is open: with a target of 10, rank 9 is locked and rank 10 is not.
    /// </summary>
    public static bool IsLocked(this PlayerRankBonusType type, int playerRank) => playerRank < type.GetTargetRank();

    /// <summary>For the signed-in player.</summary>
    public static bool IsLocked(this PlayerRankBonusType type) => type.IsLocked(CurrentRank);

    /// <summary>
    /// Falls back to 0 without a player entity, which leaves bonuses with a target of 1 or more
    /// locked.
    /// </summary>
    internal static int CurrentRank => EntityRepository.Get<PlayerEntity>()?.Player.rank ?? 0;
}
