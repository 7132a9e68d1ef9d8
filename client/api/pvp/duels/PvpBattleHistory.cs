/*
 * Presents a duel history row through IPvpBattleHistory by computing the properties from the raw
 * fields on every read. Nothing is cached, so a changed field shows at once.
 */
namespace Korvane.Network.Apis;

public partial class PvpBattleHistory : IPvpBattleHistory
{
    public int BattleDetailsId => battle_details_id;
    public DateTimeOffset BattleStartedAt => ServerDateTime.ParseOrDefault(started_at);
    /// <summary>
    /// The raw number is cast without a check, so a value outside the enum passes through
    /// unchanged.
    /// </summary>
    public PvpBattleType BattleType => (PvpBattleType)battle_type;
    public bool IsBattleAttack => BattleType == PvpBattleType.attack;
    public bool IsWin => is_win;
    public int ChangeRanking => change_ranking;
    /// <summary>
    /// Any type other than attack counts as pvp_defense, an undefined battle_type included.
    /// </summary>
    public GameMode GameMode => IsBattleAttack ? GameMode.pvp_attack : GameMode.pvp_defense;
    public bool IsNpc => is_opponent_player_npc;
    public bool IsJoinedGuild => is_opponent_join_guild;
    public string GuildName => opponent_guild_name;
    public int WorldId => opponent_world_id;
    public string PlayerId => opponent_player_id;
    public string PlayerName => opponent_player_name;
    public int ThumbnailId => opponent_profile_icon_id;
    public int ThumbnailFrameId => opponent_profile_icon_frame_id;
    public int EmblemId => opponent_emblem_id;
    public long TotalPower => opponent_deck_total_battle_point;
    public int Rank => opponent_player_rank;
}
