/*
 * Presents a cup battle record as IPvpBattleHistory, seen from the player's side, with all profile
 * members read from the opponent's fields.
 */
namespace Korvane.Network.Apis;

public partial class PvpExBattleHistory : IPvpBattleHistory
{
    public int BattleDetailsId => history_id;
    public DateTimeOffset BattleStartedAt => ServerDateTime.ParseOrDefault(started_at);
    public PvpExBattleResultType BattleResultType => (PvpExBattleResultType)battle_result_type;
    /// <summary>
    /// One result type encodes both side and outcome: attack_lose gives IsBattleAttack true and
    /// IsWin false, and defense_win gives the reverse.
    /// </summary>
    public bool IsBattleAttack => BattleResultType is PvpExBattleResultType.attack_win or PvpExBattleResultType.attack_lose;
    public bool IsWin => BattleResultType is PvpExBattleResultType.attack_win or PvpExBattleResultType.defense_win;
    public int ChangeRanking => change_ranking;
    public GameMode GameMode => IsBattleAttack ? GameMode.pvp_ex_attack : GameMode.pvp_ex_defense;
    /// <summary>
    /// Only a found row is kept; after a null result the next read searches again.
    /// </summary>
    public WorldData? World => field ??= MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(opponent_world_id);
    public int WorldId => opponent_world_id;
    public string PlayerId => opponent_player_id;
    public string PlayerName => opponent_player_name;
    public int Rank => opponent_player_rank;
    /// <summary>
    /// Derived from the guild name, whereas PvpRankingPlayer has a flag for it.
    /// </summary>
    public bool IsJoinedGuild => opponent_guild_name != "";
    public string GuildName => opponent_guild_name;
    public long TotalPower => opponent_deck_total_battle_point;
    public int ThumbnailId => opponent_profile_icon_id;
    public int ThumbnailFrameId => opponent_profile_icon_frame_id;
    public int EmblemId => opponent_emblem_id;
}
