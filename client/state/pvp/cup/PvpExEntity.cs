/*
 * Holds the player's state on the weekly ladder and replaces or patches it from server responses.
 * The overview and the full response set whole objects, while battle and deck sync responses alter
 * single fields of the PvpPlayer already held. Until a full response has brought that player, such
 * patches have no object to land on and are skipped. Nearly all updates end in UpdateChallenge,
 * which publishes UpdatePvpExEntity, so the other fields must be set before it.
 */
namespace Korvane.Network.Entities;

/// <summary>The weekly ladder.</summary>
public sealed partial class PvpExEntity : Entity<PvpExEntity>
{
    readonly PvpExTopPlayer[] lastWeekTopPlayers;

    /// <summary>
    /// The rate comes as a fraction and is kept in percent: 0.5 becomes 50.
    /// </summary>
    public PvpExEntity(PvpExTopPlayer[] topPlayers, float earnBonusRate)
    {
        (lastWeekTopPlayers, EarnBonus) = (topPlayers, earnBonusRate * 100);
        InitializeUnitBonus();
    }

    /// <summary>In percent.</summary>
    public float EarnBonus { get; }

    public PvpExChallenge Challenge { get; private set; } = new();
    public PvpExOverview? Overview { get; private set; }
    public PvpExPvpExPlayer? PvpPlayer { get; private set; }
    public PvpExRankingPlayer[] OpponentPlayers { get; private set; } = [];
    public PvpExRealtimeTopPlayer[] RankingTopPlayers { get; private set; } = [];
    public int Ranking { get; private set; }
    public bool IsInTerm { get; private set; }
    public DateTimeOffset NextChallengeCountResetAt => Challenge.NextChallengeCountResetAt;
    public bool IsMaintenance => Overview?.is_maintenance == true;
    public bool IsEnabledAddChallengeCount => !IsMaintenance && Challenge.is_entry;

    /// <summary>
    /// Null when the player was not among last week's top players, and the display setting below is
    /// then null too.
    /// </summary>
    public PvpExTopPlayer? GetMySelfLastWeepTopPlayer() => lastWeekTopPlayers.FirstOrDefault(player => player.IsMySelf);

    public PvpExDisplaySettingData? GetMySelfRankingDisplaySetting() => GetMySelfLastWeepTopPlayer()?.DisplaySetting;

    public PvpExDisplaySettingData? GetRankingDisplaySetting(string playerId, int worldId) =>
        lastWeekTopPlayers.FirstOrDefault(player => player.player_id == playerId && player.world_id == worldId)?.DisplaySetting;

    public void UpdateChallenge(PvpExChallenge challenge)
    {
        Challenge = challenge;
        Broker.Default.Publish(new UpdatePvpExEntity());
    }

    /// <summary>
    /// Writes the rank in both places it is kept, so that they agree. It publishes nothing; the
    /// caller has to do so.
    /// </summary>
    public void UpdateRanking(int ranking)
    {
        Ranking = ranking;
        PvpPlayer?.ranking = ranking;
    }

    public void UpdatePoint(int point) => PvpPlayer?.point = point;

    public void UpdateComboCount(int comboCount) => PvpPlayer?.combo_count = comboCount;

    public void Update(PvpExOverview overview)
    {
        (Overview, Ranking) = (overview, overview.ranking);
        // Last, because subscribers are told from here and must find the new overview and ranking
        // in place.
        UpdateChallenge(overview.challenge);
    }

    /// <summary>
    /// Replaces PvpPlayer as a whole. The response must contain a player, since its ranking is read
    /// without a null check.
    /// </summary>
    public void Update(PvpExResponse response)
    {
        (PvpPlayer, Ranking, IsInTerm) = (response.pvp_ex_player, response.pvp_ex_player.ranking, response.is_in_term);
        (OpponentPlayers, RankingTopPlayers) = (response.opponent_players, response.realtime_top_players);
        UpdateChallenge(response.pvp_ex_challenge);
    }

    /// <summary>
    /// The response has only the battle's figures for the player, so rank, points and combo are
    /// patched in, and deck name and battle points stay as they were. IsInTerm is left alone as
    /// well.
    /// </summary>
    public void Update(PvpExBattleResponse response)
    {
        UpdateRanking(response.battle_result.after_rank);
        UpdatePoint(response.battle_result.point);
        UpdateComboCount(response.battle_result.combo_count);
        (OpponentPlayers, RankingTopPlayers) = (response.opponent_players, response.realtime_top_players);
        UpdateChallenge(response.pvp_ex_challenge);
    }

    public void Update(PvpExDeckSyncResponse response)
    {
        // Without a player there is nothing to patch, and no message goes out.
        if (PvpPlayer is not { } own)
            return;
        var deck = response.deck_info;
        (own.deck_name, own.last_sync_at, own.ranking_point_bonus) = (deck.deck_name, deck.last_sync_at, deck.ranking_point_bonus);
        own.attack_deck_total_battle_point = deck.attack_deck_total_battle_point;
        own.defense_deck_total_battle_point = deck.defense_deck_total_battle_point;
        Broker.Default.Publish(new UpdatePvpExDeckMessage());
    }
}
