/*
 * Takes the player through the guild, the contests against others, the friendships and the
 * busking. Each method first checks whether its feature is open or has anything to offer, and
 * leaves quietly if not. Requests that prepare something go through Ask, while those that count as
 * a deed go through Do, which compares the holdings before and after and fills FirstPaid. The
 * festival and the busking read FirstPaid in turn and stop once they have paid.
 */
using Korvane.Network.Protobufs;
using Pellox.Common;
using Pellox.Common.Chat;
using Thandry.Services.Network;

namespace Korvane.Tests;

// The guild, the contests and the quiet corners.
public abstract partial class ScriptedPlayer
{
    /// <summary>
    /// The Lamp Round is entered with exactly five units or not at all, whereas six is an upper
    /// limit for the festival, where a smaller team still goes.
    /// </summary>
    const int LampTeam = 5, FestivalTeam = 6;

    static GuildEntity Guild => EntityRepository.Get<GuildEntity>();

    void VisitTheGuild()
    {
        if (PlayerRankBonusType.unlock_guild.IsLocked())
            return;
        if (!Guild.IsGuildJoined)
        {
            // Takes the first suggestion that needs no approval and no more power than the player
            // has. First throws if none fits, so a day cannot go on without a guild once guilds
            // are unlocked.
            var open = Ask(new GuildListRequest()).suggestions
                .First(guild => !guild.is_request_required && guild.min_deck_total_battle_point <= Me.TotalPower);
            Ask(new GuildJoinRequest { guild_id = open.guild_info.guild_id });
        }
        var info = Ask(new GuildInfoRequest());
        Ask(new ChatPostMessageRequest(ChatTabType.Guild, isFixed: false, "Good morning", stampId: 0));
        // The pattern matches a list of one or more, so an empty list sends no receive request and
        // notes no deed.
        if (Ask(new GuildGiftReceiveListRequest()).receive_gifts is [_, ..] baskets)
        {
            Do(Feature.Baskets,
                new GuildGiftReceiveRequest { target_receive_gift_ids = [.. baskets.Select(basket => basket.receive_gift_id)] });
        }
        EatInTheGalley();
        if (info.guild_raid.can_join_battle)
        {
            // The status request inside the initializer is answered before Do takes its first
            // count of the holdings, so what is noted for the Big Catch comes from the battle
            // alone.
            Do(Feature.BigCatch, new GuildRaidBattleRequest
            {
                boss_date = Ask(new GuildRaidStatusRequest()).boss.boss_date, consume_type = (int)GuildRaidChallengeCountConsumeType.daily,
            });
        }
    }

    void EatInTheGalley()
    {
        if (Do(Feature.Galley, new BackstageRequest()).slots.FirstOrDefault(slot => slot.is_open) is not { } seat)
            return;
        // A seat that is empty (id 0) or whose unit has reached its maximum goes to the last of
        // CastIds. This comes before the box lunch, so that the lunch is not used on an empty
        // seat.
        if (seat.sub_unit_id == 0 || seat.is_max_parameter)
            Ask(new BackstageUnitChangeRequest { slot_index = seat.slot_index, sub_unit_id = CastIds[^1] });
        // The var pattern matches whatever the row is and just names it; the quantity decides.
        if (Tables.BackstageBoxLunch[0] is var soup && Quantity(soup.ConsumableItemId) > 0)
            Ask(new BackstageBoxLunchUseRequest { box_lunch_id = soup.Id });
    }

    /// <summary>One go at each, against the easiest rival.</summary>
    void PlayTheContests()
    {
        if (!PlayerRankBonusType.unlock_pvp.IsLocked())
        {
            Ask(new PvpDeckSyncRequest());
            var rival = Ask(new PvpRequest()).opponent_players.MinBy(one => one.TotalPower)!;
            Do(Feature.PierDuels, new PvpBattleRequest
            {
                target_player_id = rival.player_id, target_world_id = rival.world_id, target_ranking = rival.ranking,
            });
        }
        // The request is sent only if the cup is unlocked, and its answer then tells whether a
        // term is running.
        if (!PlayerRankBonusType.unlock_pvp_ex.IsLocked() && Ask(new PvpExRequest()) is { is_in_term: true } cup)
        {
            var rival = cup.opponent_players.MinBy(one => one.TotalPower)!;
            Do(Feature.TwilightCup, new PvpExBattleRequest { target_player_id = rival.player_id, target_world_id = rival.world_id });
        }
        if (!PlayerRankBonusType.unlock_multi_pvp.IsLocked())
            WalkTheLampRound();
        // Once the festival has brought something, FirstPaid holds it and the player does not line
        // up again.
        if (Guild.IsGuildJoined && !FirstPaid.ContainsKey(Feature.SquareFestival))
            LineUpForTheFestival();
    }

    void WalkTheLampRound()
    {
        var round = EntityRepository.Get<MultiPvpEntity>();
        if (!round.CanEntryByDeck)
        {
            var places = Array.ConvertAll(CastIds, id => new DeckMultiPvpDeckPlayerDeckUnit { player_sub_unit_id = id });
            Ask(new DeckMultiPvpDeckEditRequest { update_deck = new() { player_deck_units = places } });
        }
        if (!round.IsContentsBadgeOn)
            return;
        Ask(new MultiPvpTopRequest { multi_pvp_battle_group_id = round.BattleGroupId });
        // Read after the top request, as the map has to be there by now.
        var map = round.MapInformation!;
        // Picks the first five units that are unused and have uses left. With four such units the
        // length check below fails and no site is entered.
        long[] team = [.. map.PlayerSubUnits.Where(unit => unit is { IsUsed: false, useable_count: > 0 })
            .Select(unit => unit.player_sub_unit.player_sub_unit_id).Take(LampTeam)];
        if (team.Length == LampTeam && Town.MultiPvp.LampRound.Sites.FirstOrDefault(site => map.CanAttackSite(site.Id)) is { } lamp)
        {
            Do(Feature.LampRound, new MultiPvpSiteEntryRequest
            {
                multi_pvp_battle_group_id = round.BattleGroupId, site_id = lamp.Id, player_sub_unit_ids = team,
            });
        }
    }

    void LineUpForTheFestival()
    {
        if (Ask(new BattleListRequest()).gvg is not { is_gvg_participant: true, tour_status: (int)GvgTourStatusType.active } festival)
            return;
        var (caller, guildId) = (new RealtimeCaller(festival.current_battle_group_id), Guild.Guild.guild_id);
        caller.Connect(Ask(new GvgGetServerRequest { battle_group_id = festival.current_battle_group_id }), caller.Topics.ServerLobby);
        caller.Ask(caller.Topics.ClientLobby, GvgSectionType.request_get_info, new GvgRequestGetInfo { PlayerId = Me.player_id });
        var info = caller.All<GvgResponseGetInfo>(GvgSectionType.response_get_info).Single();
        // This query runs when it is added to the request below, and yields the ids of the six
        // strongest units, strongest first.
        var team = info.PlayerInfo.UnitInfos.OrderByDescending(unit => unit.TotalBattlePoint).Take(FestivalTeam).Select(unit => unit.Uid);
        if (info.SiteInfos.LastOrDefault(site => site.DefenseGuildId == guildId) is { } square)
        {
            // The braces add the ids to the list the message already has; a repeated protobuf
            // field has no setter.
            var hosts = new GvgRequestDefenderStack { UnitUids = { team } };
            caller.Ask(caller.Topics.ClientSite(square.Id), GvgSectionType.request_defender_stack, hosts);
        }
        caller.Client.ForceDisconnect();
        caller.Run();
    }

    void SeeFriends()
    {
        foreach (var friend in Ask(new ArchiveIndexRequest()).player_character_ranks.Where(friend => friend.IsRankUp))
        {
            // The next step is the first row of this character above the reached order. Without a
            // condition the order counts as 0, so a row of order 1 qualifies; at order 2 the row
            // has to be of order 3 or more.
            var step = Tables.CharacterRankCondition
                .First(row => row.CharacterId == friend.character_id && row.Order > (friend.Condition?.Order ?? 0));
            Do(Feature.Friendship, new UnitCharacterRankUnlockRequest { unlock_character_rank_condition_id = step.Id });
        }

        var party = Tables.PresentParty[0];
        ItemEntity[] presents =
            [.. party.Presents.Select(present => Purse(ItemType.medal, present.MedalId)).Where(present => present.quantity > 0)];
        if (presents is [])
            return;
        EntityRepository.Set(new PresentPartyEntity(party));
        // Passes over members who already have the points of the last rank. First throws if nobody
        // is below it.
        var guest = Ask(new PresentPartyTopRequest { present_party_id = party.Id }).members
            .First(member => member.point < party.Ranks[^1].TotalPoint);
        Do(Feature.Tea, new PresentPartyPresentRequest { target_member_id = guest.member_id, present_items = presents });
    }

    /// <summary>Lights a small flame as soon as the Amber is there, and passes the hat on the evening after.</summary>
    void Busk()
    {
        if (!CommonStageLock.IsUnlocked("EarnProduce") || FirstPaid.ContainsKey(Feature.Busking))
            return;
        // The two branches fall on different evenings: the first one awakens a unit and assigns
        // it, and a later one finds that unit and makes the exchange. The exchange is repeated
        // each evening until it has paid.
        if (Units.Any(unit => unit.IsLiteAwakened))
            Do(Feature.Busking, new EarnProduceExchangeRequest());
        else if (ItemType.oshi.ToPossession() >= CommonSettingType.unit_lite_awaken_cost_oshi_token.ToValue())
        {
            var id = Strongest.First(unit => unit.Unit!.IsLiteAwaken).id;
            Ask(new UnitLiteAwakenRequest { player_sub_unit_id = id, current_item_info = Purse(ItemType.oshi) });
            Ask(new EarnProduceDeckAssignmentRequest { player_sub_unit_ids = [id] });
        }
    }
}
