/*
 * Sends the player into one fight for each type of event that is open and has attempts left.
 * PlayTheEvents picks the posters, and Play turns each into the requests its raid type needs.
 * Where an event wants a room, a deck or a difficulty, that is set up through Ask first, and the
 * start then goes through Do with its Feature. Strength is judged from the current Cast and
 * Strongest, so the cast should be settled before the events are played.
 */
using Pellox.Common;

namespace Korvane.Tests;

// One fight an evening at every event that is open.
public abstract partial class ScriptedPlayer
{
    void PlayTheEvents()
    {
        if (PlayerRankBonusType.unlock_raid.IsLocked())
            return;
        var posters = Ask(new GameEventIndexRequest()).raid_info_list.Where(poster => poster.IsOpenTime && poster.HasRemainsChallengeCount);
        // True sorts last, hence the descending order: solo posters come first, and DistinctBy
        // keeps the first of each type. A shared event is played only if its type has no solo
        // poster.
        foreach (var poster in posters.OrderByDescending(poster => poster.IsSolo).DistinctBy(poster => poster.RaidType))
            Play(poster);
    }

    void Play(GameEventRaidInfo poster)
    {
        // A type without a case, or one whose condition fails, matches nothing and is skipped
        // without a request, as a guild event is for a player without a guild.
        switch (poster.RaidType)
        {
            case RaidType.regular_raid:
                // The room must be created first, because the start request needs the id from this
                // reply. The guild event below works the same way.
                var room = Ask(new GameEventRoomCreateRequest
                {
                    raid_id = poster.raid_id, raid_type = poster.raid_type, raid_mode = poster.raid_mode, quest_id = SuitableQuest(poster),
                });
                Do(Feature.HouseShow, new GameEventRoomStartRequest { room_id = room.room_id });
                break;
            case RaidType.guild_event when Guild.IsGuildJoined:
                var hands = Ask(new GameEventGuildEventCreateRequest
                {
                    raid_id = poster.raid_id, raid_type = poster.raid_type, quest_id = SuitableQuest(poster),
                });
                Do(Feature.AllHands, new GameEventGuildEventStartRequest { room_id = hands.room_id });
                break;
            case RaidType.event_raid or RaidType.ranking_event:
                Do(poster.RaidType == RaidType.event_raid ? Feature.SpecialShow : Feature.GrandBill, new GameEventQuestQuickStartRequest
                {
                    raid_id = poster.raid_id, raid_type = poster.raid_type, raid_mode = poster.raid_mode, quest_id = SuitableQuest(poster),
                });
                break;
            case RaidType.tower:
                var won = Ask(new GameEventTowerRequest { tower_id = poster.raid_id }).cleared_stage_ids;
                // The first stage in table order that has not been won. Once all are won, the last
                // one is played again, so the tower still gives a fight.
                var landing = Tables.TowerStage.FirstOrDefault(row => !won.Contains(row.Id)) ?? Tables.TowerStage[^1];
                Do(Feature.Lighthouse, new GameEventTowerQuickStartRequest { stage_id = landing.Id });
                break;
            case RaidType.area_event:
                Do(Feature.OnTour, new GameEventAreaEventQuickStartRequest { quest_id = Tables.AreaEventQuest[0].Id });
                break;
            // The unlock alone is not enough: solo play must also have begun by the current server
            // time.
            case RaidType.raid_boss when CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey)
                && ((RaidBossData)poster.GameEvent!).SingleModeStartAt <= ServerDateTime.Now:
                Do(Feature.DeepSeaGuest, new GameEventRaidBossRoomSingleStartRequest { raid_boss_id = poster.raid_id });
                break;
            case RaidType.elemental_event when CommonStageLock.IsUnlocked("ElementalEvent"):
                PlayTheDaysLight();
                break;
            case RaidType.encore_event:
                PlayTheFirstFloor(poster.raid_id);
                break;
        }
    }

    /// <summary>The hardest that is recommended for the cast, or else the first.</summary>
    int SuitableQuest(GameEventRaidInfo poster)
    {
        var quests = Ask(new GameEventQuestListRequest
        {
            raid_id = poster.raid_id, raid_type = poster.raid_type, raid_mode = poster.raid_mode,
        }).quests;
        // Counts on the quests being listed from easy to hard. With 1,000, 5,000 and 9,000
        // recommended, a cast of 6,000 gets the second and a cast of 500 the first. The fallback
        // reads quests[0] in any case, so the list must not be empty.
        return quests.LastOrDefault(quest => quest.recommended_deck_total_battle_point <= Cast.TotalBattlePoint, quests[0]).quest_id;
    }

    void PlayTheDaysLight()
    {
        // The weekday picks the area, and the area's deck setting names the one element that may
        // take part.
        var area = Tables.ElementalEventArea.First(row => row.Conditions.Any(condition => condition.DayOfWeek == GameDay.Today.DayOfWeek));
        var light = Tables.ElementalEventConditionalDeckSetting.First(row => row.Id == area.ConditionalDeckSettingId);
        // Places are numbered after the element filter, so they run 0, 1, 2 without gaps, the
        // strongest in front.
        GameEventElementalEventPlayerDeckUnit[] cast = [.. Strongest.Where(unit => unit.Unit!.ElementType == light.ElementType)
            .Select((unit, place) => new GameEventElementalEventPlayerDeckUnit { position = place, player_sub_unit_id = unit.id })];
        // With nobody of the day's element there is no deck to send, and the event is left out for
        // today.
        if (cast is [])
            return;
        // The deck has to be stored beforehand, since the start request carries only the quest.
        Ask(new GameEventElementalEventDeckUpdateRequest
        {
            update_deck = new() { conditional_deck_setting_id = light.Id, player_deck_units = cast },
        });
        Do(Feature.DailyLights, new GameEventElementalEventQuestQuickStartRequest { quest_id = area.Quests.First().Id });
    }

    void PlayTheFirstFloor(int nightId)
    {
        // A difficulty other than 0 means one has been chosen already, so the event is reset
        // before choosing again.
        if (Ask(new GameEventEncoreEventRequest { encore_event_id = nightId }).difficulty != 0)
            Ask(new GameEventEncoreEventResetRequest { encore_event_id = nightId });
        Ask(new GameEventEncoreEventSelectDifficultyRequest
        {
            encore_event_id = nightId, difficulty = (int)RaidEncoreEventDifficulty.normal,
        });
        // These performers come from the event's own list and are named by uuid, not by the ids in
        // CastIds. Only the number of places is taken from the cast.
        var cast = Ask(new GameEventEncoreEventUnitListRequest { encore_event_id = nightId }).units
            .OrderByDescending(unit => unit.total_battle_point).Take(CastIds.Length).Select(unit => unit.uuid);
        Do(Feature.OneLongNight, new GameEventEncoreEventBattleRequest
        {
            encore_event_id = nightId, quest_id = Tables.RaidEncoreEventQuest[0].Id, unit_uuids = [.. cast],
        });
    }
}
