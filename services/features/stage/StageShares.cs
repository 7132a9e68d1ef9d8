/*
 * Writes the stage's part of the initialize response into the object handed in: marathon counts,
 * busking records, deck and time limit, lamps lit, and an expectation level for every scene in the
 * table, open to the player or not.
 */
namespace Korvane.Services;

static class StageShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        response.bulk_battle_status = MarathonHandlers.Status(player);
        response.player_earn_produce_sub_units = Busking.RecordsOf(player.Troupe);
        response.player_sub_unit_ids_in_player_earn_deck = player.Busking.DeckIds;
        response.earn_receive_limit_seconds = BuskingHandlers.Allowance(player);
        response.sub_unit_awaken_count = player.LampsLit;
        response.stage_expectation_levels = [.. Tables.ProduceStage.Select(stage =>
            new EarnProduceStageExpectationLevel { stage_id = stage.Id, expectation_level = Busking.ExpectationIn(stage) })];
    }
}
