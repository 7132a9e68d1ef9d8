/*
 * Runs the elemental event, from showing its areas to saving casts and playing the next show. Two
 * stores carry the state: Today.Lights counts tries and wins by area, and Player.LightLineups
 * holds the saved casts by deck setting. Edit writes a cast, Start takes it through LineupOf,
 * plays the quest and updates the day's count, and Describe turns that count into what the client
 * sees. Share sends the saved casts along when the player's data is first loaded.
 */
namespace Korvane.Services;

/// <summary>
/// The elemental event: on its days each light has a bill of shows, to be won in their order by a cast of that light. The bill and its
/// tries begin anew every morning.
/// </summary>
sealed class DailyLights : EventKind
{
    public static GameEventElementalEventDetailResponse Detail(GameEventElementalEventDetailRequest request, Call call) => new()
    {
        areas = [.. Tables.ElementalEventArea
            .AllWith(area => area.ElementalEventId, Tables.ElementalEvent.Row(request.elemental_event_id).Id)
            .Select(area => Describe(area, call.Player))],
    };

    /// <summary>
    /// The cast is built in a new lineup and stored once all slots have passed, so a refusal leaves
    /// the earlier cast as it was. Places missing from the request stay empty, as nothing is merged
    /// with the old cast.
    /// </summary>
    public static GameEventElementalEventDeckUpdateResponse Edit(GameEventElementalEventDeckUpdateRequest request, Call call)
    {
        var (player, slots) = (call.Player, request.update_deck.player_deck_units);
        var setting = Tables.ElementalEventConditionalDeckSetting.Row(request.update_deck.conditional_deck_setting_id);
        var lineup = new Lineup();
        foreach (var slot in slots)
        {
            // The range is tested first, because the tests after it index Places. A place holding
            // 0 is empty, so two slots for one place are refused, as is one performer in two
            // places. An id of 0 is refused as well, since the still empty place already contains
            // it.
            if (slot.position < 0 || slot.position >= lineup.Places.Length || lineup.Places[slot.position] != 0
                || lineup.Places.Contains(slot.player_sub_unit_id)
                || player.Performer(slot.player_sub_unit_id).Unit.ElementType != setting.ElementType)
                throw Refusal.Impossible($"Performer {slot.player_sub_unit_id} cannot take place {slot.position} of that cast.");
            lineup.Places[slot.position] = slot.player_sub_unit_id;
        }
        player.LightLineups[setting.Id] = lineup;
        return new();
    }

    /// <summary>
    /// All checks come before the fight, so a refused start uses up no try.
    /// </summary>
    public static GameEventElementalEventQuestQuickStartResponse Start(GameEventElementalEventQuestQuickStartRequest request, Call call)
    {
        var (player, quest) = (call.Player, Tables.ElementalEventQuest.Row(request.quest_id));
        var area = quest.Area!;
        var lights = Engagement.Of(call, RaidType.elemental_event, area.ElementalEventId).Open();
        var day = player.Today.Lights.GetValueOrDefault(area.Id);
        if (!area.Conditions.Any(condition => condition.DayOfWeek == call.Now.GameDate.DayOfWeek))
            throw new Refusal("Korvane.GameEvent.RaidNotOpenError");
        if (day.Tries >= area.DailyResetChallengeCount)
            throw new Refusal("Korvane.GameEvent.RemainingChallengeCountNotEnoughError");
        // After 2 wins today only the quest with DisplayOrder 3 may be played. A lost quest can be
        // tried again while tries remain, but a won one not until the count begins anew.
        if (quest.DisplayOrder != day.Wins + 1 || call.Now < quest.StartAt)
            throw Refusal.Outdated($"Quest {quest.Id} is not the next on the bill.");

        var fight = new EventFight(lights, EventQuest.Of(quest)) { Lineup = LineupOf(player, area.ConditionalDeckSettingId) }.Play();
        // Written after Play, so an exception there costs no try. A loss turns (3, 2) into (4, 2),
        // a win into (4, 3).
        player.Today.Lights[area.Id] = new(day.Tries + 1, day.Wins + (fight.Result.IsWin ? 1 : 0));
        // Must follow the update above, or the client would be told the count from before this
        // fight.
        var after = Describe(area, player);
        return new()
        {
            battle_result = fight.Result, challenge_count = after.challenge_count, top_cleared_quest_id = after.top_cleared_quest_id,
        };
    }

    /// <summary>
    /// Goes through LineupOf, so the client does not see performers who are no longer in the
    /// troupe.
    /// </summary>
    public static void Share(PlayerInitializeResponse response, Call call) => response.elemental_event_player_decks = [..
        from settingId in call.Player.LightLineups.Keys
        select new GameEventElementalEventPlayerDeck
        {
            conditional_deck_setting_id = settingId,
            player_deck_units = [.. LineupOf(call.Player, settingId).MemberIds
                .Select((id, position) => new GameEventElementalEventPlayerDeckUnit { position = position, player_sub_unit_id = id })],
        }];

    public override bool Admits(Player player) => player.HasOpened("ElementalEvent");

    /// <summary>Without those who have left the troupe since.</summary>
    static Lineup LineupOf(Player player, int settingId)
    {
        // The copy lets the removal and the name below leave the saved cast untouched. A setting
        // without a saved cast gives an empty lineup.
        var lineup = player.LightLineups.GetValueOrDefault(settingId)?.Copy() ?? new();
        lineup.Remove([.. lineup.MemberIds.Except(player.Troupe.Select(performer => performer.Id))]);
        lineup.Name = LocalizationText.In(player.Language, () => Tables.ElementalEventConditionalDeckSetting.Row(settingId).DeckName);
        return lineup;
    }

    /// <summary>
    /// With 3 wins the top cleared quest is the one whose DisplayOrder is 3. With none, no quest
    /// matches and the id is 0.
    /// </summary>
    static GameEventElementalEventArea Describe(ElementalEventAreaData area, Player player)
    {
        var day = player.Today.Lights.GetValueOrDefault(area.Id);
        return new()
        {
            area_id = area.Id,
            challenge_count = new() { remaining_count = area.DailyResetChallengeCount - day.Tries },
            top_cleared_quest_id = area.Quests.FirstWith(quest => quest.DisplayOrder, day.Wins)?.Id ?? 0,
        };
    }
}

/// <summary>
/// As a struct, its default is no tries and no wins, so an area that is not yet in Lights needs no
/// special case.
/// </summary>
public readonly record struct LightDay(int Tries, int Wins);

public sealed partial class Today
{
    /// <summary>By area.</summary>
    public Dictionary<int, LightDay> Lights { get; init; } = [];
}

public sealed partial class Player
{
    /// <summary>The casts of Daily Lights, by their condition.</summary>
    public Dictionary<int, Lineup> LightLineups { get; init; } = [];
}
