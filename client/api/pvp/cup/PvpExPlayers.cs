/*
 * Adds typed views and master data lookups to the cup's player records. Lookups run on first read
 * and keep the row they find, while parsed times and casts are worked out anew on each read.
 */
namespace Korvane.Network.Apis;

public partial class PvpExPvpExPlayer
{
    public DateTimeOffset LastSyncAt => ServerDateTime.ParseOrDefault(last_sync_at);
}

public partial class PvpExDeckInfo
{
    public DateTimeOffset LastSyncAt => ServerDateTime.ParseOrDefault(last_sync_at);
}

public partial class PvpExRankingPlayer : IPvpRankingPlayer
{
    public string PlayerName => name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    public bool IsJoinedGuild => guild_name != "";
    public string GuildName => guild_name;
    public int Ranking => ranking;
    public GameMode GameMode => GameMode.pvp_ex_defense;
    /// <summary>
    /// Cup players come from several worlds, so the world id is compared too.
    /// </summary>
    public bool IsMySelf => Myself.Is(player_id, world_id);
    public WorldData? World => field ??= MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(world_id);
}

public partial class PvpExRealtimeTopPlayer
{
    public SubUnitAvatarData? SubUnitAvatar =>
        field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(sub_unit_avatar_id);
}

/// <summary>One of last week's best, who wears a frame for it.</summary>
public partial class PvpExTopPlayer
{
    public bool IsMySelf => Myself.Is(player_id, world_id);

    /// <summary>
    /// Takes the first row whose range holds the ranking, both ends included: a row from 2 to 3
    /// fits rankings 2 and 3 but not 4. No match gives null.
    /// </summary>
    public PvpExDisplaySettingData? DisplaySetting =>
        field ??= MasterDataManager.Current.PvpExDisplaySetting
            .FirstOrDefault(row => row.FromRanking <= ranking && ranking <= row.ToRanking);
}
