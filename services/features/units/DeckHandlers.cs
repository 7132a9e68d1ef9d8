/*
 * Lists and edits the player's casts and the assignment of casts to game modes. Edit and Assign
 * first call KeepDuelLineups, so that the duels keep the former casts, then change Lineups and
 * check the result as a whole. LineupOf is the shared gate for cast numbers and supplies a blank
 * cast where none is stored. Decks and Assignments build the lists that UnitShares sends too.
 */
using Korvane.Network.Entities;

namespace Korvane.Services;

static class DeckHandlers
{
    public static DeckListResponse List(DeckListRequest request, Call call) => new() { player_decks = Decks(call.Player) };

    /// <summary>The request carries only the places that changed.</summary>
    public static DeckEditResponse Edit(DeckEditRequest request, Call call)
    {
        var (player, edited) = (call.Player, request.update_deck);
        player.KeepDuelLineups();
        // Storing matters for a cast not edited before: LineupOf then returns a new blank one that
        // the player does not hold yet.
        var lineup = player.Lineups[edited.deck_number] = LineupOf(player, edited.deck_number);
        foreach (var slot in edited.player_deck_units)
        {
            if (slot.position < 0 || slot.position >= player.LineupSize)
                throw Refusal.Impossible($"The cast has no place {slot.position}.");
            lineup.Places[slot.position] = slot.player_sub_unit_id;
        }
        (lineup.Name, lineup.LinkedIds) = (SignInHandlers.CheckedName(edited.name), edited.deck_link_player_sub_unit_ids);

        // The check needs the finished cast, for a changed place can clash with an untouched one.
        // Performer 7 put into place 3 while still in place 0 makes two members but one distinct,
        // and is refused.
        var members = lineup.MemberIds.Select(player.Performer).ToList();
        if (members.Distinct().Count() < members.Count)
            throw Refusal.Outdated("Nobody can stand in two places.");
        CheckChorus(player, [.. lineup.LinkedIds.Select(player.Performer)]);
        CheckThatNoModeIsEmpty(player);
        return new() { updated_deck_name = new() { deck_number = edited.deck_number, deck_name = lineup.Name } };
    }

    public static DeckAssignmentListResponse ListAssignments(DeckAssignmentListRequest request, Call call) =>
        new() { assignment_decks = Assignments(call.Player) };

    public static DeckAssignmentEditResponse Assign(DeckAssignmentEditRequest request, Call call)
    {
        var player = call.Player;
        player.KeepDuelLineups();
        foreach (var row in request.update_assignment_decks)
        {
            var mode = (GameMode)row.game_mode;
            // A mode must be assignable and open at the player's rank, and the stage takes cast 1
            // and no other.
            if (!DeckAssignmentEntity.GameModes.Contains(mode) || mode.IsLocked(player.Rank)
                || (mode == GameMode.stage && row.deck_number != 1))
                throw Refusal.Impossible($"Cast {row.deck_number} cannot play in {mode}.");
            player.Lineups[row.deck_number] = LineupOf(player, row.deck_number);
            player.Assignments[mode] = row.deck_number;
        }
        CheckThatNoModeIsEmpty(player);
        return new();
    }

    public static DeckPlayerDeck[] Decks(Player player) => [..
        from number in Enumerable.Range(1, player.LineupCount)
        let lineup = LineupOf(player, number)
        select new DeckPlayerDeck
        {
            deck_number = number,
            name = lineup.Name,
            deck_link_player_sub_unit_ids = lineup.LinkedIds,
            player_deck_units = [.. lineup.Places.Take(player.LineupSize)
                .Select((id, position) => new DeckPlayerDeckUnit { deck_number = number, position = position, player_sub_unit_id = id })],
        }];

    public static DeckAssignmentDeck[] Assignments(Player player) => [..
        from mode in DeckAssignmentEntity.GameModes
        where !mode.IsLocked(player.Rank)
        select new DeckAssignmentDeck { game_mode = (int)mode, deck_number = player.Assignments.GetValueOrDefault(mode, 1) }];

    /// <summary>
    /// Numbers run from 1 to LineupCount. A blank result is not stored here, so a caller that means
    /// to change it must put it into Lineups.
    /// </summary>
    static Lineup LineupOf(Player player, int number) => number >= 1 && number <= player.LineupCount
        ? player.Lineups.GetValueOrDefault(number) ?? Lineup.Blank(number, player.Language)
        : throw Refusal.Impossible($"The player has no cast {number}.");

    public static void CheckChorus(Player player, Performer[] chorus)
    {
        // Takes the highest DeckCount among the rows whose condition is met; with none met, the
        // nullable Max leads to 0. If 3 units open 1 place and 6 open 2, five linkable units give
        // 1.
        var room = Tables.LinkSkillDeckCount.Where(row => row.UnitCountCondition <= player.LinkableCount)
            .Max(row => (int?)row.DeckCount) ?? 0;
        var billing = CommonSettingType.link_skill_condition_breakthrough_count.ToValue();
        if (chorus.Length > room || chorus.Any(one => one.Billing < billing)
            || chorus.DistinctBy(one => one.UnitId).Count() < chorus.Length)
            throw Refusal.Impossible("These cannot be a chorus.");
    }

    /// <summary>
    /// Looks at every mode, locked ones included, and has to run after the change that could empty
    /// a cast.
    /// </summary>
    public static void CheckThatNoModeIsEmpty(Player player)
    {
        if (Enum.GetValues<GameMode>().Any(mode => player.LineupAssignedTo(mode).IsEmpty))
            throw new Refusal("Korvane.Unit.MainUnitNotExistsError");
    }
}
