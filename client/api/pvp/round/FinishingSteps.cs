/*
 * Hands finished responses to MultiPvpEntity, the shared client state for this mode, through
 * OnFinishResponse. Some pass the whole response; the map difference, site entry and deck edit
 * replies pick out the parts to pass. When no entity is found, the null-conditional call drops the
 * update. The site history detail reply is adapted to IBattleResult by exposing its nested
 * records.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpTopResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpHistoryResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpRankingSeasonResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpUpdateEntryResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpSiteDefenseDeckSetResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpSiteDefenseDeckReleaseResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<MultiPvpEntity>()?.Update(this);
}

public partial class MultiPvpMapDifferenceResponse
{
    /// <summary>
    /// This time and last_log_id go to the entity together; MultiPvpMapDifferenceRequest has fields
    /// for the same pair.
    /// </summary>
    public DateTimeOffset LastLogDisplayAt => ServerDateTime.ParseOrDefault(last_log_display_at);

    public override void OnFinishResponse() =>
        EntityRepository.Get<MultiPvpEntity>()?.Update(difference_map_info, multi_pvp_logs, LastLogDisplayAt, last_log_id);
}

public partial class MultiPvpSiteEntryResponse
{
    public DateTimeOffset LastLogDisplayAt => ServerDateTime.ParseOrDefault(last_log_display_at);

    /// <summary>
    /// Entering a site brings the same kinds of data as a map difference reply, so both go through
    /// the same Update overload.
    /// </summary>
    public override void OnFinishResponse() =>
        EntityRepository.Get<MultiPvpEntity>()?.Update(difference_map_info, multi_pvp_logs, LastLogDisplayAt, last_log_id);
}

public partial class DeckMultiPvpDeckEditResponse
{
    /// <summary>
    /// Only the units and the linked sub unit ids are passed on, not the deck record itself.
    /// </summary>
    public override void OnFinishResponse() =>
        EntityRepository.Get<MultiPvpEntity>()?.UpdateDeck(multi_pvp_deck.player_deck_units, multi_pvp_deck.deck_link_player_sub_unit_ids);
}

public partial class MultiPvpSiteHistoryDetailResponse : IBattleResult
{
    public BattleBattleResult RealtimeBattleResult => site_history_detail.battle_result;
    public BattleBattleResource BattleResource => site_history_detail.battle_resource;
    public GameMode GameMode => GameMode.multi_pvp;
}
