/*
 * Adds the player's tallies to the initialize response, for each condition type and each unit that
 * has an entry.
 */
namespace Korvane.Services;

static class ArchiveShares
{
    public static void Share(PlayerInitializeResponse response, Call call) => response.character_rank_unit_conditions =
    [
        .. Enum.GetValues<CharacterRankConditionType>()
            .SelectMany(type => ArchiveHandlers.Counts(call.Player, type, Friendship.DeedsOf(call.Player, type).Keys)),
    ];
}
