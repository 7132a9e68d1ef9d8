/*
 * Classifies battle modes and answers for each one whether it is locked, what it is called and
 * which deck the player uses. The lock check builds on the two duel checks, and the overload
 * without a rank supplies the signed-in player's.
 */
namespace MasterData;

public static class GameModeExtensions
{
    /// <summary>
    /// Leaves out multi_pvp, which only IsContest adds.
    /// </summary>
    public static bool IsPvp(this GameMode gameMode) => gameMode is GameMode.pvp_attack or GameMode.pvp_defense or GameMode.pvp;

    public static bool IsPvpEx(this GameMode gameMode) => gameMode is GameMode.pvp_ex_attack or GameMode.pvp_ex_defense;

    /// <summary>A duel of either kind, or a fight for a lamp.</summary>
    public static bool IsContest(this GameMode gameMode) => gameMode.IsPvp() || gameMode.IsPvpEx() || gameMode == GameMode.multi_pvp;

    /// <summary>
    /// Modes with a rank bonus ask that bonus. In the last arm lesson and gvg are locked at every
    /// rank, while the rest, such as stage, are open.
    /// </summary>
    public static bool IsLocked(this GameMode gameMode, int playerRank) => gameMode switch
    {
        _ when gameMode.IsPvp() => PlayerRankBonusType.unlock_pvp.IsLocked(playerRank),
        _ when gameMode.IsPvpEx() => PlayerRankBonusType.unlock_pvp_ex.IsLocked(playerRank),
        GameMode.guild_raid => PlayerRankBonusType.unlock_guild.IsLocked(playerRank),
        GameMode.raid => PlayerRankBonusType.unlock_raid.IsLocked(playerRank),
        _ => gameMode is GameMode.lesson or GameMode.gvg,
    };

    public static string ToName(this GameMode gameMode) => LocalizationText.Get($"game_mode_{gameMode}");

    public static string ToLimitedBonusName(this GameMode gameMode) => LocalizationText.Get($"TownLimitedBonusLayer-{gameMode}");

    /// <summary>For the signed-in player.</summary>
    public static bool IsLocked(this GameMode gameMode) => gameMode.IsLocked(PlayerRankBonusTypeExtensions.CurrentRank);

    /// <summary>
    /// Null when no deck entity is held.
    /// </summary>
    public static Deck? PlayerDeck(this GameMode gameMode) => EntityRepository.Get<DeckEntity>()?.GetDeck(gameMode);
}
