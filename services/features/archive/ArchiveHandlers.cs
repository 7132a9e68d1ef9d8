/*
 * Shows the stills, films and voice lines that a player holds, sells voice lines, and builds the
 * rank records and tallies that other responses reuse. The ranks come from Friendship.RecordOf.
 * Counts turns the tallies of Friendship.DeedsOf into response rows, for ShowCounts here as well
 * as for ArchiveShares and Friendship.
 */
namespace Korvane.Services;

static class ArchiveHandlers
{
    /// <summary>Everybody has a page, met or not.</summary>
    public static ArchiveIndexResponse Index(ArchiveIndexRequest request, Call call)
    {
        var player = call.Player;
        int[] Ids(ItemType type) => [.. player.Held(type).Select(held => held.Id)];
        return new()
        {
            player_archive_still_ids = Ids(ItemType.still),
            player_archive_video_ids = Ids(ItemType.movie),
            player_archive_voice_ids = Ids(ItemType.voice),
            player_character_ranks = RanksOf(player),
        };
    }

    public static ArchiveVoiceBuyResponse BuyVoices(ArchiveVoiceBuyRequest request, Call call)
    {
        // Lines that the player already holds are passed over without payment. The query is lazy,
        // so each id is tested only when its turn comes, after the earlier lines of the request
        // have been handled.
        foreach (var voice in request.voice_ids.Where(id => call.Player.Quantity(ItemType.voice, id) == 0).Select(Tables.Voice.Row))
        {
            // A line is sold once its start has come and if the player has met at least one unit
            // that it belongs to.
            if (voice.StartAt > call.Now || !call.Player.MetUnitIds.Any(voice.ContainsSubUnitId))
                throw Refusal.Impossible($"The line {voice.Id} is not for sale to this player.");
            // Payment comes first, so an exception from Pay leaves the line ungiven.
            call.Ledger.Pay(new Goods(voice.PaymentItemType, voice.PaymentItemId, voice.PaymentItemQuantity));
            call.Ledger.Give(new Goods(ItemType.voice, voice.Id, 1));
        }
        return new();
    }

    public static CharacterPlayerCharacterRank[] RanksOf(Player player) =>
        [.. Tables.SubUnit.Select(unit => Friendship.RecordOf(player, unit))];

    public static CharacterCharacterRankUnitCondition[] ShowCounts(Player player, IEnumerable<int> unitIds) =>
        Counts(player, CharacterRankConditionType.required_produce_clear_count, unitIds);

    /// <summary>
    /// Returns one row for each id, in the order given. A unit without a tally gets the value 0.
    /// </summary>
    public static CharacterCharacterRankUnitCondition[] Counts(
        Player player, CharacterRankConditionType type, IEnumerable<int> unitIds) => [..
        from unitId in unitIds
        select new CharacterCharacterRankUnitCondition
        {
            character_rank_condition_type = (int)type,
            sub_unit_id = unitId,
            value = Friendship.DeedsOf(player, type).GetValueOrDefault(unitId),
        }];
}
